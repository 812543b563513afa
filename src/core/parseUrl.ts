/** The address in its parts, or nothing when it can't be read. */
export function parseUrl(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
