import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { SavedSearchSelectors, SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useOnNavigate } from '@/navigation/useOnNavigate';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { useModal } from '@/ui/sheet/useModal';
import { filtersOfAnswers, type VacationAnswers } from '../VacationSheet/VacationAnswers';
import { VacationClassifiedSearchBottomSheet } from '../VacationSheet/VacationClassifiedSearchBottomSheet';

/** The vacation sheet of the list. When a navigation asks for it, it opens once the saved searches have loaded. */
export function VacationClassifiedSearchBottomSheetView() {
  const dispatch = useDispatch();
  const { isVisible, open, handleClose } = useModal();
  const hasFunnel = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__VACATION_NEW_FUNNEL)?.isUsed;
  const category = useTypedSelector((state) => ClassifiedFiltersSelectors.searchActiveFilters(state).category);
  const status = useTypedSelector(SavedSearchSelectors.statusType);

  // The search that comes with a navigation is only read at the next render.
  const [isOpeningAsked, setIsOpeningAsked] = useState(false);
  useOnNavigate('SEARCH_CLASSIFIED_LIST_SCREEN', (params) =>
    setIsOpeningAsked(!!params?.shouldOpenVacationRentalSearchWorkflow),
  );
  const isDue = isOpeningAsked && !!hasFunnel && category === CategoryEnum.VACATIONS_RENTALS;
  useUpdate(() => {
    if (!isDue) setIsOpeningAsked(false);
    // With the same terms as before, the screen has no reason of its own to load them.
    else if (status !== 'PENDING') dispatch(SavedSearchSlice.actions.getSavedSearchListRequest());
  }, [isOpeningAsked]);
  useOutcome(status, {
    resolved() {
      if (isDue) open();
      setIsOpeningAsked(false);
    },
    rejected: () => setIsOpeningAsked(false),
  });

  function applyAnswers(answers: VacationAnswers) {
    const changes = filtersOfAnswers(answers, (day) => day.toISOString());
    if (Object.keys(changes).length > 0) dispatch(ClassifiedFiltersSlice.actions.updateSearchActiveFilters(changes));
  }

  return <VacationClassifiedSearchBottomSheet isVisible={isVisible} onClose={handleClose} onChange={applyAnswers} />;
}
