import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { FoldedText } from '@/ui/text/FoldedText';

const FOLDED_LINES = 3;

/** The words of a review or of a reply. Their "Show more" stands apart from them, in a footer. */
export function useFoldedWords(words: string, isFoldable = true) {
  const [isLong, setIsLong] = useState(false);
  // Not a flag: a list hands the same card another review as it scrolls.
  const [unfoldedWords, setUnfoldedWords] = useState<string>();
  const isCut = isFoldable && !!words && unfoldedWords !== words;

  const text = isCut ? (
    <FoldedText numberOfLines={FOLDED_LINES} onIsLong={setIsLong} style={styles.words}>
      {words}
    </FoldedText>
  ) : (
    !!words && <Text style={styles.words}>{words}</Text>
  );
  return { text, isFolded: isCut && isLong, unfold: () => setUnfoldedWords(words) };
}

const styles = StyleSheet.create({ words: { lineHeight: 24, color: COLORS.BLACK } });
