import { capitalizeWords } from '@/core/capitalizeWords';
import { isQvlLocation, type LocationSelection } from '@/domain/location/model/LocationValue';
import { t as configT } from '@/domain/search/model/config/texts';
import type { DateRange, IntRange } from '@/domain/search/model/filters/ActiveFilters';
import { createExhaustiveFilterGetter } from '@/domain/search/model/filters/createExhaustiveFilterGetter';
import { displayFilterValue } from '@/domain/search/model/filters/displayFilterValue';
import type { FilterConfig } from '@/domain/search/model/filters/FilterConfig';
import { categoryLabel, configFilterValueLabelByValue } from '@/domain/search/model/filters/filterValues';
import { readDateRange } from '@/domain/search/model/filters/readDateRange';
import { formatDate } from '@/i18n/dates/formatDate';
import { formatPeriod } from '@/i18n/dates/formatPeriod';
import { getCurrentLanguage, i18n } from '@/i18n/i18n';
import { formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { t } from './texts';

/** Also the dates field of the map. Nothing without a readable date. */
export function dateRangeText(range?: DateRange) {
  const { start, end } = readDateRange(range);
  if (start && end) return formatPeriod(start, end);
  const day = start ?? end;
  return day && formatDate(day, 'P');
}

/** A price has its sign where the language writes it. A year is no amount. */
function boundText(value: number, unit: string) {
  if (!unit) return `${value}`;
  const isPriceFirst = unit === '€' && getCurrentLanguage() === 'en';
  return formatIntlPrice(value, i18n.language, 'EUR', isPriceFirst ? undefined : { style: 'decimal' }) ?? '';
}

function rangeText({ min, max }: IntRange, unit: string) {
  const [from, to] = [min, max].map((bound) => (typeof bound === 'number' ? boundText(bound, unit) : undefined));
  const bounds = from && to ? `${from} - ${to}` : from ? t('min', { value: from }) : to && t('max', { value: to });
  return bounds && (/€\d/.test(bounds) ? bounds : `${bounds} ${unit}`.trimEnd());
}

const valueText = createExhaustiveFilterGetter<any, string | undefined>({
  category: ({ values }, id: string) => categoryLabel(values, id),
  location({ fieldName, label, unit }, { locationValue: place, radius }: LocationSelection) {
    const name = (isQvlLocation(place) && place.rawInfos.address?.city) || place.name;
    // A place that comes from a link may have no name.
    const text = displayFilterValue(fieldName, capitalizeWords(name)) || label;
    return radius ? `${text} - ${radius} ${unit}` : text;
  },
  date_range: (_, range: DateRange) => dateRangeText(range),
  int_range: ({ unit }, range: IntRange) => rangeText(range, unit),
  multi_select({ label, values }, ids: string | string[]) {
    const labelOf = configFilterValueLabelByValue(values);
    // A saved search may hold a single choice without its list.
    const labels = [ids].flat().flatMap((id) => labelOf[id] ?? []);
    if (labels.length === 0) return undefined;
    const moreCount = labels.length - 1;
    const moreLabel = t('chipsMoreValue', { value: moreCount });
    const text = t('chipsValue', { firstLabel: labels[0], moreCount, moreLabel });
    // Bare figures don't say what they count.
    return labels.every((one) => !Number.isNaN(Number.parseFloat(one))) ? `${label} : ${text}` : text;
  },
  select: ({ values }, id: string) => values.find(({ value }) => value === id)?.label,
  number: ({ icuLabel }, value: number) => configT(icuLabel, { value }),
  toggle: () => undefined,
  string: () => undefined,
});

/** The value of a filter in a few words, or the filter's name while it has none. */
export const chipText = (filter: FilterConfig, value: unknown): string =>
  (!!value && valueText(filter, value)) || filter.label;
