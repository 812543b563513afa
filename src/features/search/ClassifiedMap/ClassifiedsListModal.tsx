import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedViewedSelectors } from '@/domain/classified/store/ClassifiedViewedSlice';
import {
  SearchClassifiedsSelectors,
  SearchClassifiedsSlice,
} from '@/domain/classified/store/lists/classifiedListSlices';
import { ClassifiedCard } from '@/domain/classified-cards/components/ClassifiedCard';
import { EmptyClassifiedCardView } from '@/domain/classified-cards/components/EmptyClassifiedCardView';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { openSaveSearchPopUp } from '@/navigation/destinations/search';
import { COLORS, METRICS } from '@/theme/tokens';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import type { ListHandle } from '@/ui/list/List';
import { PagedList } from '@/ui/list/PagedList';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { usePriceLabels } from '../hooks/usePriceLabels';
import { useSavedSearch, useSavedSearchesKnown } from '../hooks/useSavedSearch';
import { resultsT } from '../texts';
import { BottomSheetEmptyState, ExtendedSearchResults, useExtendedResultsRequest } from './ExtendedSearchResults';
import { ListSheetHeader } from './ListSheetHeader';
import { SaveSearchButton } from './SaveSearchButton';
import type { ListSheet } from './useListSheet';
import { useSaveButtonScrollHandler } from './useSaveButtonScrollHandler';

/** Under this many ads, those around the area are offered too. */
const ENOUGH_ADS = 10;
const TRACKING = { origin: 'search' };
const PLACEHOLDERS = [0, 1, 2, 3];
/** The last row scrolls clear of the save button. */
const SAVE_BUTTON_ROOM = 96;

const keyOf = ({ uuid }: Classified) => uuid;
const renderRow = (ad: Classified) => <Row ad={ad} />;

interface Props {
  sheet: ListSheet;
  listRef: Ref<ListHandle>;
  onPressChangeDates(): void;
  onPressOpenFilters(): void;
  onFiltersChanges(changes: ActiveFilters): void;
}

/** The results of the map, in a sheet that leaves the map in use. */
export function ClassifiedsListModal(props: Props) {
  const { sheet } = props;
  const isAtTop = sheet.position === 'top';
  return (
    <BottomSheet
      {...sheet.sheetProps}
      isVisible
      isLocked
      backdropComponent={null}
      // Those of other sheets draw a white grip above the edge: it would be lost on the map, and cover the chips.
      handleComponent={Handle}
      backgroundComponent={Background}
      backgroundStyle={!isAtTop && styles.shadow}
      cornerRadius={isAtTop ? 0 : 16}
    >
      <Results {...props} />
    </BottomSheet>
  );
}

function Results({ sheet, listRef, onPressChangeDates, onPressOpenFilters, onFiltersChanges }: Props) {
  const { list, hasExtended } = sheet;
  const isAtTop = sheet.position === 'top';
  const dispatch = useDispatch();
  const currentPage = useTypedSelector(SearchClassifiedsSelectors.currentPage);
  const isLoading = list.status === 'PENDING';
  const count = list.error ? undefined : list.items?.length;

  const hasFewAds = hasExtended && count !== undefined && count < ENOUGH_ADS;
  const extendedResults = hasFewAds && (
    <ExtendedSearchResults
      hideEmptyState={count > 0}
      onFiltersChanges={onFiltersChanges}
      onPressEmptyStateCta={onPressOpenFilters}
    />
  );
  useExtendedResultsRequest(hasFewAds && currentPage === 1);

  const { isButtonVisible, onBeginDrag, onScroll } = useSaveButtonScrollHandler(isAtTop);
  const { bottom } = useSafeAreaInsets();

  return (
    <>
      <PagedList
        ref={listRef}
        testID="map-results"
        list={list}
        load={(which) =>
          dispatch(SearchClassifiedsSlice.actions.requestClassifieds({ page: which === 'first' ? 1 : currentPage + 1 }))
        }
        keyOf={keyOf}
        row={renderRow}
        separator={Gap}
        header={isLoading || count ? <ListSheetHeader onPressChangeDates={onPressChangeDates} /> : undefined}
        skeleton={PLACEHOLDERS.map((key) => (
          <EmptyClassifiedCardView key={key} style={styles.placeholder} />
        ))}
        empty={extendedResults || <BottomSheetEmptyState onPressCta={onPressOpenFilters} />}
        end={extendedResults}
        renderScrollComponent={SheetListScrollView}
        // A pull moves the sheet.
        refreshControl={undefined}
        onEndReachedThreshold={1.5}
        onScrollBeginDrag={onBeginDrag}
        onScroll={onScroll}
        contentContainerStyle={[
          !list.error && styles.margins,
          {
            flexGrow: 0,
            paddingBottom: bottom + (count === 0 && !hasExtended ? METRICS.SPACING_16 : SAVE_BUTTON_ROOM),
          },
        ]}
      />
      {isAtTop && <SaveButton isOpen={isButtonVisible} />}
    </>
  );
}

/** A search that is saved a second time alerts twice for each ad. */
function SaveButton({ isOpen }: { isOpen: boolean }) {
  const dispatch = useDispatch();
  const savedSearch = useSavedSearch();
  const save = usePressOnceKnown(useSavedSearchesKnown(), () => !savedSearch && dispatch(openSaveSearchPopUp()));
  if (savedSearch) return null;
  return (
    <SaveSearchButton
      text={resultsT('saveSearch')}
      isOpen={isOpen}
      isWaiting={save.isWaiting}
      onPress={() => save.press()}
    />
  );
}

function Row({ ad }: { ad: Classified }) {
  const isViewed = useTypedSelector((state) => ClassifiedViewedSelectors.isViewed(state, ad.slug));
  const { stayPriceLabel } = usePriceLabels();
  return (
    <ClassifiedCard
      classified={ad}
      hasFixedHeight={false}
      isViewed={isViewed}
      adClickedTrackerOptions={TRACKING}
      renderPriceLabel={stayPriceLabel}
      style={styles.card}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const Handle = () => (
  <View testID="map-sheet-handle" style={styles.handle}>
    <View style={styles.grip} />
  </View>
);

const Background = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.background]} />;

const styles = StyleSheet.create({
  handle: { height: METRICS.GRID_24, alignItems: 'center', justifyContent: 'center' },
  grip: { width: METRICS.GRID_48, height: METRICS.GRID_4, borderRadius: 2, backgroundColor: COLORS.GREY_2 },
  background: { backgroundColor: COLORS.WHITE, pointerEvents: 'none' },
  shadow: { boxShadow: SHADOWS.soft },
  margins: { paddingHorizontal: METRICS.SPACING_24 },
  card: { paddingBottom: METRICS.SPACING_12 },
  gap: { height: METRICS.SPACING_12 },
  placeholder: { marginBottom: METRICS.SPACING_24 },
});
