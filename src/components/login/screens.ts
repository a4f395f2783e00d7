/*
 * `Login` is re-exported statically and so loads with this module, while the other screens are
 * wrapped in `defineAsyncComponent`, which runs their imports only when they are first rendered.
 */
import { defineAsyncComponent } from 'vue'

export { default as Login } from './Login.vue'

// Nobody needs these before the login screen can be used.
export const PrivacyProtocol = defineAsyncComponent(() => import('./PrivacyProtocol.vue'))
export const Register = defineAsyncComponent(() => import('./Register.vue'))
export const RegisterOk = defineAsyncComponent(() => import('./RegisterOk.vue'))
export const RetrievePassword = defineAsyncComponent(() => import('./RetrievePassword.vue'))
export const UserProtocal = defineAsyncComponent(() => import('./UserProtocal.vue'))
