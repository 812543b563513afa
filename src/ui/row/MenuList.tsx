import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AnimatedListItem } from '../list/AnimatedListItem';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { ListItemWithRightAndLeftIcons, type ListItemProps } from './ListItemWithRightAndLeftIcons';

// A long menu is whole in half a second.
const STEP_MS = 50;

interface MenuItem extends Pick<ListItemProps, 'label' | 'onPress' | 'icon' | 'iconRight' | 'subtitle'> {
  /** Unique in its menu. */
  title: string;
  /** Right behind the title: a tag, a dot. */
  after?: ReactNode;
  color?: string;
}

/** Written as `condition && { title, … }`, a row whose condition fails is left out. */
export type MenuRow = MenuItem | 'line' | false | null | undefined;

interface Props {
  rows: readonly MenuRow[];
  header?: ReactNode;
  footer?: ReactNode;
}

function MenuEntry({ after, color = COLORS.BLACK, ...itemProps }: MenuItem) {
  return (
    <ListItemWithRightAndLeftIcons
      {...itemProps}
      style={styles.entry}
      renderTitle={() => (
        <View style={styles.titleLine}>
          <Text style={[styles.title, { color }]}>{itemProps.title}</Text>
          {!!after && <View>{after}</View>}
        </View>
      )}
    />
  );
}

/** The body of a `<Screen scrolls={false}>` that is a menu. */
export function MenuList({ rows, header, footer }: Props) {
  // When a whole group is left out, its line goes with it.
  const shownRows = rows
    .filter((row) => !!row)
    .filter((row, index, all) => row !== 'line' || all[index - 1] !== 'line');

  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      {header}
      {shownRows.map((row, index) =>
        row === 'line' ? (
          <View key={index} role="separator" style={styles.line} />
        ) : (
          <AnimatedListItem key={row.title} index={index} delay={STEP_MS}>
            <MenuEntry {...row} />
          </AnimatedListItem>
        ),
      )}
      {footer}
    </ScreenScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, paddingVertical: METRICS.SPACING_8 },
  line: {
    height: 1,
    marginVertical: METRICS.SPACING_8,
    marginHorizontal: METRICS.SPACING_24,
    backgroundColor: COLORS.GREY_1,
  },
  // Titles of two lines would run into each other.
  entry: { paddingVertical: METRICS.SPACING_16 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  title: { flexShrink: 1, lineHeight: 24 },
});
