import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

interface Props {
  label: string;
  backgroundColor: string;
  textColor?: string;
  /** False for a pill, as high as its text. */
  isRounded?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The badge of an energy class. */
export function LetterRounded({ label, backgroundColor, textColor = COLORS.BLACK, isRounded = true, style }: Props) {
  return (
    <View style={[styles.badge, isRounded && styles.circle, { backgroundColor }, style]}>
      <Text size={16} fontWeight={700} allowFontScaling={!isRounded} style={{ color: textColor }}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: METRICS.GRID_40,
    borderRadius: METRICS.GRID_40,
    borderWidth: 2,
    borderColor: COLORS.WHITE,
  },
  circle: { aspectRatio: 1 },
});
