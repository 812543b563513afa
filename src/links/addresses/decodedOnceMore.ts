/** The site encodes some query values twice. One that doesn't decode again is given as it is. */
export function decodedOnceMore(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
