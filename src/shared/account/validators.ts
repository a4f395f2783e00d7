/** 6 to 20 letters and digits, at least one of each. */
export const isValidPassword = (text?: string): boolean => /^(?=.*[A-Za-z])(?=.*\d)[A-Za-z\d]{6,20}$/.test(text ?? '')

export const isValidMobilePhone = (text?: string): boolean => /^1[3-9]\d{9}$/.test(text ?? '')

export const isValidVeriCode = (text?: string): boolean => /^\d{6}$/.test(text ?? '')
