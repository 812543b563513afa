/** Stands in place of an error's text when the identity server knows the password from a leak. */
export const CREDENTIALS_LEAKED = '4019901';
