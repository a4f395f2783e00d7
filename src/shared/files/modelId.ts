/** The storage model that an upload names, by the business it belongs to. */
const MODELID_KEY_REGISTER: Readonly<Record<string, string>> = {
  electronicsignature: 'electronicsignature',
  certificate: 'certificate',
  notice: 'notice',
  cloudDisk: 'common',
}

export function getModelId(key: string): string | undefined {
  const id = Object.hasOwn(MODELID_KEY_REGISTER, key) ? MODELID_KEY_REGISTER[key] : undefined
  if (!id) console.warn('model不存在!', key)
  return id
}
