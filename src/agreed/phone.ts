/** Functions of the phone's runtime that `platform/bridge.ts` doesn't have. */
interface FurtherFunctions {
  /** Returns a photo as a base64 JPEG. */
  takePicture(): Promise<string>
  pushRegistrationId(): Promise<string | undefined>
}

const runtime = () => window.velmoraRuntime as Partial<FurtherFunctions> | undefined

export const takePicture = (): Promise<string> => runtime()?.takePicture?.() ?? pickPicture()

/** The id of this device for push messages. Undefined in a browser. */
export const pushRegistrationId = async (): Promise<string | undefined> => runtime()?.pushRegistrationId?.()

function pickPicture(): Promise<string> {
  return new Promise((resolve, reject) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    input.capture = 'environment'
    input.oncancel = () => reject(new Error('no picture taken'))
    input.onchange = () => {
      const file = input.files?.[0]
      if (!file) return reject(new Error('no picture taken'))
      const reader = new FileReader()
      reader.onload = () => resolve(String(reader.result).replace(/^data:[^,]*,/, ''))
      reader.onerror = () => reject(reader.error)
      reader.readAsDataURL(file)
    }
    input.click()
  })
}
