import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { TrackingLabelProps } from '@/ui/touch/reportLabel';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';

/** Under the first rows of a list: the way to all of them. */
export function SeeMoreButton({ action, label, text }: TrackingLabelProps & { action(): unknown; text: string }) {
  return (
    <TrackedPressable
      label={label}
      hitSlop={HIT_SLOP}
      android_ripple={null}
      style={styles.button}
      onPress={() => action()}
    >
      <Text fontWeight={600} style={styles.text}>
        {text}
      </Text>
    </TrackedPressable>
  );
}

const HIT_SLOP = { bottom: METRICS.SPACING_16 };

const styles = StyleSheet.create({
  button: { alignItems: 'center', paddingTop: METRICS.SPACING_16 },
  text: { color: COLORS.BRAND, textAlign: 'center' },
});
