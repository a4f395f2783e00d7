/*
 * Binds the server's paths for registering visitors, sending codes and retrieving passwords.
 */
import { writes } from './call'

export const visitorRegisterCreate = writes('/visitorRegister/api/create')
export const veriCodeSend = writes('/veriCode/api/send')
export const authRetrievePassword = writes('/auth/api/retrievePassword')
