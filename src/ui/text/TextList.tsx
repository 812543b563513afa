import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

interface Props {
  /** Each text is a sentence or a key of the global catalogues; no two are alike. */
  sentencesList: readonly { text: string; boldText?: string }[];
  isOrdered?: boolean;
  /** Sets off each item's `boldText`. */
  isParsed?: boolean;
  /** In place of the bullet. */
  listIcon?: ReactNode;
  /** For items that aren't parsed. */
  textStyle?: StyleProp<TextStyle>;
}

// Handed a sentence, the look-up would take what stands before a colon for a namespace, and drop it.
const translateIfKey = (text: string): string => (i18n.exists(text) ? i18n.t(text) : text);

function emphasize(text: string, bold: string) {
  return text.split(bold).flatMap((piece, index) => [
    index > 0 && (
      <Text key={index} fontWeight={600}>
        {bold}
      </Text>
    ),
    piece,
  ]);
}

/** Numbered or bulleted sentences. */
export function TextList({ sentencesList, isOrdered = false, isParsed = false, listIcon, textStyle }: Props) {
  function renderMarker(index: number) {
    if (isOrdered) return <Text style={[styles.line, styles.number]}>{`${index + 1}. `}</Text>;
    return <View style={styles.bullet}>{listIcon ?? <Text style={styles.line}>•</Text>}</View>;
  }

  return (
    <View role="list" style={styles.list}>
      {sentencesList.map(({ text, boldText }, index) => (
        <View key={text} role="listitem" style={styles.item}>
          {renderMarker(index)}
          <Text style={[styles.line, styles.text, !isParsed && textStyle]}>
            {isParsed && boldText ? emphasize(translateIfKey(text), translateIfKey(boldText)) : translateIfKey(text)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: METRICS.SPACING_8 },
  item: { flexDirection: 'row', alignItems: 'flex-start' },
  line: { lineHeight: 24, color: COLORS.BLACK },
  number: { minWidth: METRICS.GRID_24 },
  bullet: { minHeight: METRICS.GRID_24, justifyContent: 'center', marginRight: METRICS.SPACING_12 },
  text: { flexShrink: 1 },
});
