import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type DerivedValue } from 'react-native-reanimated';
import { getFontWeight } from '@/theme/getFontWeight';
import { COLORS, DEFAULT_FONT, METRICS } from '@/theme/tokens';
import { Tag } from '../tag/Tag';
import { TAG_THEMES } from '../tag/TAG_THEMES';
import type { AnimatedTextHeaderContextValue } from './AnimatedTextHeaderContext';
import { TITLE_FONT } from './Header';
import { HeaderBase, type HeaderBaseProps } from './HeaderBase';
import { shadowOpacity } from './titleProgress';

const HIDDEN_OFFSET = 100;
const SHADOW_HEIGHT = 15;

type Color = string | Pick<DerivedValue<string>, 'value'>;

export interface BarProps extends Omit<HeaderBaseProps, 'style'> {
  /** The bar's background. */
  primaryColor?: Color;
  /** The colour of the title in the bar. */
  accentColor?: Color;
}

interface Props extends BarProps {
  header: Pick<AnimatedTextHeaderContextValue, 'title' | 'displayTagTheme' | 'animationProgress'>;
  progress: DerivedValue<number>;
  barHeight: number;
}

function readColor(color: Color) {
  'worklet';
  return typeof color === 'string' ? color : color.value;
}

/** The bar of an animated header, with its small title and its shadow. */
export function AnimatedTextHeaderBar({
  header: { title, displayTagTheme, animationProgress },
  progress,
  barHeight,
  primaryColor = COLORS.WHITE,
  accentColor = COLORS.BLACK,
  ...rest
}: Props) {
  const backgroundStyle = useAnimatedStyle(() => ({ backgroundColor: readColor(primaryColor) }));
  const titleColorStyle = useAnimatedStyle(() => ({ color: readColor(accentColor) }));
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: HIDDEN_OFFSET * (1 - animationProgress.value) }],
  }));
  const shadowStyle = useAnimatedStyle(() => ({ opacity: shadowOpacity(progress.value) }));

  // A screen reader has the large title.
  const smallTitle = (
    <Animated.View
      aria-hidden
      testID="bar-title"
      style={[styles.titleRow, !!rest.leftComponent && styles.besideButton, slideStyle]}
    >
      <Animated.Text
        numberOfLines={1}
        maxFontSizeMultiplier={TITLE_FONT.maxFontSizeMultiplier}
        style={[styles.title, titleColorStyle]}
      >
        {title}
      </Animated.Text>
      {displayTagTheme && <Tag tagTheme={TAG_THEMES[displayTagTheme]} />}
    </Animated.View>
  );

  return (
    <>
      <HeaderBase centerComponent={smallTitle} {...rest} style={[styles.bar, backgroundStyle]} />
      <Animated.View testID="bar-shadow" style={[styles.shadow, { top: barHeight }, shadowStyle]}>
        <LinearGradient colors={[COLORS.GREY_3, `${COLORS.GREY_3}00`]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden', paddingHorizontal: METRICS.SPACING_24 },
  titleRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    paddingRight: METRICS.SPACING_24,
  },
  besideButton: { paddingLeft: METRICS.SPACING_24 },
  // Font and padding as `Text` gives them to all others.
  title: { flexShrink: 1, fontSize: 18, fontFamily: getFontWeight(600, DEFAULT_FONT), includeFontPadding: false },
  shadow: { position: 'absolute', width: '100%', height: SHADOW_HEIGHT, pointerEvents: 'none' },
});
