/**
 * Reads the clock anew on each call, in milliseconds.
 */
export const getDateNow = () => Date.now();
