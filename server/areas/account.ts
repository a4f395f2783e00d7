import { Refusal, type Kit } from '../kit'

const taken = '13800000000'

/** Registration and a forgotten password. The code that no phone receives here is 123456. */
export default function ({ write }: Kit) {
  write('/visitorRegister/api/create', ({ body }) => {
    if (body.linkmanPhone === taken) throw new Refusal('AUTH_003')
    return null
  })
  write('/veriCode/api/sendRegisterCode', () => null)
  write('/veriCode/api/send', ({ body }) => {
    if (body.mobilePhone !== taken) throw new Refusal('AUTH_003')
    return null
  })
  write('/auth/api/retrievePassword', ({ body }) => {
    if (body.veriCode !== '123456') throw new Refusal('AUTH_004')
    return null
  })
}
