import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { IconArrowNavLeft } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { useEscape } from '../focus/escape';
import { useIsInFrontNow } from '../focus/useIsInFront';
import { RipplePressable, type RipplePressableProps } from '../touch/RipplePressable';
import { t } from './texts';

interface Props extends RipplePressableProps {
  iconColor?: string;
  /** In place of going back. */
  onBackAction?(): void;
}

export function BackButton({ iconColor = COLORS.BLACK, onBackAction, ...rest }: Props) {
  const dispatch = useDispatch();
  const isInFrontNow = useIsInFrontNow();
  function leave() {
    // A slow phone gets to the second of two presses once the screen is leaving: it would close the next one too.
    if (!isInFrontNow()) return;
    if (onBackAction) onBackAction();
    else dispatch(goBackAction());
  }
  useEscape(leave);
  return (
    <RipplePressable
      aria-label={t('back')}
      android_ripple={{ borderless: true, radius: 24 }}
      hitSlop={{ top: 14, bottom: 14, left: 24, right: 24 }}
      onPress={() => leave()}
      style={styles.button}
      {...rest}
    >
      <IconArrowNavLeft color={iconColor} />
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // A browser knows no `hitSlop`: this widens the target without moving the arrow.
    paddingHorizontal: METRICS.SPACING_16,
    marginHorizontal: -METRICS.SPACING_16,
  },
});
