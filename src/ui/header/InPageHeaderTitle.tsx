/*
 * Draws the page's large title from the header's context and slides it up as the progress grows.
 * The text hands its ref and its layout event to that context, which measures it; the measured
 * height then sets how far the row slides.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { MAX_TIGHT_FONT_SCALE, MAX_TITLE_FONT_SCALE, Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { Tag } from '../tag/Tag';
import { TAG_THEMES } from '../tag/TAG_THEMES';
import { useAnimatedTextHeaderContext } from './AnimatedTextHeaderContext';

/** It takes the width of a small phone. */
const LONG_WORD = /[\p{L}]{12}/u;

/** The large title of an animated header's page. */
export function InPageHeaderTitle({ style, ...rest }: TextProps) {
  // The `{}` lets this render outside an animated header: `title` is then undefined and nothing is
  // drawn.
  const { title, displayTagTheme, setPageTitleRef, measureTitle, animationProgress, pageTitleHeight } =
    useAnimatedTextHeaderContext() ?? {};
  // At a progress of 0.5 a title 40 high moves up by 20.
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -(animationProgress?.value ?? 0) * (pageTitleHeight?.value ?? 0) }],
  }));
  // Has to stay below `useAnimatedStyle`, as hooks must run in the same order with or without a
  // title.
  if (!title) return null;

  // A caller's `onLayout` in `rest` would replace `measureTitle`; `ref` comes after the spread and
  // stays.
  return (
    <Animated.View style={[styles.row, slideStyle]}>
      <Text
        role="heading"
        size={32}
        fontWeight={600}
        maxFontSizeMultiplier={LONG_WORD.test(title) ? MAX_TIGHT_FONT_SCALE : MAX_TITLE_FONT_SCALE}
        onLayout={measureTitle}
        {...rest}
        ref={setPageTitleRef}
        style={[styles.title, style]}
      >
        {title}
      </Text>
      {displayTagTheme && <Tag tagTheme={TAG_THEMES[displayTagTheme]} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { ...PAGE_COLUMN, flexDirection: 'row', alignItems: 'center', paddingHorizontal: METRICS.SPACING_24 },
  // Without `minWidth` a browser lets one long word push every line out of the page.
  title: { flexShrink: 1, minWidth: 0, marginRight: METRICS.SPACING_12, color: COLORS.BLACK },
});
