import { companyDeptOptions } from '@/api/shared'
import { ismLoanRegistrationInfoSelectInfoList, loanShipOptions } from '@/api/systemFile'
import { beside } from '@/shared/cells/lines'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

/** Who has borrowed which document. */
export const loanRegistration = recordList({
  title: 'systemModular.loanRegistration.loanRegistration',
  fetchPage: ismLoanRegistrationInfoSelectInfoList,
  query: { statusFlag: '', searchType: '1', orderColunm: '', order: '' },
  filters: [
    search('systemModular.loanRegistration.placeHolder'),
    menu('vesselBandId', loanShipOptions),
    chips('deptId', 'systemModular.systenFile.applyDept', companyDeptOptions),
    dateRange('startDate', 'endDate', 'systemModular.systemFunction.createdDate'),
  ],
  card: {
    title: 'documentName',
    colon: '：',
    lines: [
      ['systemModular.loanRegistration.shipNameLand', 'vesselBandName'],
      beside(
        ['systemModular.loanRegistration.lenderPosition', 'dutyName'],
        ['systemModular.loanRegistration.borrower', 'borrowingUser'],
      ),
      beside(
        ['systemModular.loanRegistration.borrowDate', 'borrowingDate'],
        ['systemModular.loanRegistration.returnDate', 'backDate'],
      ),
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})
