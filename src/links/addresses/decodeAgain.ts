/** The site encodes some query values twice. One that doesn't decode again is given as it is. */
export function decodeAgain(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
