/*
 * Declares the calls that find service providers, show one with its history and approve it, and
 * builds a menu of service types from the company parameters.
 */
import { localized } from '@/lang'
import { reads, writes } from './call'
import { optionList, companyParams } from './optionList'
import { parameterCompanyParameterTenant } from './shared'

export const servicerMerchantInfoGetPageByCondition = reads('/servicerMerchantInfo/query/getPageByCondition')
export const servicerMerchantInfoGetServicerMerchantInfoById = reads(
  '/servicerMerchantInfo/query/getServicerMerchantInfoById',
)
export const servicerMerchantInfoGetBillOperateHis = reads('/servicerMerchantInfo/query/getBillOperateHis')
export const servicerMerchantInfoApproveServicerMerchant = writes('/servicerMerchantInfo/api/approveServicerMerchant')
export const servicerMerchantInfoGetListByCondition = reads('/servicerMerchantInfo/query/getListByCondition')

export const serviceTypeOptions = optionList(parameterCompanyParameterTenant, {
  text: localized('parameterValue'),
  value: 'parameterKey',
  // companyParams() is spread last, so a constCode in it would replace the one given here. It is
  // evaluated when this function is called, not when the menu is described.
  params: () => ({ constCode: 'SERVICER_SERVICE_TYPE', ...companyParams() }),
})
