/*
 * Puts the results screen together: header with bell, list, filter bar, map button and vacation
 * sheet. The search comes from the store, where a followed link is applied before the results are
 * mounted. From it the screen works out whether the search can be saved and whether the map is
 * offered, and passes the answers down. One collapse object links the list, which reports the
 * scroll, to the bar, which moves with it. The screen also asks for the saved searches and records
 * the totals that the member sees.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { hasFiltersBoundingBox, type ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import {
  navigateToClassifiedMapScreen,
  navigateToSearchClassifiedsAction,
  openSaveSearchPopUp,
} from '@/navigation/destinations/search';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconLocationPin } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useCollapsibleScrollHandler } from '@/ui/hooks/useCollapsibleScrollHandler';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { ShadowView } from '@/ui/layout/ShadowView';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { SearchHeader } from '../components/SearchHeader';
import { useRecentSearch } from '../hooks/useRecentSearch';
import { useSavedSearch } from '../hooks/useSavedSearch';
import { useSearchPath } from '../hooks/useSearchPath';
import { resultsTracking } from '../model/resultsTracking';
import { resultsT as t } from '../texts';
import { CollapsibleFilterBar, FILTER_BAR_HEIGHT } from './CollapsibleFilterBar';
import { ResultList } from './ResultList';
import { SavedSearchBell } from './SavedSearchBell';
import { VacationClassifiedSearchBottomSheetView } from './VacationClassifiedSearchBottomSheetView';

const ROUTE = 'SEARCH_CLASSIFIED_LIST_SCREEN';

/** The ads of the current search. It never asks for their first page: the change of the filters has. */
export default function SearchClassifiedListScreen() {
  // Results isn't mounted until useSearchPath gives a truthy value. Mounted sooner, it would
  // record and remember the former search while a link is being applied.
  return <ScreenFrame>{useSearchPath(ROUTE) && <Results />}</ScreenFrame>;
}

function Results() {
  const dispatch = useDispatch();
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const terms = search.terms ?? '';

  const savedSearch = useSavedSearch();
  // The root locales alone don't make a search worth saving: with terms it is savable, with no
  // filter or only rootLocales it isn't, nor when it is saved already.
  const isSavable = !savedSearch && Object.keys(search).some((name) => name !== 'rootLocales');
  // Asks on mounting and whenever the terms change, but not for other filters. The void keeps the
  // dispatched action from being returned to React, which expects a clean-up function or nothing.
  useEffect(() => void dispatch(SavedSearchSlice.actions.getSavedSearchListRequest()), [terms, dispatch]);
  useRecentSearch(isSavable);
  useResultsEvent(search);

  // The pop-up takes the focus, but leaves this screen in sight.
  const isInFront = useIsInFront();
  const [isUnderPopUp, setIsUnderPopUp] = useState(false);
  // Coming back into focus means that the pop-up has gone.
  useDidFocus(() => setIsUnderPopUp(false));
  function save() {
    // Set before the pop-up opens. A list without ads would otherwise be unmounted as the focus
    // leaves, and its empty page would vanish behind the pop-up.
    setIsUnderPopUp(true);
    dispatch(openSaveSearchPopUp());
  }

  const hasAds = useTypedSelector((state) => !!SearchClassifiedsSelectors.items(state)?.length);
  const isFetching = useTypedSelector(SearchClassifiedsSelectors.isFetching);
  const hasMap = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY)?.isUsed;
  // Either a chosen place or the bounding box of an earlier map counts as an area.
  const hasArea = !!search.location || hasFiltersBoundingBox(search);
  // Held back during a fetch as well, so the button shows only over settled results.
  const offersMap = !!hasMap && !isFetching && hasArea && search.category === CategoryEnum.VACATIONS_RENTALS;
  // The handler goes to the list and the shared values to the bar; a second call would give values
  // that the bar never sees move.
  const collapse = useCollapsibleScrollHandler({ collapsibleHeight: FILTER_BAR_HEIGHT });

  // Behind another screen, the list stays mounted only if it has ads or the save pop-up is what
  // covers it. The header's field isn't editable: pressing it leads to the search screen.
  return (
    <>
      <SearchHeader
        value={terms}
        placeholder={t('searchPlaceholder')}
        editable={false}
        onPress={() => dispatch(navigateToSearchClassifiedsAction())}
        right={<SavedSearchBell savedSearch={savedSearch} onSave={save} />}
      />
      <View style={styles.page}>
        {(isInFront || isUnderPopUp || hasAds) && (
          <ResultList
            onSave={isSavable ? save : undefined}
            onScroll={collapse.handler}
            contentContainerStyle={offersMap && styles.aboveMapButton}
          />
        )}
        <CollapsibleFilterBar {...collapse} />
        {offersMap && (
          <ShadowView elevationLevel={2} style={styles.mapButton}>
            <Button
              type="secondary"
              text={t('displayMap')}
              icon={<IconLocationPin size={16} color={COLORS.BLACK} />}
              onPress={() => dispatch(navigateToClassifiedMapScreen())}
            />
          </ShadowView>
        )}
      </View>
      <VacationClassifiedSearchBottomSheetView />
    </>
  );
}

/** Once for each total that the member sees: under the map, the searches are the map's to record. */
function useResultsEvent(search: ActiveFilters) {
  const totalItems = useTypedSelector(SearchClassifiedsSelectors.totalItems);
  const searchId = useTypedSelector(SearchClassifiedsSelectors.searchId);
  const origin = useNavigationParam(ROUTE, 'origin');
  const originTopCategory = useNavigationParam(ROUTE, 'originTopCategory');
  // Reads the latest search, search id and origin without making them dependencies, so a change of
  // filters alone records nothing until its total arrives.
  const record = useEffectEvent(() => {
    const properties = resultsTracking(search, { totalItems, searchId, origin, originTopCategory });
    trackQvlEvent('search - ad search results page viewed', properties);
  });

  const isInFront = useIsInFront();
  const recordedTotal = useRef<number>(undefined);
  // Runs when the total or the focus changes. With 3 recorded, coming back to 3 adds nothing,
  // while a total that came in behind another screen is recorded on the return.
  useEffect(() => {
    // Comes before the focus check, so that a new search is noticed even behind another screen.
    // Without it, two searches in a row with 3 results each would be recorded once.
    if (totalItems === undefined) recordedTotal.current = undefined;
    if (!isInFront || totalItems === recordedTotal.current) return;
    recordedTotal.current = totalItems;
    record();
  }, [totalItems, isInFront]);
}

/**
 * The page clips its content, which is what hides the bar as it slides up. The extra padding lets
 * the last ads scroll clear of the floating map button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  aboveMapButton: { paddingBottom: METRICS.SPACING_48 },
  mapButton: { position: 'absolute', bottom: METRICS.SPACING_16, alignSelf: 'center', borderRadius: 8 },
});
