import type { Call, Data } from '@/api/call'
import type { UploadedFile } from '@/api/files'
import { firstError, type Check } from '@/shared/forms/checks'
import { useFormRecord } from '@/shared/forms/useFormRecord'
import { beforeSubmit } from '@/shared/submit/failure'
import { certificateChecks, emptyForZero, inOneLine } from './certificateChecks'
import { createUuid } from './createUuid'
import { neverExpires } from './expiry'
import { createSave } from './createSave'
import { useFormFiles } from './useFormFiles'

interface CertificateFormOptions {
  initial?: Data
  checks?: readonly Check[]
  /** The call that saves the certificate. */
  submit: Call
  /** Fields to add to the record of a new attachment, or to replace there. */
  attachmentFields?: (uploaded: UploadedFile) => Data
  onSuccess: () => unknown
}

/** Prepares a certificate from the server for the form. */
const toFormValues = ({ crtName, crtNameEn, amount, ...certificate }: Data): Data => ({
  ...certificate,
  crtName: inOneLine(crtName),
  crtNameEn: inOneLine(crtNameEn),
  amount: emptyForZero(amount),
})

/** The state of a certificate form. `save` first uploads the new files, then sends the certificate with their ids. */
export function useCertificateForm(options: CertificateFormOptions) {
  const { initial = {}, checks = certificateChecks, submit, attachmentFields, onSuccess } = options
  const { record, load, update } = useFormRecord(initial)
  const formFiles = useFormFiles()

  const toAttachment = (uploaded: UploadedFile): Data => ({
    appendixName: uploaded.appendixName,
    appendixPath: uploaded.appendixPath,
    appendixSize: uploaded.appendixSize,
    appendixType: 'B',
    fromTableName: 'certificate_info',
    vesselId: record.value.vesselId,
    uid: createUuid(),
    url: uploaded.appendixPath,
    name: uploaded.appendixName,
    ...attachmentFields?.(uploaded),
  })

  const save = createSave({
    validate: () => firstError(record.value, checks),
    async send() {
      const appendixFileUrls = await beforeSubmit(formFiles.save(record.value.appendixFileUrls, toAttachment))
      const validity = neverExpires(record.value) ? { usefulLife: 1, endDate: '' } : { usefulLife: 0 }
      await submit({ ...record.value, ...validity, appendixFileUrls })
    },
    subject: () => record.value.crtName,
    onSuccess,
  })

  return {
    record,
    load: (certificate: Data) => load(toFormValues(certificate)),
    /** Loads the same certificate again, but keeps what the user has changed. */
    update: (certificate: Data) => update(toFormValues(certificate)),
    formFiles,
    save,
  }
}
