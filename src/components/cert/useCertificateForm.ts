import type { Call, Data } from '@/api/call'
import { certificateGetLatest } from '@/api/certificate'
import type { UploadedFile } from '@/api/files'
import { t } from '@/lang'
import { firstError, type Check } from '@/shared/forms/checks'
import { useFormRecord } from '@/shared/forms/useFormRecord'
import { beforeSubmit } from '@/shared/submit/failure'
import { conflict, updateLatest } from '@/shared/submit/latestRecord'
import { certificateChecks, emptyForZero, inOneLine } from './certificateChecks'
import { renewedCertificate } from './certificateOfSurvey'
import { createUuid } from './createUuid'
import { neverExpires } from './expiry'
import { createSave } from './createSave'
import { useFormFiles } from './useFormFiles'

interface CertificateFormOptions {
  initial?: Data
  /** Changes a certificate from the server before it is shown. */
  transform?: (certificate: Data) => Data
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
  const { initial = {}, transform = (data) => data, checks = certificateChecks, submit, attachmentFields, onSuccess } = options
  const form = useFormRecord(initial)
  const { record } = form
  const formFiles = useFormFiles()

  function load(certificate: Data): void {
    const values = toFormValues(transform(certificate))
    form.load(values)
    void formFiles.load(values.appendixFileUrls)
  }

  /** Takes over a newer version of the same certificate, but keeps what the user has changed. */
  function update(certificate: Data): void {
    const values = toFormValues(transform(certificate))
    const { usefulLife, endDate } = record.value
    const changes = form.changes()
    const hasNewExpiry = 'usefulLife' in changes || ('endDate' in changes && !neverExpires(record.value))
    form.update(values)
    // These two fields are one choice. If a colleague has ticked "never expires", the user's date would get lost.
    if (hasNewExpiry) Object.assign(record.value, { usefulLife, endDate })
    void formFiles.update(values.appendixFileUrls)
  }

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

  function sendRecord() {
    const validity = neverExpires(record.value) ? { usefulLife: 1, endDate: '' } : { usefulLife: 0 }
    const appendixFileUrls = formFiles.applyTo(record.value.appendixFileUrls)
    return form.send(() => submit({ ...record.value, ...validity, appendixFileUrls }))
  }

  /** Reads the certificate again before it is saved, and fails if it has been renewed. */
  const readLatest: Call = async (id) => {
    // A renewed certificate can have a new id, while the old id still returns the old version. If the versions can't be
    // read, the certificate is saved as usual.
    const renewed = await renewedCertificate(record.value).catch(() => undefined)
    if (renewed) throw conflict(t('showMessage.renewedMeanwhile'))
    return certificateGetLatest(id)
  }

  const validate = () => firstError(record.value, checks)
  const save = createSave({
    validate,
    async send() {
      const { id } = record.value
      await beforeSubmit(formFiles.upload(toAttachment))
      if (!id) return sendRecord()
      await updateLatest(readLatest, { id }, (latest) => {
        if (String(latest.version) !== String(record.value.version)) throw conflict(t('showMessage.renewedMeanwhile'))
        update(latest)
        const error = validate()
        if (error) throw conflict(error)
        return sendRecord()
      })
    },
    subject: () => record.value.crtName,
    onSuccess,
  })

  return { record, load, update, formFiles, save }
}
