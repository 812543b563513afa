/*
 * Draws a member's badged avatar beside their name in the style of a title, with room for the
 * caller's own lines below the name. The user may be partial: the avatar, the badge and the name
 * are each worked out from the same object.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { AvatarWithBadge } from '@/domain/members/components/AvatarWithBadge';
import { memberName } from '@/domain/members/model/memberName';
import { Text, MAX_TITLE_FONT_SCALE } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';

/** The member whose name ends the screen's title. The children stand under that name. */
export function MemberHeading({ user, children }: { user: Partial<User>; children?: ReactNode }) {
  // The name's growth with the system font size is capped, as it shares the row with an 88-point
  // avatar.
  return (
    <View style={styles.row}>
      <AvatarWithBadge person={normalizePerson({ user })} size={88} gamificationStatus={user.memberStatus} />
      <View style={styles.column}>
        <Text
          size="h2"
          fontFamily={FONTS.QUINCY_CF}
          fontWeight={700}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          style={styles.name}
        >
          {memberName(user)}
        </Text>
        {children}
      </View>
    </View>
  );
}

/**
 * The bottom margin leaves room for that badge.
 */
const styles = StyleSheet.create({
  // The badge hangs below the avatar.
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16, marginBottom: METRICS.SPACING_8 },
  column: { flex: 1, gap: METRICS.SPACING_4 },
  name: { color: COLORS.BRAND },
});
