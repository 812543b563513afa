import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dialogs } from '@/platform/dialogs/dialogs';
import { IconArrowRight, IconArrowUp } from '@/theme/icons/icons';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { t } from './texts';

interface Props extends Pick<TextProps, 'children' | 'size' | 'style'> {
  numberOfLines: number;
  showMoreTouchableText?: string;
  /** Gives the link an arrow, and keeps one under the whole text that cuts it again. */
  canFoldAgain?: boolean;
  showLessTouchableText?: string;
  /** As the rest is revealed. */
  onPress?(kind: 'show_more'): void;
}

/** A text cut to some lines, with a link to the rest when there is any. */
export function ShowMoreText(props: Props) {
  const { numberOfLines, showMoreTouchableText, canFoldAgain, showLessTouchableText, onPress, ...text } = props;
  const [isRevealed, setIsRevealed] = useState(false);
  const [shownHeight, setShownHeight] = useState(Infinity);
  const [longerHeight, setLongerHeight] = useState(0);

  function toggle() {
    if (!isRevealed) onPress?.('show_more');
    setIsRevealed(!isRevealed);
  }

  if (isRevealed && !canFoldAgain) return <Text {...text} />;
  const Arrow = isRevealed ? IconArrowUp : IconArrowRight;
  return (
    <View style={styles.wrapper}>
      {/* The text is cut if one more line makes it taller: every system can tell that. */}
      <View {...dialogs.outOfReach} style={styles.gauge}>
        <Text
          {...text}
          numberOfLines={numberOfLines + 1}
          onLayout={({ nativeEvent }) => setLongerHeight(nativeEvent.layout.height)}
        />
      </View>
      <Text
        {...text}
        numberOfLines={isRevealed ? undefined : numberOfLines}
        onLayout={({ nativeEvent }) => isRevealed || setShownHeight(nativeEvent.layout.height)}
      />
      {longerHeight > shownHeight + 1 && (
        <TrackedTouchableOpacity hitSlop={METRICS.SPACING_12} onPress={toggle} style={styles.link}>
          <Text fontWeight={600} style={styles.linkText}>
            {isRevealed ? (showLessTouchableText ?? t('showLess')) : (showMoreTouchableText ?? t('showMore'))}
          </Text>
          {canFoldAgain && <Arrow size={16} color={COLORS.BRAND} />}
        </TrackedTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { alignSelf: 'stretch' },
  gauge: { position: 'absolute', top: 0, left: 0, right: 0, ...dialogs.unseen },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: METRICS.SPACING_4,
    marginTop: METRICS.SCALED.SPACING_8,
  },
  linkText: { color: COLORS.BRAND },
});
