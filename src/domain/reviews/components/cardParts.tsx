import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MessagingDate } from '@/i18n/dates/MessagingDate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Separator } from '@/ui/layout/Separator';
import { FoldedText } from '@/ui/text/FoldedText';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

const FOLDED_LINES = 3;

/** The words of a review or of a reply. Their "Show more" stands apart from them, in a footer. */
export function useFoldedWords(words: string, isFoldable = true) {
  const [isLong, setIsLong] = useState(false);
  // Not a flag: a list hands the same card another review as it scrolls.
  const [unfolded, setUnfolded] = useState<string>();
  const folds = isFoldable && !!words && unfolded !== words;

  const text = folds ? (
    <FoldedText numberOfLines={FOLDED_LINES} onIsLong={setIsLong} style={styles.words}>
      {words}
    </FoldedText>
  ) : (
    !!words && <Text style={styles.words}>{words}</Text>
  );
  return { text, isFolded: folds && isLong, unfold: () => setUnfolded(words) };
}

export function ReviewDate({ date, hasDot }: { date: string; hasDot: boolean }) {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  return (
    <Text size="small" style={styles.date}>
      {`${hasDot ? ' • ' : ''}${MessagingDate.formatConversationDate(date, locale)}`}
    </Text>
  );
}

export function FooterAction({ text, onPress }: { text: string; onPress?(): void }) {
  return (
    <TrackedTouchableOpacity hitSlop={METRICS.SPACING_12} onPress={() => onPress?.()}>
      <Text fontWeight={600} style={styles.action}>
        {text}
      </Text>
    </TrackedTouchableOpacity>
  );
}

export const FooterLine = () => <Separator style={styles.line} />;

const styles = StyleSheet.create({
  words: { lineHeight: 24, color: COLORS.BLACK },
  date: { flexShrink: 0, lineHeight: 20, color: COLORS.NEUTRAL_400 },
  action: { lineHeight: 24, color: COLORS.BRAND },
  line: { flex: 1, alignSelf: 'center', marginVertical: 0, marginHorizontal: 0 },
});
