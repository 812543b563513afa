/*
 * Draws a text as a tracked link in the brand colour; the label and the press handler pass
 * straight to the touchable.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { TrackingLabelProps } from '@/ui/touch/reportLabel';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

/** A link on a line of its own. */
export function SectionLink({ text, ...touch }: TrackingLabelProps & { text: string; onPress(): unknown }) {
  return (
    <TrackedTouchableOpacity {...touch} role="link" hitSlop={METRICS.SPACING_12} style={styles.link}>
      <Text fontWeight={600} style={styles.text}>
        {text}
      </Text>
    </TrackedTouchableOpacity>
  );
}

/**
 * Without `flex-start` the link would stretch, and blank space beside the text would react to a
 * press.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', maxWidth: '100%' },
  text: { lineHeight: 24, color: COLORS.BRAND },
});
