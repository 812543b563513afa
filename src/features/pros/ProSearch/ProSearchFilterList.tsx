import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import type { ProProfileSearchFilters } from '@/domain/pros/model/ProProfileSearch';
import { LocationInput } from '@/domain/search/components/inputs/LocationInput';
import { useSearchPlaces } from '@/domain/search/components/inputs/useSearchPlaces';
import { RecentLocationSearchSlice } from '@/domain/search/store/RecentLocationSearchSlice';
import { IconLocationPinOutline } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { t } from './texts';

const MAX_NAME_LENGTH = 20;

const formatLocationDisplayName = (name: string) =>
  name.length > MAX_NAME_LENGTH ? `${name.slice(0, MAX_NAME_LENGTH)}...` : name;

type Filters = Pick<ProProfileSearchFilters, 'location'>;

interface Props {
  filters: Filters;
  onFiltersChange(filters: Filters): void;
}

/** The directory's one filter: a place. */
export function ProSearchFilterList({ filters, onFiltersChange }: Props) {
  const dispatch = useDispatch();
  const places = useSearchPlaces();
  const name = filters.location?.locationValue.name;

  function changeLocation(location?: LocationSelection) {
    onFiltersChange({ location });
    if (location) dispatch(RecentLocationSearchSlice.actions.saveRecentLocationSearchRequest(location));
  }

  const renderTag = (open: () => void) => (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.tags}
    >
      <Tag
        isRound
        tagTheme={name ? { ...TAG_THEMES.LOCATION, text: formatLocationDisplayName(name) } : TAG_THEMES.LOCATION}
        icon={<IconLocationPinOutline size={METRICS.GRID_16} color={COLORS.BRAND} />}
        label={TOUCH.FULLSCREEN_MAP}
        onPress={open}
        style={styles.tag}
      />
    </ScrollView>
  );

  return (
    <LocationInput
      {...places}
      provider="qvl"
      // Whatever ads were last searched for, the directory offers a radius.
      searchedCategory=""
      label={t('location')}
      onChange={changeLocation}
      renderInputComponent={(_, open) => renderTag(open)}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  tags: { paddingVertical: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_24 },
  tag: { borderWidth: 1, borderColor: COLORS.BRAND },
});
