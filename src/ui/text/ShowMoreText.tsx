import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconArrowRight, IconArrowUp } from '@/theme/icons/icons';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { FoldedText } from './FoldedText';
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
  const { numberOfLines, showMoreTouchableText, canFoldAgain, showLessTouchableText, onPress, ...textProps } = props;
  const [isRevealed, setIsRevealed] = useState(false);
  const [isLong, setIsLong] = useState(false);

  function toggle() {
    if (!isRevealed) onPress?.('show_more');
    setIsRevealed(!isRevealed);
  }

  if (isRevealed && !canFoldAgain) return <Text {...textProps} />;
  const Arrow = isRevealed ? IconArrowUp : IconArrowRight;
  return (
    <View style={styles.wrapper}>
      <FoldedText {...textProps} numberOfLines={numberOfLines} isRevealed={isRevealed} onIsLong={setIsLong} />
      {isLong && (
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
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: METRICS.SPACING_4,
    marginTop: METRICS.SCALED.SPACING_8,
  },
  linkText: { color: COLORS.BRAND },
});
