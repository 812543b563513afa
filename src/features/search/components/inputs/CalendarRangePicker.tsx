/*
 * Adapts the calendar input to a date filter, whose value is stored as day keys while the calendar
 * works with Date objects. The value is read into a period on the way in, and each bound is turned
 * into a key on the way out.
 */
import type { FilterInputProps } from '@/domain/search/components/inputs/FilterInputProps';
import type { DateRange } from '@/domain/search/model/filters/ActiveFilters';
import type { DateRangeFilterConfig } from '@/domain/search/model/filters/FilterConfig';
import { readDateRange } from '@/domain/search/model/filters/readDateRange';
import { toDayKey } from '@/ui/calendar/Period';
import { CalendarV2Input } from './CalendarV2Input';

interface Props extends FilterInputProps<DateRange> {
  filterConfig: DateRangeFilterConfig;
}

/** The dates of a filter, written as calendar days. */
export function CalendarRangePicker({ filterConfig, value, onChange, renderInputComponent }: Props) {
  // An undefined period is passed on as undefined, and a missing bound stays undefined. A custom
  // input receives the filter's own value, not the period.
  return (
    <CalendarV2Input
      aria-label={filterConfig.label}
      placeholders={{ start: filterConfig.startedAtLabel, end: filterConfig.endedAtLabel }}
      visibleRangeInMonths={filterConfig.visibleRangeInMonths}
      value={readDateRange(value)}
      onChange={(period) =>
        onChange(
          period && { startDate: period.start && toDayKey(period.start), endDate: period.end && toDayKey(period.end) },
        )
      }
      renderInputComponent={renderInputComponent && ((_, open) => renderInputComponent(value, open))}
    />
  );
}
