/** A field of an answer that should hold words. Anything else would show as "[object Object]". */
export const serverTextOf = (field: unknown) => (typeof field === 'string' ? field : '');
