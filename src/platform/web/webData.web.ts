import type * as phone from './webData';

/** A browser keeps what a framed page stores out of our reach. Those of the sandbox store nothing. */
export const webData: typeof phone.webData = { async clear() {} };
