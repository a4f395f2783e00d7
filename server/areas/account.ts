/*
 * Answers registration and password reset requests by looking up phone numbers in the shared
 * account list. A handler returns null on success and throws an `ApiError` otherwise.
 */
import { accounts } from '../accounts'
import { ApiError, type Kit } from '../kit'

/** The verification code is fixed, because the server can't send messages to phones. */
const code = '123456'
/** Registration fails with this number. */
const outOfService = '13900000000'

const accountWith = (phone: string) => accounts.find((account) => account.phone === phone)

/** Registration and password reset. */
export default function ({ write }: Kit) {
  // Only checks the number and adds no account, so a free number can register repeatedly.
  write('/visitorRegister/api/create', ({ body }) => {
    if (body.linkmanPhone === outOfService) throw new ApiError('AUTH_003')
    if (accountWith(body.linkmanPhone)) throw new ApiError('OPERATION_002')
    return null
  })
  write('/veriCode/api/sendRegisterCode', () => null)
  write('/veriCode/api/send', ({ body }) => {
    if (!accountWith(body.mobilePhone)) throw new ApiError('AUTH_003')
    console.log(`Message to ${body.mobilePhone}: your code is ${code}`)
    return null
  })
  write('/auth/api/retrievePassword', ({ body }) => {
    const account = accountWith(body.mobilePhone)
    // An unknown number and a wrong code give the same error. The lines below rely on `account`
    // being found.
    if (!account || body.veriCode !== code) throw new ApiError('AUTH_004')
    if (body.password === account.password) throw new ApiError('AUTH_006')
    account.password = body.password
    return null
  })
}
