import type { LocationSelection } from '@/domain/location/model/LocationValue';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { omitAbsent } from '@/domain/search/model/query/SearchQuery';
import type { Period } from '@/ui/calendar/Period';

/** Where, when and how many: each is absent until the member gives it. */
export interface VacationAnswers {
  location?: LocationSelection;
  calendar?: Period;
  participantCount?: number;
}

/** The changes to merge into the search. A skipped answer has no key: one without a value would clear its filter. */
export function filtersOfAnswers(answers: VacationAnswers, writeDay: (day: Date) => string): ActiveFilters {
  const { start, end } = answers.calendar ?? {};
  return omitAbsent({
    location: answers.location,
    min_nb_sleeping_place: answers.participantCount,
    vacations_rentals_dates: start && omitAbsent({ startDate: writeDay(start), endDate: end && writeDay(end) }),
  });
}
