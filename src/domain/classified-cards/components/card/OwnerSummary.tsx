/*
 * Puts a small avatar beside the owner's name. The avatar takes a normalized person as a prop,
 * while the name takes nothing here but its looks: it reads the user and the display options from
 * the context that wraps the row.
 */
import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { normalizePerson } from '@/core/member/normalizePerson';
import { FullName } from '@/domain/members/components/card/identityLines';
import { UserCardViewContext, type CardUser } from '@/domain/members/components/card/UserCardViewContext';
import { METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';

interface Props {
  user: CardUser;
  isNameTruncated?: boolean;
  isAnonymous?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The face and the name above an ad. A touch goes through to the card. */
export function OwnerSummary({ user, isNameTruncated, isAnonymous, style }: Props) {
  const person = useMemo(() => normalizePerson({ user }), [user]);
  // Kept while its three fields are unchanged. A new object at each draw would make every reader
  // of the context draw again.
  const card = useMemo(() => ({ user, isNameTruncated, isAnonymous }), [user, isNameTruncated, isAnonymous]);
  return (
    <UserCardViewContext value={card}>
      <View style={[styles.line, style]}>
        <Avatar person={person} size={METRICS.GRID_24} />
        <View style={styles.name}>
          <FullName size={12} fontWeight={400} numberOfLines={1} />
        </View>
      </View>
    </UserCardViewContext>
  );
}

/**
 * The least height is the avatar's size, and the name takes the rest of the width, so a long one
 * is cut to its line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    minHeight: METRICS.GRID_24,
    marginBottom: METRICS.SPACING_4,
    pointerEvents: 'none',
  },
  name: { flex: 1, alignItems: 'flex-start' },
});
