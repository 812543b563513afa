const VERSION = /^v?(\d+)(?:\.(\d+))?(?:\.(\d+))?(?:-([\da-z.-]+))?(?:\+[\da-z.-]+)?$/i;

function parseVersion(version: string) {
  const match = VERSION.exec(version.trim());
  if (!match) throw new Error(`"${version}" is no version`);
  const [, major, minor = '0', patch = '0', preRelease] = match;
  return { numbers: [major, minor, patch], preRelease: preRelease?.split('.') };
}

const isNumber = (part: string) => /^\d+$/.test(part);

/** The first difference decides: a number is below a word, and a list below a longer one that begins with it. */
function compareParts(these: string[], those: string[]) {
  for (const [index, one] of these.slice(0, those.length).entries()) {
    const other = those[index];
    if (one === other) continue;
    if (isNumber(one) !== isNumber(other)) return isNumber(one) ? -1 : 1;
    if (!isNumber(one)) return one < other ? -1 : 1;
    if (Number(one) !== Number(other)) return Number(one) - Number(other);
  }
  return these.length - those.length;
}

/** By the precedence of Semantic Versioning: 1.9.0 is below 1.13.0-beta, which is below 1.13.0. Throws on other texts. */
export function isVersionBelow(version: string, minimum: string) {
  const [current, required] = [parseVersion(version), parseVersion(minimum)];
  const order = compareParts(current.numbers, required.numbers);
  if (order) return order < 0;
  return !!current.preRelease && (!required.preRelease || compareParts(current.preRelease, required.preRelease) < 0);
}
