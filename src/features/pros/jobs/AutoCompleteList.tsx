import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';
import { COLORS, METRICS } from '@/theme/tokens';
import { ListLoader } from '@/ui/list/ListLoader';
import { highlight } from '@/ui/text/highlight';
import { RichText } from '@/ui/text/RichText';
import { RipplePressable } from '@/ui/touch/RipplePressable';

interface Props {
  data: readonly ProJob[];
  isLoading?: boolean;
  emptyContent?: ReactNode;
  /** What is set off in each label. */
  currentQuery: string;
  onPress(job: ProJob): void;
}

/** Ten rows at most, so they scroll with the page: in a `ScreenScrollView` they take presses over an open keyboard. */
export function AutoCompleteList({ data, isLoading, emptyContent, currentQuery, onPress }: Props) {
  if (isLoading) return <ListLoader />;
  if (!data.length && emptyContent) return emptyContent;

  return (
    <View style={styles.list}>
      {data.map(({ id, label }) => (
        <RipplePressable key={id} haptic="impactLight" onPress={() => onPress({ label, id })} style={styles.row}>
          <RichText style={styles.label}>{highlight(label, currentQuery)}</RichText>
        </RipplePressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.WHITE },
  row: { paddingVertical: METRICS.SPACING_12, borderBottomWidth: 1, borderBottomColor: COLORS.GREY_1 },
  label: { lineHeight: 24, color: COLORS.BLACK },
});
