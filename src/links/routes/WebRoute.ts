export type WebLanguage = 'fr' | 'en-GB' | 'en-US';

/** A page of the web site. Its patterns are paths in which "{name}" stands for one segment. */
export interface WebRoute<Id extends string = string> {
  key: Id;
  /** "uni" is the same path in every language. */
  urls: Partial<Record<WebLanguage | 'uni', string[]>>;
  deeplink: boolean;
}

/** A route as the tables write it: without the language prefixes. A search has one pattern for each depth. */
export interface WebRouteRow {
  path: string | string[];
  /** Where it differs from the French one. */
  english?: string | string[];
  /** Served without a prefix as well, or only so. */
  universal?: 'too' | 'only';
}
