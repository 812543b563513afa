/** Loads the numbering plans of the world at its first call: they are heavy, and most forms have no phone field. */
export const phoneNumbers = (): typeof import('libphonenumber-js') => require('libphonenumber-js');
