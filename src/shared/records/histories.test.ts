/*
 * Feeds raw server rows through the history loaders and compares the resulting entries and the
 * requests sent. The fake server gives its current response to whichever call comes next, so each
 * response is set before the loader runs.
 */
import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { setLanguage } from '@/lang'
import { billChainHistory, commonHistory } from './histories'

const ids = { historyId: 'H1', workflowId: 'W1', businessKey: 'B1' }

test('loads the histories of a record in the current language', async () => {
  setLanguage('en')
  // Both texts are present, so the expected 'Submitted' shows that the English field wins in
  // English.
  const done = { operateDate: '2 May', operateUser: 'Wu', dealMsg: '提交', dealMsgEn: 'Submitted' }
  fakeServer.response = { data: [{ approveResult: '1', verifyRemark: 'fine', ...done }] }
  expect(await commonHistory.operations!(ids)).toEqual([
    { auditStatus: '1', auditDate: '2 May', auditName: 'Wu', dealMsg: 'Submitted', auditOpinion: 'fine' },
  ])
  expect(fakeServer.request).toBe('GET /pb/billOperateHis/query/commonBillOperateHis?id=H1')

  const step = { endTime: '1 May', operatorMajorRoleName: 'Master', operatorName: 'Li' }
  fakeServer.response = { data: [{ approved: true, ...step }, { approved: false, auditMind: 'late', ...step }] }
  const ofStep = { auditDate: '1 May', auditPosition: 'Master', auditName: 'Li' }
  const returned = { auditStatus: false, auditOpinion: 'late', ...ofStep }
  // The first step has no auditMind. Its opinion is undefined here, which toEqual treats as
  // absent, while the bill chain fills in 'Pass'.
  expect(await commonHistory.audit!(ids)).toEqual([{ auditStatus: true, ...ofStep }, returned])
  expect(await billChainHistory.audit!(ids)).toEqual([{ auditStatus: true, auditOpinion: 'Pass', ...ofStep }, returned])
  expect(fakeServer.request).toBe('GET /pb/workflowHistory/query/taskHistories?workflowId=W1&businessKey=B1')
  // The number 1 counts as approved and gets 'Pass'; the text '0' does not and gets an empty
  // opinion.
  fakeServer.response = { data: [{ approved: 1 }, { approved: '0' }] }
  expect(await billChainHistory.audit!(ids)).toMatchObject([{ auditOpinion: 'Pass' }, { auditOpinion: '' }])
})
