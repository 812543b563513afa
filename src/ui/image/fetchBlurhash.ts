const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** Its first digit tells how many components follow, and so its length. The image view throws on anything else. */
function isBlurhash(text: string) {
  const size = DIGITS.indexOf(text[0]);
  const components = ((size % 9) + 1) * (Math.floor(size / 9) + 1);
  return text.length === 4 + 2 * components && text.split('').every((digit) => DIGITS.includes(digit));
}

/** Nothing when the request fails, or when the host is no image service and answers with something else. */
export async function fetchBlurhash(url: string) {
  try {
    const response = await fetch(url);
    if (!response.ok || response.headers.get('content-type')?.startsWith('image/')) return undefined;
    const text = (await response.text()).trim();
    return text && isBlurhash(text) ? text : undefined;
  } catch {
    return undefined;
  }
}
