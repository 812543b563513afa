import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, METRICS } from '@/theme/tokens';
import { Header } from '@/ui/header/Header';
import { SearchBar, type SearchBarProps } from '@/ui/input/SearchBar';

interface Props extends SearchBarProps {
  right?: ReactNode;
  isTransparent?: boolean;
}

/** A search bar as the header of a screen. It stands at the same place on each, so that one seems to become the next. */
export function SearchHeader({ right, isTransparent, ...bar }: Props) {
  const row = (
    <View style={styles.row}>
      <View style={[styles.bar, !right && styles.alone]}>
        <SearchBar {...bar} />
      </View>
      {!!right && <View style={styles.right}>{right}</View>}
    </View>
  );
  return (
    <Header height={80} left={row} leftStyle={styles.slot} rightWidth={0} style={isTransparent && styles.transparent} />
  );
}

const styles = StyleSheet.create({
  slot: { right: 0, alignItems: 'stretch' },
  row: { flexDirection: 'row' },
  bar: { flex: 1, paddingLeft: METRICS.SPACING_24 },
  alone: { paddingRight: METRICS.SPACING_24 },
  right: { width: METRICS.GRID_64, alignItems: 'center', justifyContent: 'center' },
  transparent: { backgroundColor: COLORS.TRANSPARENT },
});
