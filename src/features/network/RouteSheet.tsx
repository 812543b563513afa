import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/navigation/actions';
import { METRICS } from '@/theme/tokens';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { BottomSheetTitle } from '@/ui/sheet/BottomSheetTitle';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';

/** A sheet that is a whole route: it opens at once, and the route goes when it has closed. */
export function RouteSheet({ title, children, ref }: { title: string; children: ReactNode; ref?: Ref<SheetHandle> }) {
  const dispatch = useDispatch();
  return (
    <BottomSheet
      ref={ref}
      isVisible
      enableDynamicSizing
      aria-label={title}
      onClose={() => dispatch(NavigationActions.back())}
    >
      <View style={styles.body}>
        <BottomSheetTitle size="h6" style={styles.title}>
          {title}
        </BottomSheetTitle>
        {children}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: METRICS.SPACING_16 },
  title: { marginBottom: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_24 },
});
