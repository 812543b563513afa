import { normalizeSearchable } from '@/core/normalizeSearchable';
import { getCurrentLanguage } from '@/i18n/i18n';
import { translate } from '@/i18n/translate';
import { COUNTRY_ROWS } from './COUNTRY_ROWS';
import { FLAGS } from './FLAGS';

export interface CountryEntry {
  iso: string;
  key: string;
  /** In the language of the moment at which the entry was asked for. */
  name: string;
  /** The dialling code as it is shown: "+33", "+1 264", "+1-345". */
  code: string;
  /** The flag, for `AppImage`. */
  img: number;
}

type Row = (typeof COUNTRY_ROWS)[number];

export const FRANCE_PHONE_CODE = '33';

const entryOf = ([iso, code, nameKey, key = nameKey.replaceAll('_', '-')]: Row): CountryEntry => ({
  iso,
  key,
  name: translate(`countries:names.${nameKey}`),
  code,
  img: FLAGS[iso],
});

function findCountry(isWanted: (row: Row) => boolean) {
  const row = COUNTRY_ROWS.find(isWanted);
  return row && entryOf(row);
}

/** Translates every name anew: a component keeps what it got. The rows are in the order of the French names. */
export function getCountries() {
  const entries = COUNTRY_ROWS.map(entryOf);
  if (getCurrentLanguage() === 'fr') return entries;
  const sortKeys = new Map(entries.map((entry) => [entry, normalizeSearchable(entry.name)]));
  return entries.sort((one, other) => (sortKeys.get(one)! < sortKeys.get(other)! ? -1 : 1));
}

export const getCountryByISO = (wanted?: string | null) => findCountry(([iso]) => iso === wanted);

/** With or without its plus, and otherwise exactly as the table writes it. */
export function getCountryByCountryCode(wanted?: string | number | null) {
  const written = `+${String(wanted).replace(/^\+/, '')}`;
  return findCountry(([, code]) => code === written);
}

export const getDefaultCountry = () => getCountryByISO('FR')!;
