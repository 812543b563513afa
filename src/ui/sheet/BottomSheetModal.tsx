import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Sheet, type SheetProps } from './engine/Sheet';
import type { ScrollSettings } from './engine/SheetScrollView';

type SheetPropName = 'isVisible' | 'isLocked' | 'closeOnOverlayTap' | 'aria-label' | 'children' | 'ref';

export interface BottomSheetModalProps extends Pick<SheetProps, SheetPropName>, ScrollSettings {
  /** As the sheet starts to close, whatever closes it. */
  onClose?(): void;
  icon?: ReactNode;
  title?: string;
}

/** A sheet as tall as its content. Without `isVisible` it opens as soon as it is drawn. */
export function BottomSheetModal({ isVisible = true, onClose, icon, title, children, ...rest }: BottomSheetModalProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Sheet
      aria-label={title}
      {...rest}
      isVisible={isVisible}
      onClosing={onClose}
      enableDynamicSizing
      topInset={Math.max(top, METRICS.SPACING_24)}
    >
      {!!icon && <View style={styles.icon}>{icon}</View>}
      {!!title && (
        <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
          {title}
        </Text>
      )}
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center', marginTop: METRICS.SPACING_40, marginBottom: METRICS.SPACING_16 },
  title: {
    paddingVertical: METRICS.SPACING_16,
    paddingHorizontal: METRICS.SPACING_24,
    lineHeight: 24,
    textAlign: 'center',
    color: COLORS.BLACK,
  },
});
