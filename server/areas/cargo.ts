/*
 * Makes up the rows of every kind of cargo document and registers each kind as a resource when the
 * exported function runs. A table maps each path to a function that builds one row from its index.
 * These functions start from shared fields for the voyage, the preparer and the remarks, and most
 * go through a helper that also adds a file. The index drives the voyage, the dates and the choice
 * of file. Inspection companies are registered last, from the same list of names that the
 * inspection requests draw on.
 */
import { between, cargoes, daysFromToday, many, oneOf, people, perhaps, timeFromNow, voyage } from '../firm/fleet'
import { fileById } from '../files'
import type { Kit, Row } from '../kit'
import { ignored } from '../pages'

const calls = { page: 'query/getPageByCondition', detail: 'findInfoById', statuses: 'status' }

const longRemark =
  '受泊位计划影响，船舶在锚地等泊十九小时，靠泊后连续作业。岸方、船方和商检均已签字，原件由代理随船舶文件寄回公司；如对时间或数量有异议，请在三个工作日内书面提出，并附上事实记录和空距报告。'

/** The fields of every cargo document. */
function documentFields(index: number, remarks: string): Row {
  // The two ports are objects with their own fields, so they are taken out before the rest of the
  // voyage is spread into the row. Documents that show ports add the names themselves. A higher
  // index gives an older form: index 0 is dated today, index 10 twenty days ago. The caller's
  // remark fills three of the five slots to choose from, so rows may also have the long remark or
  // none.
  const { from: _from, to: _to, ...names } = voyage(index)
  return {
    ...names,
    preparedBy: oneOf(people).name,
    formDate: daysFromToday(-index * 2),
    remarks: oneOf([remarks, remarks, remarks, longRemark, '']),
  }
}

/**
 * Has no extension, since each caller appends the one that fits its file.
 */
const fileName = (index: number) => `${voyage(index).vesselName}${voyage(index).voyage}航次`

/** A document that was filled in from a template. Some have no file yet. */
function fromTemplate(index: number, remarks: string): Row {
  // Indexes 8, 17, 26 and so on lack the name, the path and the creation date together, so code
  // that reads one of these must expect all three to be absent.
  if (index % 9 === 8) return documentFields(index, remarks)
  // All these rows point to the stored file F5 and differ only in the name shown.
  return {
    ...documentFields(index, remarks),
    sailingPlanTemplateName: `${fileName(index)}.pdf`,
    sailingPlanTemplatePath: `/files/${fileById('F5').appendixPath}`,
    createDate: timeFromNow(-index * 2),
  }
}

/** A document that was uploaded as a PDF, photo or spreadsheet. */
function uploaded(index: number, field: string, remarks: string): Row {
  // The kind and the stored file rotate together, so the extension shown fits the file: index 4
  // gives 4 % 3 = 1, a JPG with F5. The file id goes into the property that the caller names in
  // `field`, because each document type keeps it under its own key.
  const [kind, file] = [['pdf', 'F2'], ['JPG', 'F5'], ['xlsx', 'F4']][index % 3]!
  return {
    ...documentFields(index, remarks),
    templateName: `${fileName(index)}.${kind}`,
    createDate: timeFromNow(-index * 2),
    [field]: file,
  }
}

/**
 * The suffix is drawn from 100 to 999 to keep it three digits wide.
 */
const number = (letters: string, index: number) => `${letters}${voyage(index).voyage}${between(100, 999)}`
const telephone = () => `1390000${between(1000, 9999)}`

/**
 * The position matters as well as the name: company n offers the services from n onwards. A fifth
 * company would get an empty list unless a service is added too.
 */
const surveyors = ['宁波衡准商品检验有限公司', '大连海诚检验有限公司', '广州粤衡石化检测有限公司', '舟山东联船舶检验有限公司']
const services = ['数量检验', '质量检验', '干舱检验', '铅封检查']

/**
 * Each function spreads the common fields first, so a property listed after the spread wins over a
 * common one of the same name. The keys are the resource paths. Three of the document types store
 * their number in `dryTankDoc` and differ in its letters.
 */
const documents: Record<string, (index: number) => Row> = {
  '/operationAmountHandoverInfo': (index) => ({
    ...fromTemplate(index, '岸方数与船方数相差0.18%，在允许范围内。'),
    amountHandoverDoc: number('JL', index),
  }),
  '/operationDryTankProveInfo': (index) => ({ ...fromTemplate(index, '各货油舱干燥、无积水。'), dryTankDoc: number('GC', index) }),
  '/operationSealCheckProveInfo': (index) => ({
    ...fromTemplate(index, 'Seals intact on arrival, numbers agree with the bill of lading.'),
    dryTankDoc: number('QF', index),
  }),
  '/operationCleanProveInfo': (index) => ({
    ...fromTemplate(index, '三号左舱重新擦拭后复检合格。'),
    dryTankDoc: perhaps(number('QC', index)),
  }),
  '/operationShipSafetyHandoverInfo': (index) => fromTemplate(index, '提单正本三份，质量证书一份。'),
  '/operationSamplingRecordInfo': (index) => fromTemplate(index, '样品一式三份，船方、岸方和商检各存一份。'),
  '/operationCleaningRecordsInfo': (index) => {
    // Drawn once, so that both halves name the same tank pair, such as 3P and 3S.
    const tank = between(1, 6)
    return { ...fromTemplate(index, '海水冲洗后淡水过洗，通风八小时。'), tankNumber: perhaps(`${tank}P、${tank}S`) }
  },
  '/operationVefStatisticsInfo': (index) => ({
    ...fromTemplate(index, '按最近二十个航次计算，剔除两个异常航次。'),
    updateDate: daysFromToday(-index),
  }),
  '/operationOilSewageRecordInfo': (index) => ({
    ...documentFields(index, '接收单位已出具接收证明。'),
    beforeGoodsName: oneOf(cargoes),
    cleanTankPlace: `${voyage(index).from.name}锚地`,
    sewageReceivePlace: `${voyage(index).from.name}污油水接收站`,
    measurementDate: daysFromToday(-index * 2 - 1),
    letStand: `${between(4, 24)} h`,
    oilVolume: perhaps(`${between(1, 40, 2)} m³`),
    sewageVolume: `${between(60, 300, 2)} m³`,
  }),
  '/operationVoyageTransportInfo': (index) => ({
    ...documentFields(index, '装卸两港照片齐全。'),
    goodsName: oneOf(cargoes),
    planCmount: perhaps(`${between(6, 60) * 500} t`),
    oilReceived: oneOf(['是', '否', '']),
  }),
  '/operationAbnormalReportInfo': (index) =>
    uploaded(index, 'abnormalReportId', '二号右舱样品电导率偏低，已通知货主并加注抗静电剂。'),
  '/operationEntrustedInspectionInfo': (index) => ({
    ...documentFields(index, '请商检于靠泊前两小时到码头。'),
    inspectionCompanyName: oneOf(surveyors),
    serviceProject: services.slice(0, between(1, 4)).join('、'),
    reportNo: perhaps(`SJ${between(100000, 999999)}`),
    loadingPort: voyage(index).from.name,
    dischargePort: voyage(index).to.name,
    loadingPortPeople: oneOf(people).name,
    loadingPortContact: telephone(),
    dischargeContactPeople: oneOf(people).name,
    dischargePortContact: perhaps(telephone()),
  }),
  '/operationGoodsDocumentsInfo': (index) => ({
    ...documentFields(index, '提单、舱单和原产地证书已上传。'),
    portRev: voyage(index + 1).from.name,
    portLoading: voyage(index).from.name,
    portDischarge: voyage(index).to.name,
    cargoSingle: between(2000, 30000, 3),
  }),
  '/operationVoyageInstructionInfo': (index) =>
    uploaded(index, 'voyageInstructionId', 'Proceed at economical speed; tender notice of readiness on arrival.'),
  '/operationLaytimeCalculationInfo': (index) => uploaded(index, 'laytimeCalculationId', '滞期3.25小时，待租家确认。'),
  '/operationShippingBillInfo': (index) => uploaded(index, 'shippingBillId', '卸货完毕后七个银行工作日内付款。'),
}

/** Cargo documents and inspection companies. */
export default function ({ resource }: Kit) {
  // The row functions run here and not when the module loads.
  for (const [path, row] of Object.entries(documents)) resource(path, { ...calls, rows: many(41, row) })

  // The joined service names and the `details` list come from the same slice, so they agree: the
  // company at index 2 has the last two services in both. Only the first company has a remark.
  resource('/operationInspectionCompanyInfo', {
    ...calls,
    customFilters: { queryType: ignored },
    noWorkflow: true,
    rows: surveyors.map((companyName, index) => ({
      companyName,
      preparedBy: oneOf(people).name,
      formDate: daysFromToday(-index * 40 - 12),
      statusName: '有效',
      remarks: index ? '' : '节假日登轮检验请提前四十八小时预约。',
      serviceProject: services.slice(index).join('、'),
      taxInformation: `9133020${between(1, 9)}MA2${between(1000000, 9999999)}`,
      billingInfo: '增值税专用发票，税率6%',
      details: services.slice(index).map((serviceProject) => ({ serviceProject })),
    })),
  })
}
