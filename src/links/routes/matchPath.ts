export type PathParams = Record<string, string>;

export const placeholdersOf = (pattern: string) => (pattern.match(/{\w+}/g) ?? []).map((name) => name.slice(1, -1));

function decode(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return undefined;
  }
}

/**
 * The decoded values of the pattern's placeholders, when the whole path fits it. A value is never empty, and may hold
 * any character, "/" included: whoever puts it into another address encodes it again.
 */
export function matchPath(pattern: string, path: string | undefined): PathParams | undefined {
  const expected = pattern.split('/');
  const segments = path?.split('/');
  if (segments?.length !== expected.length) return undefined;

  const params: PathParams = {};
  for (const [index, word] of expected.entries()) {
    if (!word.startsWith('{')) {
      if (word !== segments[index]) return undefined;
      continue;
    }
    const value = decode(segments[index]);
    if (!value) return undefined;
    params[word.slice(1, -1)] = value;
  }
  return params;
}
