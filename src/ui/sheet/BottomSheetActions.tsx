import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '../image/AppImage';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { BottomSheetModal, type BottomSheetModalProps } from './BottomSheetModal';
import { t } from './texts';

export interface BottomSheetActionItem {
  /** Reported on a press. */
  label?: string;
  text: string;
  /** A number is a packaged picture. */
  icon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  action(): unknown;
}

interface Props extends Pick<BottomSheetModalProps, 'isVisible' | 'onClose' | 'title' | 'aria-label' | 'children'> {
  items?: readonly BottomSheetActionItem[];
}

/** A list of actions. It doesn't close itself: an action that wants it closed turns the flag off. */
export function BottomSheetActions({ items, children, ...sheetProps }: Props) {
  return (
    <BottomSheetModal aria-label={sheetProps.title ?? t('options')} {...sheetProps}>
      {children}
      <View style={styles.items}>
        {items?.map(({ label, text, icon, textStyle, action }) => (
          <TrackedTouchableOpacity key={`${label} ${text}`} label={label} onPress={() => action()} style={styles.item}>
            {!!icon && (
              <View style={styles.icon}>
                {typeof icon === 'number' ? <AppImage source={icon} contentFit="contain" style={styles.logo} /> : icon}
              </View>
            )}
            <Text style={[styles.text, textStyle]}>{text}</Text>
          </TrackedTouchableOpacity>
        ))}
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  items: { paddingVertical: METRICS.SPACING_4, paddingHorizontal: METRICS.SPACING_24 },
  item: { minHeight: METRICS.GRID_60, flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  icon: { width: METRICS.GRID_24 },
  logo: { width: METRICS.GRID_20, height: METRICS.GRID_20 },
  text: { flex: 1, minWidth: 0, paddingVertical: METRICS.SPACING_8, color: COLORS.BLACK },
});
