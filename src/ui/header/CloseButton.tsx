import { StyleSheet } from 'react-native';
import { IconCross } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { t } from './texts';

export function CloseButton({ iconColor = COLORS.BLACK, onClose }: { iconColor?: string; onClose?(): unknown }) {
  return (
    <TrackedTouchableOpacity
      aria-label={t('close')}
      label={TOUCH.CLOSE}
      hitSlop={14}
      onPress={() => onClose?.()}
      style={styles.button}
    >
      <IconCross size={20} color={iconColor} />
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, width: METRICS.SCALED.GRID_40, alignItems: 'center', justifyContent: 'center' },
});
