import { useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { RecentSearchSelectors, RecentSearchSlice } from '@/domain/search/store/RecentSearchSlice';
import { SavedSearchSelectors } from '@/domain/search/store/SavedSearchSlice';
import { SuggestedSearchSelectors } from '@/domain/search/store/SuggestedSearchSlice';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { GLIDE, useLayoutTransition } from '@/ui/layout/useLayoutTransition';
import { BottomSheetSavedSearchOptions } from '../components/BottomSheetSavedSearchOptions';
import { RecentSearchListItem, SavedSearchListItem, SuggestedSearchListItem } from './searchRows';
import { t } from './texts';

interface Props {
  /** Rows fade in and out, and glide to their new places. */
  isAnimated: boolean;
}

export function SavedSearches({ isAnimated }: Props) {
  const list = useTypedSelector(SavedSearchSelectors.list);
  const [openedUuid, setOpenedUuid] = useState<string>();
  const rows = list.map((item) => (
    <SavedSearchListItem key={`savedSearch-${item.uuid}`} item={item} onOpenOptions={setOpenedUuid} />
  ));
  return (
    <>
      <Section title={t('savedSearch')} rows={rows} isAnimated={isAnimated} />
      <BottomSheetSavedSearchOptions
        savedSearch={list.find(({ uuid }) => uuid === openedUuid)}
        isVisible={!!openedUuid}
        onClose={() => setOpenedUuid(undefined)}
      />
    </>
  );
}

export function RecentSearches({ isAnimated }: Props) {
  const dispatch = useDispatch();
  const rows = useTypedSelector(RecentSearchSelectors.recentSearchList).map(({ uuid, search }, index) => (
    <RecentSearchListItem
      key={`recentSearch-${uuid}`}
      search={search}
      onDelete={() => dispatch(RecentSearchSlice.actions.deleteRecentSearchRequest(index))}
    />
  ));
  return <Section title={t('recentSearch')} rows={rows} isAnimated={isAnimated} />;
}

/** The categories in which to look for the terms, then the terms alone. */
export function SuggestedSearches({ terms, isAnimated }: Props & { terms: string }) {
  const isFetching = useTypedSelector(SuggestedSearchSelectors.isFetching);
  const rows = [
    ...useTypedSelector(SuggestedSearchSelectors.suggestedSearchList).map(({ search }) => (
      <SuggestedSearchListItem key={search.category} search={search} searchQuery={terms} />
    )),
    <SuggestedSearchListItem key="searchDefaultQuerySuggestion" search={{ terms }} searchQuery={terms} />,
  ];
  return <Section title={t('suggestedSearch')} rows={rows} isLoading={isFetching} isAnimated={isAnimated} />;
}

function Section({
  title,
  rows,
  isLoading,
  isAnimated,
}: Props & { title: string; rows: ReactElement[]; isLoading?: boolean }) {
  const motion = { entering: FadeIn, exiting: FadeOut, layout: useLayoutTransition(GLIDE) };
  if (rows.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" size={16} fontWeight={600} style={styles.title}>
          {title}
        </Text>
        {isLoading && <ActivityIndicator size="small" color={COLORS.GREY_3} />}
      </View>
      {rows.map((row) => (
        <Animated.View key={row.key} {...(isAnimated && motion)}>
          {row}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: METRICS.SPACING_16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    paddingVertical: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
  },
  title: { lineHeight: 24, color: COLORS.BLACK },
});
