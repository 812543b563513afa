import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';

interface Props {
  icon?: ReactNode;
  label?: string;
  value?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tile with one of an ad's main figures. Nothing without a value. */
export function SquareItem({ icon, label, value, style }: Props) {
  if (!value) return null;
  return (
    <View accessible style={[styles.tile, style]}>
      {icon}
      <Text size="small" style={[styles.text, styles.label]}>
        {label}
      </Text>
      <Text size="h6" fontWeight={700} style={styles.text}>
        {value}
      </Text>
    </View>
  );
}

/** Tiles two by two. */
export const SquareItems = ({ children }: { children: ReactNode }) => <View style={styles.tiles}>{children}</View>;

const { SPACING_8, SPACING_16 } = METRICS.SCALED;

const styles = StyleSheet.create({
  // As wide as any phone: on a tablet, two tiles would stand at both ends of the page.
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: SPACING_16,
    maxWidth: scale(360),
  },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    gap: SPACING_8,
    maxWidth: scale(150),
    paddingVertical: SPACING_16,
    paddingHorizontal: SPACING_8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.PAPER_2,
  },
  text: { textAlign: 'center', color: COLORS.BLACK },
  label: { flexGrow: 1, lineHeight: 20 },
});
