import type { Call, Data } from '@/api/call'
import type { UploadedFile } from '@/api/files'
import { firstError, type Check } from '@/shared/forms/checks'
import { useFormRecord } from '@/shared/forms/useFormRecord'
import { beforeSubmit } from '@/shared/submit/failure'
import { certificateChecks, emptyForZero, inOneLine } from './certificateChecks'
import { createUuid } from './createUuid'
import { neverExpires } from './expiry'
import { saving } from './saving'
import { useFormFiles } from './useFormFiles'

interface CertificateForm {
  start?: Data
  checks?: readonly Check[]
  call: Call
  /** What the record of a new attachment holds beside the usual. */
  attachment?: (uploaded: UploadedFile) => Data
  /** Leads on. */
  onSuccess: () => unknown
}

/** A certificate while a form fills it in, with its files, and what saves both. */
export function useCertificateForm({ start = {}, checks = certificateChecks, call, attachment, onSuccess }: CertificateForm) {
  const { record, load, update } = useFormRecord(start)
  const entered = ({ crtName, crtNameEn, amount, ...certificate }: Data): Data => ({
    ...certificate,
    crtName: inOneLine(crtName),
    crtNameEn: inOneLine(crtNameEn),
    amount: emptyForZero(amount),
  })
  const formFiles = useFormFiles()

  const newAttachment = (uploaded: UploadedFile): Data => ({
    appendixName: uploaded.appendixName,
    appendixPath: uploaded.appendixPath,
    appendixSize: uploaded.appendixSize,
    appendixType: 'B',
    fromTableName: 'certificate_info',
    vesselId: record.value.vesselId,
    uid: createUuid(),
    url: uploaded.appendixPath,
    name: uploaded.appendixName,
    ...attachment?.(uploaded),
  })

  const save = saving({
    validate: () => firstError(record.value, checks),
    async send() {
      const appendixFileUrls = await beforeSubmit(formFiles.save(record.value.appendixFileUrls, newAttachment))
      const validity = neverExpires(record.value) ? { usefulLife: 1, endDate: '' } : { usefulLife: 0 }
      await call({ ...record.value, ...validity, appendixFileUrls })
    },
    subject: () => record.value.crtName,
    onSuccess,
  })

  return {
    record,
    load: (certificate: Data) => load(entered(certificate)),
    update: (certificate: Data) => update(entered(certificate)),
    formFiles,
    save,
  }
}
