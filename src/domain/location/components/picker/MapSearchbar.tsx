/*
 * Ties the search field to the text in the context, and offers a button that selects the place at
 * the phone's position. A press takes the focus from the field, waits for `picks.locate`, and then
 * clears the text and sets the selection. `MapBody` reads both from the same context, and so
 * changes from the lists to the selected place.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextInput, type ViewStyle } from 'react-native';
import { IconGeolocation } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { SearchBar, type SearchBarProps } from '@/ui/input/SearchBar';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { placeAt } from '../../geocoding/placeAt';
import { t as searchT } from '../search/texts';
import { useBusyKey } from '../search/useBusyKey';
import { useMapContext } from './MapContext';
import { t } from './texts';

interface Props {
  /**
   * The names left out are those the component sets itself, after the spread. `placeholder` may be
   * passed, and if undefined it falls back to the picker's own text.
   */
  searchBarProps?: Omit<SearchBarProps, 'value' | 'editable' | 'onChangeText' | 'onTextCleared' | 'ref'>;
  /**
   * Laid over the row's style, so it can replace the margins.
   */
  SearchBarWrapperStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
}

/** The picker's search field, and the button that selects the place where the phone is. It has its own side margins. */
export function MapSearchbar({ searchBarProps, SearchBarWrapperStyle, ref }: Props) {
  const { searchText, setSearchText, setSelectedLocationInfo, provider, searchTypes, picks } = useMapContext();
  const field = useRef<TextInput>(null);
  // The component needs the field itself, to blur it, so the caller's ref is given the same input
  // through this hook.
  useImperativeHandle(ref, () => field.current!, []);
  // Holds `true` while locating, which turns the icon into a spinner.
  const [isLocating, runOnce] = useBusyKey<true>();

  async function locate() {
    field.current?.blur();
    // `placeAt` gets the same `provider` and `searchTypes` that `MapBody` searches with.
    const place = await picks.locate((coordinate) => placeAt(coordinate, { provider, searchTypes }));
    // Without a place, both the typed text and the former selection stay.
    if (!place) return;
    // What was typed would hide it. What is being typed meanwhile is another search.
    setSearchText((typed) => (typed === searchText ? '' : typed));
    // In `MapHost` this also calls `cancelPick`, so it has to come after the wait for the place.
    setSelectedLocationInfo(place);
  }

  return (
    <View style={[styles.row, SearchBarWrapperStyle]}>
      <View style={styles.field}>
        <SearchBar
          autoCorrect={false}
          {...searchBarProps}
          placeholder={searchBarProps?.placeholder ?? t('searchPlaceholder')}
          ref={field}
          editable
          value={searchText}
          onChangeText={setSearchText}
          onTextCleared={() => setSearchText('')}
        />
      </View>
      <RipplePressable
        aria-label={searchT('locate')}
        aria-busy={!!isLocating}
        backgroundRippleColor={BackgroundRippleColor.WHITE}
        android_ripple={{ borderless: true, radius: 24 }}
        hitSlop={{ top: 12, bottom: 12, left: 22, right: 22 }}
        onPress={() => runOnce(true, locate)}
        style={styles.locate}
      >
        {isLocating ? <ActivityIndicator color={COLORS.BLACK} /> : <IconGeolocation size={24} color={COLORS.BLACK} />}
      </RipplePressable>
    </View>
  );
}

/**
 * The `locate` box is 24 by 24. Its `hitSlop` widens the touch area to 24 + 22 + 22 = 68 and
 * heightens it to 24 + 12 + 12 = 48.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    // The button's touch margin ends where the field's cross begins.
    gap: METRICS.SPACING_20,
    paddingHorizontal: METRICS.SPACING_24,
    paddingBottom: METRICS.SPACING_16,
  },
  field: { flex: 1 },
  locate: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
