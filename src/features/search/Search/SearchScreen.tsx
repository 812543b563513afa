import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { RecentSearchSelectors } from '@/domain/search/store/RecentSearchSlice';
import { SavedSearchSelectors, SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { SuggestedSearchSelectors, SuggestedSearchSlice } from '@/domain/search/store/SuggestedSearchSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { SearchEmptyState } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { BackButton } from '@/ui/header/BackButton';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { SearchHeader } from '../components/SearchHeader';
import { RecentSearches, SavedSearches, SuggestedSearches } from './searchLists';
import { SuggestedCategories } from './SuggestedCategories';
import { t } from './texts';
import { useSubmitSearch } from './useSubmitSearch';

const MIN_SUGGESTED_LENGTH = 2;

const { getSavedSearchListRequest, updateAlertPreferenceRequest } = SavedSearchSlice.actions;
const { getSuggestedSearchRequest, cleanSuggestedSearch } = SuggestedSearchSlice.actions;

/** Where a member states a search: by typing, by a category, or by one that they ran before. */
export default function SearchScreen() {
  const dispatch = useDispatch();
  const submit = useSubmitSearch();
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const [terms, setTerms] = useState(search.terms ?? '');
  const nbSaved = useTypedSelector((state) => SavedSearchSelectors.list(state).length);
  const nbRecent = useTypedSelector((state) => RecentSearchSelectors.recentSearchList(state).length);
  const hasSuggestions = useTypedSelector((state) => SuggestedSearchSelectors.suggestedSearchList(state).length > 0);
  const hasSuggestedSearches = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED_SUGGESTED_CATEGORIES)?.isUsed;

  useTrackShown('search - ad search page viewed', {
    nb_recent_search_results_displayed: nbRecent,
    nb_saved_search_results_displayed: nbSaved,
  });
  useEffect(() => void dispatch(getSavedSearchListRequest()), [dispatch]);

  const id = useNavigationParam('SEARCH_SCREEN', 'notificationIDToDisabled');
  useEffect(() => {
    // The worker asks for the opposite of what it is given.
    if (id) dispatch(updateAlertPreferenceRequest({ id, notificationEnabled: true }));
  }, [id, dispatch]);

  function changeTerms(searchQuery: string) {
    setTerms(searchQuery);
    if (!hasSuggestedSearches) return;
    if (searchQuery.length >= MIN_SUGGESTED_LENGTH) dispatch(getSuggestedSearchRequest({ searchQuery }));
    else if (hasSuggestions) dispatch(cleanSuggestedSearch());
  }

  function goBack() {
    trackQvlEvent('general - action canceled', { page: 'ad search' });
    dispatch(NavigationActions.back());
  }

  function sections() {
    const isAnimated = terms.length >= MIN_SUGGESTED_LENGTH;
    if (hasSuggestedSearches && terms) return <SuggestedSearches terms={terms} isAnimated={isAnimated} />;
    if (nbSaved + nbRecent === 0) {
      return (
        <View style={styles.empty}>
          <EmptyContent icon={<SearchEmptyState />} subtitle={t('emptyTitle')} description={t('emptyDescription')} />
        </View>
      );
    }
    return (
      <>
        <SavedSearches isAnimated={isAnimated} />
        <RecentSearches isAnimated={isAnimated} />
      </>
    );
  }

  const searchTerms = () => submit({ ...search, terms: terms.trim() });

  return (
    <ScreenFrame footer={<FullWidthButton text={t('searchButton')} label={TOUCH.SEARCH} onPress={searchTerms} />}>
      <View style={PAGE_COLUMN}>
        <SearchHeader
          leftComponent={<BackButton onBackAction={goBack} />}
          placeholder={t('searchPlaceholder')}
          value={terms}
          onChangeText={changeTerms}
          onTextCleared={() => setTerms('')}
          onSubmitEditing={searchTerms}
        />
      </View>
      <ScreenScrollView keyboardDismissMode="interactive" contentContainerStyle={styles.content}>
        {!terms && <SuggestedCategories />}
        <LayoutAnimationConfig skipEntering skipExiting>
          <View collapsable={false} style={styles.sections}>
            {sections()}
          </View>
        </LayoutAnimationConfig>
      </ScreenScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, paddingVertical: 0 },
  sections: { flexGrow: 1 },
  empty: { flexGrow: 1, padding: METRICS.SPACING_24 },
});
