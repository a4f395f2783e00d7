/**
 * Chinese texts for looking up a service provider and showing its details: identity, region,
 * qualifications, contacts and bank account. The provider's own labels are under
 * `serviceProvider`, while the address, contact, postal code and bank address labels sit in groups
 * such as `cg.vendor` and `cw.cost`. The label for the country exists twice, in `serviceProvider`
 * and `crew.basic`, so a new wording has to go into both.
 */
export default {
  serviceProvider: {
    placeHolder: '请输入服务商名称',
    disable: '停用',
    serviceType: '服务类型',
    isBlack: '是否黑名单',
    isUse: '是否启用',
    servicerDetail: '服务商详情',
    servicerName: '服务商名称',
    nationality: '国家',
    socialCreditCode: '统一社会信用代码',
    provincialCompanyregion: '所在省份',
    cityCompanyregion: '所在城市',
    fax: '传真',
    publicMailbox: '公司邮箱',
    qualificationInformation: '资质信息',
    businessLicense: '营业执照',
    qualificationCertificate: '资质证书',
    serviceInfo: '服务信息',
    contactInformation: '联系人信息',
    contactNumber: '联系电话',
    qqWeChart: 'QQ/微信',
    bankAccountInformation: '银行账户信息',
    SWIFT: 'SWIFT',
    receiverAddress: '收款人地址',
    bankName: '开户银行',
    bankNo: '银行账号',
    businessCategory: '业务类别',
  },
  zs: {
    common: {
      reasonsForJoiningTheBlacklist: '列入黑名单原因',
    },
  },
  cg: {
    vendor: {
      address: '地址',
      areaId: '所在地区',
      mobileNumber: '手机',
      emailAddress: '邮箱',
      linkManDuty: '职务',
    },
  },
  crew: {
    basic: {
      nationality: '国家',
      postalCode: '邮政编码',
    },
  },
  cw: {
    cost: {
      bankAddress: '开户行地址',
    },
  },
}
