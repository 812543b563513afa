function asSegment(value: string | number) {
  const encoded = encodeURIComponent(value);
  // "." and ".." climb the path even when escaped once.
  return /^\.{1,2}$/.test(encoded) ? encoded.replaceAll('.', '%252E') : encoded;
}

/** path`v2/members/${vanity}`: values come from links too, so each stays one segment whatever it holds. */
export const path = (fixed: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw(fixed, ...values.map(asSegment));
