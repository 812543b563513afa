import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dialogs } from '@/platform/dialogs/dialogs';
import { Text, type TextProps } from '@/theme/Text';

interface Props extends Pick<TextProps, 'children' | 'size' | 'style'> {
  numberOfLines: number;
  isRevealed?: boolean;
  /** Whether the text has more lines than that: told at first, and whenever it changes. */
  onIsLong(isLong: boolean): void;
}

/** A text cut to some lines. The way to the rest is the caller's; `ShowMoreText` has the usual one. */
export function FoldedText({ numberOfLines, isRevealed = false, onIsLong, ...textProps }: Props) {
  const [shownHeight, setShownHeight] = useState(Infinity);
  const [oneMoreLineHeight, setOneMoreLineHeight] = useState(0);
  const isLong = oneMoreLineHeight > shownHeight + 1;
  useEffect(() => onIsLong(isLong), [isLong, onIsLong]);

  return (
    <View>
      {/* The text is cut if one more line makes it taller: every system can tell that. */}
      <View {...dialogs.unreachableProps} style={styles.gauge}>
        <Text
          {...textProps}
          numberOfLines={numberOfLines + 1}
          onLayout={({ nativeEvent }) => setOneMoreLineHeight(nativeEvent.layout.height)}
        />
      </View>
      <Text
        {...textProps}
        numberOfLines={isRevealed ? undefined : numberOfLines}
        onLayout={({ nativeEvent }) => isRevealed || setShownHeight(nativeEvent.layout.height)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { position: 'absolute', top: 0, left: 0, right: 0, ...dialogs.hiddenStyle },
});
