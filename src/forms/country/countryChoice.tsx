import { normalizeSearchable } from '@/core/normalizeSearchable';
import { translate } from '@/i18n/translate';
import type { ListChoice } from '../select/useListChoice';
import type { CountryEntry } from './countries';
import { CountryRow } from './CountryRow';

/** What a picker lists and reports. Its `value` may be a bare entry. */
export type CountryItem = CountryEntry & { normalizedName?: string };

export const toCountryItems = (entries: readonly CountryEntry[]): CountryItem[] =>
  entries.map((entry) => ({ ...entry, normalizedName: normalizeSearchable(entry.name) }));

const KINDS = {
  name: {
    textOf: ({ name }: CountryEntry) => name,
    search: 'materialselectcountryinput:searchPlaceholderCountry',
    cancel: 'profildetailscreen:cancel',
  },
  code: {
    textOf: ({ name, code }: CountryEntry) =>
      translate('materialselectcountryinput:countryWithCode', { countryName: name, countryCode: code }),
    search: 'materialselectcountryinput:searchPlaceholderPhone',
    cancel: 'materialselectcountryinput:cancel',
  },
} as const;

/** Whether a name answers a search, both from `normalizeSearchable`. An empty search finds every name. */
export const filterWord = (name: string, search: string) => name.includes(search);

/** What makes a select a picker of countries, or of their dialling codes. */
export function countryChoice(kind: keyof typeof KINDS): ListChoice<CountryItem> {
  const { textOf, search, cancel } = KINDS[kind];
  return {
    filter: (text, { normalizedName = '' }) => filterWord(normalizedName, text),
    normalizeFilterFunction: normalizeSearchable,
    keyExtractor: ({ iso }, index) => iso || String(index),
    inputTextSelector: ({ name }) => name,
    renderRow: ({ item }) => <CountryRow flag={item.img} text={textOf(item)} />,
    filterPlaceholder: translate(search),
    cancelLabel: translate(cancel),
  };
}
