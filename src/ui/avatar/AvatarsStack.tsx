import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar, type AvatarPerson } from './Avatar';

// The width of a digit, in font sizes.
const DIGIT_WIDTH = 0.62;

interface Props {
  persons: readonly (AvatarPerson | null | undefined)[];
  /** Of each round cell, border included. */
  size?: number;
  /** Without it, or at 0, all are drawn. */
  displayLimit?: number;
  shouldHideLimitCounter?: boolean;
  /** The width of each cell's white ring. */
  border?: number;
  overlap?: number;
  /** The counter's font size, where it fits. */
  counterSize?: number;
  testID?: string;
}

/** Overlapping avatars, and a "+N" for those beyond the limit. */
export function AvatarsStack({
  persons,
  size = METRICS.GRID_24,
  displayLimit,
  shouldHideLimitCounter = false,
  border = 1,
  overlap = size * 0.2,
  counterSize = 12,
  testID = 'avatar_stack',
}: Props) {
  const shownPersons = displayLimit ? persons.slice(0, displayLimit) : persons;
  const hiddenCount = persons.length - shownPersons.length;
  const avatarSize = size - 2 * border;
  const cellStyle = [
    styles.cell,
    { width: size, height: size, marginLeft: -overlap, borderRadius: size, borderWidth: border },
  ];
  // Worked out here, since a browser has no `adjustsFontSizeToFit`.
  const fontSize = Math.min(
    counterSize,
    (avatarSize - 2 * METRICS.SPACING_2) / (`+${hiddenCount}`.length * DIGIT_WIDTH),
  );

  return (
    <View testID={testID} style={[styles.stack, { height: size, paddingLeft: overlap }]}>
      {shownPersons.map(
        (person, index) =>
          person && (
            <View key={index} style={cellStyle}>
              <Avatar person={person} size={avatarSize} />
            </View>
          ),
      )}
      {hiddenCount > 0 && !shouldHideLimitCounter && (
        <View style={[cellStyle, styles.counter]}>
          <Text size={fontSize} numberOfLines={1} allowFontScaling={false} style={styles.count}>
            +{hiddenCount}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flexDirection: 'row' },
  cell: { borderColor: COLORS.WHITE },
  counter: { justifyContent: 'center', backgroundColor: COLORS.BLACK },
  count: { color: COLORS.WHITE, textAlign: 'center' },
});
