import { toDayKey } from '@/ui/calendar/Period';
import type { DateRange } from '../../model/filters/ActiveFilters';
import type { DateRangeFilterConfig } from '../../model/filters/FilterConfig';
import { readDateRange } from '../../model/filters/readDateRange';
import { CalendarV2Input } from './CalendarV2Input';
import type { FilterInputProps } from './FilterInputProps';

interface Props extends FilterInputProps<DateRange> {
  filterConfig: DateRangeFilterConfig;
}

/** The dates of a filter, written as calendar days. */
export function CalendarRangePicker({ filterConfig, value, onChange, renderInputComponent }: Props) {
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
