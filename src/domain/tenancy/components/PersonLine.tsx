import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';

export const nameOf = ({ firstName, lastName }: { firstName?: string; lastName?: string } = {}) =>
  [firstName, lastName].filter(Boolean).join(' ');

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

/** A face and a name in bold. */
export function PersonLine({ name, person, size = METRICS.GRID_48, picture, color = COLORS.BLACK, children }: Props) {
  return (
    <View style={styles.line}>
      {picture ?? <Avatar person={avatarPerson(person)} size={size} />}
      <Text fontWeight={700} numberOfLines={2} style={[styles.name, { color }]}>
        {name}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  name: { flex: 1 },
});
