/*
 * Draws the head of a profile as one panel of stacked layers. `hasPicture` settles most of its
 * look: the blurred backdrop with its shade, the ring around the portrait, the colour of the name
 * and the form of the picture button. While the member is missing, the same layout stands with a
 * spinner and a blank name, so that little moves when the data comes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isAndroid, isIos } from '@/core/flavour';
import { normalizePerson } from '@/core/member/normalizePerson';
import { memberName } from '@/domain/members/model/memberName';
import type { MembershipMember } from '@/domain/members/model/MembershipMember';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { ImageBackground } from '@/ui/image/ImageBackground';
import { BadgeTag } from '../BadgeTag';
import { UpdatePictureButton } from './UpdatePictureButton';

/**
 * Shared by the avatar and the spinner's disc, so that one can replace the other without moving
 * what lies below.
 */
const AVATAR_SIZE = 180;
/**
 * The suffixes are alpha bytes, so `COLORS.BLACK` has to be a six-digit hex colour. 00 is fully
 * transparent and cc is 204 of 255, or 80% opaque.
 */
const SHADE_COLORS = [`${COLORS.BLACK}00`, `${COLORS.BLACK}cc`] as const;
/**
 * The shade stays transparent down to the middle, then darkens to the bottom edge, behind the
 * white name.
 */
const LOWER_HALF = [0.5, 1] as const;

interface Props {
  member?: MembershipMember;
  isMyProfile: boolean;
  /**
   * Puts the spinner in place of the portrait only: the backdrop and the name stay.
   */
  isUpdatingProfilePic: boolean;
}

/** The member's portrait, badge and name, on their own picture blurred. */
export function ProfileCard({ member, isMyProfile, isUpdatingProfilePic }: Props) {
  // False for a default picture and also while there is no member, so neither case gets a backdrop
  // or white text.
  const hasPicture = !!member && !member.isDefaultPicture;

  // Later siblings are painted over earlier ones, so the backdrop and its shade must come first.
  // The dashed outline waits for the member, as a picture may still turn up. The heading role
  // waits too, so that a blank is not announced as a heading.
  return (
    <View style={styles.panel}>
      {hasPicture && (
        <>
          <ImageBackground source={{ uri: member.pictureUrl }} blurRadius={isIos() ? 65 : 25} style={styles.backdrop} />
          <LinearGradient colors={SHADE_COLORS} locations={LOWER_HALF} style={StyleSheet.absoluteFill} />
        </>
      )}
      {!hasPicture && isMyProfile && !!member && <View style={[StyleSheet.absoluteFill, styles.dashes]} />}
      {member && !isUpdatingProfilePic ? (
        <Avatar person={normalizePerson({ member })} size={AVATAR_SIZE} style={hasPicture && styles.ring} />
      ) : (
        <View testID="portrait_spinner" style={styles.disc}>
          <ActivityIndicator size={isAndroid() ? 48 : 'large'} color={COLORS.BLACK} />
        </View>
      )}
      {isMyProfile && (
        <View style={styles.overlapping}>
          <UpdatePictureButton hasNoPic={!hasPicture} />
        </View>
      )}
      <View style={styles.badge}>
        <BadgeTag badge={member?.gamificationStatus} gender={member?.gender} />
      </View>
      <Text
        role={member && 'heading'}
        size={32}
        fontFamily={FONTS.QUINCY_CF}
        fontWeight={700}
        style={[styles.name, { color: hasPicture ? COLORS.WHITE : COLORS.BLACK }]}
      >
        {member ? memberName(member) : ' '}
      </Text>
    </View>
  );
}

/**
 * The panel's `overflow` cuts off the backdrop, which reaches beyond it on all sides. The minimum
 * heights of the badge and the name keep their room while they are empty.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    overflow: 'hidden',
    padding: METRICS.SPACING_24,
    borderRadius: 16,
    backgroundColor: COLORS.PAPER_3,
  },
  // A blur may fade at its edges: they lie outside the panel.
  backdrop: { position: 'absolute', inset: -METRICS.SPACING_48 },
  dashes: { borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.PAPER_1, borderRadius: 16 },
  ring: { borderWidth: 1, borderColor: COLORS.WHITE },
  disc: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: `${COLORS.PAPER_3}80`,
  },
  overlapping: { marginTop: -METRICS.SPACING_20 },
  badge: { minHeight: 22, marginTop: METRICS.SPACING_16, marginBottom: METRICS.SPACING_8 },
  name: { maxWidth: '100%', minHeight: 40, lineHeight: 40, textAlign: 'center' },
});
