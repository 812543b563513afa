import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

interface Props {
  /** Also its test id. */
  name: string;
  /** Side by side, wrapping, rather than one under the other. */
  isRow?: boolean;
  children: ReactNode;
}

/** A component in one or several states, under a caption. */
export function Specimen({ name, isRow = false, children }: Props) {
  return (
    <View style={styles.specimen}>
      <Text size="tiny" fontWeight={700} style={styles.name}>
        {name}
      </Text>
      <View testID={name} style={[styles.specimen, isRow && styles.row]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  specimen: { gap: METRICS.SPACING_8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  name: { color: COLORS.NEUTRAL_400 },
});
