/** Mail services take capitals for small letters, and members type both. */
export const isSameAddress = (one: string, other = '') => one.toLowerCase() === other.toLowerCase();
