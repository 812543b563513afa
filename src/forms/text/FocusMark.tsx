import { StyleSheet, View } from 'react-native';
import { textEntry } from '@/platform/input/textEntry';
import { COLORS } from '@/theme/tokens';

/** Right after the line of a focused input, which it thickens: our own sign in place of a browser's ring. */
export function FocusMark({ hasError }: { hasError?: boolean }) {
  return textEntry.needsFocusMark && <View testID="focus-mark" style={[styles.mark, hasError && styles.error]} />;
}

const styles = StyleSheet.create({
  mark: { height: 2, marginTop: -2, backgroundColor: COLORS.BRAND },
  error: { backgroundColor: COLORS.ERROR },
});
