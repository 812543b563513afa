import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { LoadFailure } from '@/ui/screen/LoadFailure';

/** Covers a web view whose page didn't come. */
export function PageFailure({ onRetry }: { onRetry(): void }) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <LoadFailure onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: COLORS.WHITE } });
