import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { joinNames } from '@/core/member/joinNames';
import { MAX_FONT_SCALE, MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';

export const nameOf = (person?: { firstName?: string; lastName?: string } | null) =>
  joinNames(person?.firstName, person?.lastName);

/** The rentals service knows nobody's gender. */
export const avatarPerson = (person?: { pictureUrl?: string }) => ({
  gender: 'male' as const,
  pictureUrl: person?.pictureUrl,
});

interface Props {
  name: string;
  person?: { pictureUrl?: string };
  size?: number;
  /** In place of the person's avatar. */
  picture?: ReactNode;
  color?: string;
  /** At the right end. */
  children?: ReactNode;
}

/** A first name's. With large letters what stands at the right end may leave it less, and goes below it then. */
const NAME_WIDTH = 64 * Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE);

/** A face and a name in bold. */
export function PersonLine({ name, person, size = METRICS.GRID_48, picture, color = COLORS.BLACK, children }: Props) {
  return (
    <View style={styles.line}>
      {picture ?? <Avatar person={avatarPerson(person)} size={size} />}
      <Text
        fontWeight={700}
        numberOfLines={2}
        maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
        style={[styles.name, { color }]}
      >
        {name}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: METRICS.SPACING_12,
    rowGap: METRICS.SPACING_4,
  },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: NAME_WIDTH },
});
