function asSegment(value: string | number) {
  const encoded = encodeURIComponent(value);
  // "." and ".." climb the path even when escaped once.
  return /^\.{1,2}$/.test(encoded) ? encoded.replaceAll('.', '%252E') : encoded;
}

/** path`v2/members/${vanity}`: values come from links too, so each stays one segment whatever it holds. */
export const path = (fixed: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw(fixed, ...values.map(asSegment));

type NamesIn<Template> = Template extends `${string}{${infer Name}}${infer Rest}` ? Name | NamesIn<Rest> : never;
export type PathValues<Template> = { [Name in NamesIn<Template>]: string | number };

/** The same for a path that is data: "v2/members/{vanity}". */
export const fillPath = (template: string, values: Record<string, string | number> = {}) =>
  template.replace(/{(\w+)}/g, (_, name) => asSegment(values[name]));
