/*
 * Fills the shared `Header` with a step title above a row of dots, and with optional back and
 * close buttons at the sides. A press first checks that the screen is still in front, then runs
 * the caller's callback. The step arrives as a total and a remainder, which become the zero-based
 * index that `Paginator` takes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconArrowNavLeft, IconCross } from '@/theme/icons/icons';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TOUCH, type TouchLabel } from '@/tracking/TOUCH';
import { useIsInFrontNow } from '../focus/useIsInFront';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { DotStyle } from './Dot';
import { Header, SLOT_WIDTH, TITLE_FONT } from './Header';
import { Paginator } from './Paginator';
import { t } from './texts';

const BUTTON_SLOT_WIDTH = 68;

interface Props {
  title?: string;
  /**
   * The current index is `totalStep - remainingStep - 1`: 3 steps with 2 remaining give 0, the
   * first dot. Without `remainingStep` it is -1, so no dot is current; without a total no dots are
   * drawn.
   */
  totalStep?: number;
  /** How many steps follow this one. */
  remainingStep?: number;
  isBackDisplayed?: boolean;
  isCloseDisplayed?: boolean;
  onBack?(): void;
  onClose?(): void;
  /** Of the title and the icons. */
  color?: string;
  /**
   * The dots don't follow this but `color`: white dots go with `COLORS.WHITE`, green ones with any
   * other colour, even another way of writing white.
   */
  backgroundColor?: string;
}

/**
 * An icon has no words, so `name` is what a screen reader says. The press event is dropped on the
 * way to `onPress`.
 */
const renderButton = (label: TouchLabel, name: string, icon: ReactNode, onPress: () => unknown) => (
  <TrackedTouchableOpacity label={label} aria-label={name} hitSlop={14} onPress={() => onPress()} style={styles.button}>
    {icon}
  </TrackedTouchableOpacity>
);

/** The tall header of a flow: the step's title over a row of dots. */
export function HeaderStep({
  title,
  totalStep = 0,
  remainingStep = totalStep,
  isBackDisplayed = true,
  isCloseDisplayed = true,
  onBack,
  onClose,
  color = COLORS.WHITE,
  backgroundColor = COLORS.BRAND,
}: Props) {
  // As for the back button: the second of two presses would close the next screen too.
  const isInFrontNow = useIsInFrontNow();
  // Asks at the moment of the press, not at render, since two presses can be handled before the
  // screen is drawn again. Without `onBack` the press does nothing further.
  const goBack = () => isInFrontNow() && onBack?.();
  const close = () => isInFrontNow() && onClose?.();
  return (
    <Header
      height={scale(86)}
      style={{ backgroundColor }}
      leftWidth={BUTTON_SLOT_WIDTH}
      leftStyle={styles.slot}
      left={isBackDisplayed && renderButton(TOUCH.BACK, t('back'), <IconArrowNavLeft color={color} />, goBack)}
      rightWidth={BUTTON_SLOT_WIDTH}
      rightStyle={styles.slot}
      right={isCloseDisplayed && renderButton(TOUCH.CLOSE, t('close'), <IconCross size={20} color={color} />, close)}
      center={
        <View style={styles.center}>
          <Text
            role="heading"
            {...TITLE_FONT}
            maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
            style={[styles.title, { color }]}
          >
            {title}
          </Text>
          <Paginator
            totalStep={totalStep}
            currentStep={totalStep - remainingStep - 1}
            dotStyleMode={color === COLORS.WHITE ? DotStyle.WHITE : DotStyle.GREEN}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  center: {
    flex: 1,
    justifyContent: 'space-between',
    paddingVertical: METRICS.SPACING_16,
    paddingHorizontal: SLOT_WIDTH,
  },
  title: { marginBottom: METRICS.SPACING_4, lineHeight: 24, textAlign: 'center' },
  slot: { justifyContent: 'flex-start', paddingTop: METRICS.SCALED.SPACING_16 },
  button: { width: METRICS.SPACING_24, height: METRICS.SPACING_24, alignItems: 'center', justifyContent: 'center' },
});
