/*
 * Shows the filter chips on a gallery page, wired to the app's store rather than to sample data. A
 * change made through a chip is dispatched into the active search filters, and opening all filters
 * dispatches a navigation action. The titles listed below the chips are read from the store's list
 * of searched ads.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SearchClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { navigateToFiltersAction } from '@/navigation/destinations/search';
import { Text } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { FilterClassifiedList } from './FilterClassifiedList';

/** It edits the current search, so it needs a signed-in member. */
export default function FilterChipsGallery() {
  const dispatch = useDispatch();
  // May hold no list yet, hence the optional call when the titles are rendered.
  const ads = useTypedSelector((state) => SearchClassifiedsSlice.selectors.items(state));

  return (
    <GalleryPage title="Filter chips">
      <View testID="chips" style={styles.bar}>
        <FilterClassifiedList
          onChangeFilters={(changes) => dispatch(ClassifiedFiltersSlice.actions.updateSearchActiveFilters(changes))}
          onNavigateToAllFilters={() => dispatch(navigateToFiltersAction())}
          contentContainerStyle={styles.strip}
        />
      </View>
      <Specimen name="Found">
        {ads?.map(({ uuid, title }) => (
          <Text key={uuid}>{title}</Text>
        ))}
      </Specimen>
    </GalleryPage>
  );
}

/**
 * The two values cancel out: the bar reaches 24 spacing further on each side, and the strip's
 * padding moves its content back in.
 */
const styles = StyleSheet.create({
  bar: { marginHorizontal: -METRICS.SPACING_24 },
  strip: { paddingHorizontal: METRICS.SPACING_24 },
});
