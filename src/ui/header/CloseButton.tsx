import { StyleSheet } from 'react-native';
import { IconCross } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { useIsInFrontNow } from '../focus/useIsInFront';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { t } from './texts';

interface Props {
  iconColor?: string;
  iconSize?: number;
  /** Reported on a press. */
  label?: string;
  onClose?(): unknown;
}

export function CloseButton({ iconColor = COLORS.BLACK, iconSize = 20, label = TOUCH.CLOSE, onClose }: Props) {
  const isInFrontNow = useIsInFrontNow();
  return (
    <TrackedTouchableOpacity
      aria-label={t('close')}
      label={label}
      hitSlop={14}
      // As for the back button: the second of two presses would close the next screen too.
      onPress={() => isInFrontNow() && onClose?.()}
      style={styles.button}
    >
      <IconCross size={iconSize} color={iconColor} />
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, width: METRICS.SCALED.GRID_40, alignItems: 'center', justifyContent: 'center' },
});
