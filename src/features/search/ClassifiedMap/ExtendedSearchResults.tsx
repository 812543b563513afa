import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedExtendedResultsSelectors,
  ClassifiedExtendedResultsSlice,
  type ExtendedResults,
} from '@/domain/classified/store/lists/ClassifiedExtendedResultsSlice';
import { ClassifiedCard } from '@/domain/classified-cards/components/ClassifiedCard';
import { EmptyClassifiedCardView } from '@/domain/classified-cards/components/EmptyClassifiedCardView';
import { hasFiltersBoundingBox, type ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { FoxDigging, IconMibbleMagnifyingGlass, IconMibbleTristoune } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { RichText } from '@/ui/text/RichText';
import { usePriceLabels } from '../hooks/usePriceLabels';
import { boxOfCorners } from './searchAreas';
import { t } from './texts';

const TRACKING = { origin: 'extended_results_geolocation' };
const PLACEHOLDERS = [0, 1, 2];

/** Asks for the ads around the search's box, once for each search that found too few. */
export function useExtendedResultsRequest(isShort: boolean) {
  const dispatch = useDispatch();
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  // Before the paint, which would show those of the last search.
  useLayoutEffect(() => {
    if (!isShort || !hasFiltersBoundingBox(search)) return;
    dispatch(ClassifiedExtendedResultsSlice.actions.extendedResultsRequest({ type: 'boundingBox' }));
  }, [isShort, search, dispatch]);
}

interface Props {
  hideEmptyState?: boolean;
  onFiltersChanges(changes: ActiveFilters): void;
  onPressEmptyStateCta(): void;
}

export function ExtendedSearchResults({ hideEmptyState, onFiltersChanges, onPressEmptyStateCta }: Props) {
  // A search without a box asks for none: those in the store lie around another area.
  const entry = useTypedSelector((state) =>
    hasFiltersBoundingBox(ClassifiedFiltersSelectors.searchActiveFilters(state))
      ? ClassifiedExtendedResultsSelectors.selectExtendedResultsByType(state, 'boundingBox')
      : undefined,
  );
  if (!hideEmptyState && (!entry || (entry.status === 'RESOLVED' && !entry.items?.length))) {
    return <BottomSheetEmptyState onPressCta={onPressEmptyStateCta} />;
  }

  return (
    <>
      {!hideEmptyState && (
        <View style={styles.message}>
          <IconMibbleTristoune />
          <Text style={styles.centred}>{t('noResultsMoveMap')}</Text>
        </View>
      )}
      {entry && <ExtendedSearchResultsBlock {...entry} onFiltersChanges={onFiltersChanges} />}
    </>
  );
}

function ExtendedSearchResultsBlock(props: ExtendedResults & Pick<Props, 'onFiltersChanges'>) {
  const { status, items = [], params: area, onFiltersChanges } = props;
  const { stayPriceLabel } = usePriceLabels();
  const isLoading = status === 'PENDING';
  if (!isLoading && !items.length) return null;

  function widen() {
    if (!area) return;
    const southWest = { latitude: area.latitudeMin, longitude: area.longitudeMin };
    const northEast = { latitude: area.latitudeMax, longitude: area.longitudeMax };
    onFiltersChanges({ location: undefined, ...boxOfCorners(southWest, northEast) });
  }

  return (
    <View testID="extended-results" style={styles.block}>
      <View style={styles.titleRow}>
        <IconMibbleMagnifyingGlass />
        <RichText role="heading" style={styles.title}>
          {t('otherNearbyRentals')}
        </RichText>
      </View>
      {isLoading && PLACEHOLDERS.map((key) => <EmptyClassifiedCardView key={key} style={styles.placeholder} />)}
      {items.map((ad, index) => (
        <View key={ad.uuid} style={index > 0 && styles.ruled}>
          <ClassifiedCard
            classified={ad}
            hasFixedHeight={false}
            adClickedTrackerOptions={TRACKING}
            renderPriceLabel={stayPriceLabel}
          />
        </View>
      ))}
      <FullWidthButton type="secondary" text={t('discoverMoreRentals')} isDisabled={!area} onPress={widen} />
    </View>
  );
}

export function BottomSheetEmptyState({ onPressCta }: { onPressCta(): void }) {
  return (
    <View style={styles.empty}>
      <View style={styles.fox}>
        <FoxDigging />
      </View>
      <Text role="heading" size="h6" fontWeight={600} style={styles.centred}>
        {t('noResults')}
      </Text>
      <Text size="small" style={styles.hint}>
        {t('noResultsMessage')}
      </Text>
      <FullWidthButton text={t('editFilters')} onPress={() => onPressCta()} />
    </View>
  );
}

const styles = StyleSheet.create({
  message: { ...PAGE_COLUMN, alignItems: 'center', gap: METRICS.SPACING_12, paddingTop: METRICS.SPACING_8 },
  centred: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  block: { gap: METRICS.SPACING_16, paddingTop: METRICS.SPACING_24 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  title: { flex: 1, color: COLORS.BLACK },
  placeholder: { height: 250 },
  ruled: { paddingTop: METRICS.SPACING_16, borderTopWidth: 1, borderTopColor: COLORS.GREY_1 },
  empty: { ...PAGE_COLUMN, gap: METRICS.SPACING_4 },
  fox: { alignItems: 'center' },
  hint: { marginBottom: METRICS.SPACING_8, lineHeight: 20, textAlign: 'center', color: COLORS.NEUTRAL_400 },
});
