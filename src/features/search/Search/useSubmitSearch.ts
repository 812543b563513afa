/*
 * Returns a function that stores a search as the active filters, then opens either the list or the
 * map on it. Dates already past are taken out on the way.
 */
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToClassifiedMapScreen, navigateToSearchClassifiedListAction } from '@/navigation/destinations/search';
import { Keyboard } from '@/platform/input/Keyboard';
import { withoutPastDates } from '../model/withoutPastDates';

interface Options {
  shouldOpenVacationRentalSearchWorkflow?: boolean;
  /** Vacation rentals then open the map, while its flag is on. */
  allowsMap?: boolean;
}

/** Makes a search the current one, and opens its results. */
export function useSubmitSearch() {
  const dispatch = useDispatch();
  // Without an entry for the flag this is undefined, and the search opens the list.
  const hasMap = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY)?.isUsed;

  return (search: ActiveFilters, { shouldOpenVacationRentalSearchWorkflow, allowsMap }: Options = {}) => {
    // Takes all three conditions: a vacation rental search whose caller leaves out allowsMap still
    // opens the list.
    const shouldNavigateToMap = hasMap && allowsMap && search.category === CategoryEnum.VACATIONS_RENTALS;
    const open = shouldNavigateToMap ? navigateToClassifiedMapScreen : navigateToSearchClassifiedListAction;
    Keyboard.dismiss();
    // Stored before the navigation, so that the screen that opens reads this search and not the
    // former one.
    dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters(withoutPastDates(search)));
    dispatch(open({ shouldOpenVacationRentalSearchWorkflow }));
  };
}
