import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dialogs } from '@/platform/dialogs/dialogs';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ClickableText } from './ClickableText';
import { t } from './texts';

interface Props extends Pick<TextProps, 'children' | 'size' | 'style'> {
  numberOfLines: number;
  showMoreTouchableText?: string;
  onPress?(kind: 'show_more'): void;
}

/** A text cut to some lines, with a link to the rest when there is any. */
export function ShowMoreText({ numberOfLines, showMoreTouchableText, onPress, ...text }: Props) {
  const [isRevealed, setIsRevealed] = useState(false);
  const [shownHeight, setShownHeight] = useState(Infinity);
  const [longerHeight, setLongerHeight] = useState(0);

  function reveal() {
    onPress?.('show_more');
    setIsRevealed(true);
  }

  if (isRevealed) return <Text {...text} />;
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
        numberOfLines={numberOfLines}
        onLayout={({ nativeEvent }) => setShownHeight(nativeEvent.layout.height)}
      />
      {longerHeight > shownHeight + 1 && (
        <ClickableText role="button" fontWeight={600} onPress={reveal} style={styles.link}>
          {showMoreTouchableText ?? t('showMore')}
        </ClickableText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { alignSelf: 'stretch' },
  gauge: { position: 'absolute', top: 0, left: 0, right: 0, ...dialogs.unseen },
  link: { alignSelf: 'flex-start', marginTop: METRICS.SCALED.SPACING_8, color: COLORS.BRAND },
});
