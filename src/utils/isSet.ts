/** Whether a flag of the server means yes. The server sends flags as truth values, numbers or texts such as "0". */
export const isSet = (flag: unknown): boolean => !!flag && flag !== '0' && flag !== 'false'
