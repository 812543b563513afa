import type * as phone from './readFileAsBase64';

/** A browser's files are blob and data addresses. */
export const readFileAsBase64: typeof phone.readFileAsBase64 = async (uri) => {
  const bytes = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
};
