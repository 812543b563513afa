import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { use, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { COLORS, METRICS } from '@/theme/tokens';
import { CloseSheetContext } from './engine/CloseSheetContext';
import { t } from './texts';

const OPACITY = 0.7;

type Props = BottomSheetBackdropProps & { pressBehavior?: 'close' | 'none' };

export function CustomBottomSheetBackdrop({ animatedIndex, pressBehavior = 'close' }: Props) {
  const close = use(CloseSheetContext);
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, OPACITY], 'clamp'),
  }));

  const [openedAt] = useState(Date.now);
  function press() {
    // The second of a double tap on the button that opens the sheet would close it while it rises.
    if (Date.now() - openedAt > METRICS.ANIMATE_MEDIUM) close?.();
  }

  return (
    <Animated.View style={[styles.backdrop, fadeStyle]}>
      {close && pressBehavior === 'close' && (
        <Pressable testID="sheet-backdrop" role="button" aria-label={t('close')} onPress={press} style={styles.tap} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.BLACK },
  tap: { flex: 1, cursor: 'auto' },
});
