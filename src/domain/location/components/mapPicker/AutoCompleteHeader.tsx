import { useState, type RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import type { LocationValue } from '../../model/LocationValue';
import { AutoCompleteSuggestionView, type SuggestionSources } from './AutoCompleteSuggestionView';
import { LocationSearchInput } from './LocationSearchInput';

interface Props extends SuggestionSources {
  /** The owner takes the focus away through it, which closes the list. */
  fieldRef: RefObject<TextInput | null>;
  formattedAddress: string;
  onFormattedAddressChange(text: string): void;
  setSelectedLocationInfo(location: LocationValue): void;
  onNavigateBack(): void;
}

/** Lies over a map: the bar with the search field and, while that has the focus, the places to choose from. */
export function AutoCompleteHeader(props: Props) {
  const { fieldRef, formattedAddress, onFormattedAddressChange, setSelectedLocationInfo, onNavigateBack, ...sources } =
    props;
  const [isFocused, setIsFocused] = useState(false);

  function pick(location: LocationValue) {
    fieldRef.current?.blur();
    setSelectedLocationInfo(location);
  }

  return (
    <View style={styles.layer}>
      <Header
        hasShadow
        left={<BackButton onBackAction={onNavigateBack} />}
        centerStyle={styles.center}
        rightWidth={0}
        center={
          <LocationSearchInput
            ref={fieldRef}
            value={formattedAddress}
            onChangeText={onFormattedAddressChange}
            onClearText={() => onFormattedAddressChange('')}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
          />
        }
      />
      {isFocused && <AutoCompleteSuggestionView {...sources} searchedString={formattedAddress} onPicked={pick} />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  center: { ...PAGE_COLUMN, paddingLeft: METRICS.SPACING_56, paddingRight: METRICS.SPACING_16 },
});
