import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

interface Props {
  /** The day. */
  text?: string;
  tagText?: string;
}

export function ConversationMessageItemSeparator({ text, tagText }: Props) {
  return (
    <View style={styles.row}>
      {!!text && (
        <>
          <View style={styles.line} />
          <Text size="tiny" style={styles.day}>
            {text}
          </Text>
        </>
      )}
      <View style={styles.end}>
        <View style={styles.line} />
        {!!tagText && (
          <View style={styles.tag}>
            <Text size={12} fontWeight={700} numberOfLines={1} style={styles.tagText}>
              {tagText}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: METRICS.GRID_20,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
  },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1, backgroundColor: COLORS.GREY_1 },
  day: { paddingHorizontal: METRICS.SPACING_12, color: COLORS.GREY_3 },
  tag: { paddingHorizontal: METRICS.SPACING_8, borderRadius: METRICS.GRID_20 / 2, backgroundColor: COLORS.GREY_2 },
  tagText: { lineHeight: METRICS.GRID_20, color: COLORS.BLACK },
});
