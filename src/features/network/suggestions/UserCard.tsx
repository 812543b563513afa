import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AvatarWithBadge } from '@/domain/members/components/AvatarWithBadge';
import { memberName } from '@/domain/members/model/memberName';
import type { CardMember } from '@/domain/network/model/RelationMember';
import { HideSuggestedReferralSelectors } from '@/domain/network/store/decisionSlices';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { IconCross, IconLogo } from '@/theme/icons/icons';
import { Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Button } from '@/ui/button/Button';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { t } from './texts';

export const CARD_TYPES = {
  SPONSOR: { text: 'sponsor', isSent: false },
  ASK_SPONSOR: { text: 'asksponsor', isSent: false },
  INVITATION_SENT: { text: 'invitationSent', isSent: true },
  SPONSORSHIP_SENT: { text: 'sponsorshipSent', isSent: true },
  PRO_PROFILE: { text: 'proProfile', isSent: false },
} as const;

export const USER_CARD_HEIGHT = 196;

interface Props {
  user: CardMember;
  type?: keyof typeof CARD_TYPES;
  isLoading?: boolean;
  onSponsorAction(): void;
  ignoreUserSuggestionAction(): void;
}

function Subtitle({ user: { relationship, nbCommonFriends: count = 0 }, type }: Pick<Props, 'user' | 'type'>) {
  const isPro = type === 'PRO_PROFILE';
  if (!isPro && !count) return null;
  return (
    <View style={styles.subtitle}>
      {isPro && <IconLogo size={16} color={COLORS.PAPER_1} />}
      <Text size="tiny" numberOfLines={upToLines(1)} style={styles.subtitleText}>
        {isPro ? relationship : `${count} ${t('commonfriends', { count })}`}
      </Text>
    </View>
  );
}

/** A suggested member, half a row wide. It keeps no state: the list recycles it. */
export function UserCard({ user, type = 'SPONSOR', isLoading, onSponsorAction, ignoreUserSuggestionAction }: Props) {
  const dispatch = useDispatch();
  const isHiding = useTypedSelector((state) => HideSuggestedReferralSelectors.isFetchingFor(state, user.vanity));
  const { text, isSent } = CARD_TYPES[type];
  const name = memberName(user) ?? '';

  return (
    <View testID={`suggestion_${user.vanity}`} style={styles.card}>
      <TrackedTouchableOpacity
        label={TOUCH.GO_TO_USER_PROFILE_ROW}
        aria-label={t('accessibility.profile', { name })}
        onPress={() => dispatch(navigateToUserProfileAction(user))}
        style={styles.avatar}
      >
        <AvatarWithBadge person={normalizePerson({ user })} size={56} gamificationStatus={user.memberStatus} />
      </TrackedTouchableOpacity>
      <View style={styles.lines}>
        <Text fontWeight={600} numberOfLines={upToLines(1)} style={styles.name}>
          {name}
        </Text>
        <Subtitle user={user} type={type} />
      </View>
      <Button
        size="medium"
        text={t(text)}
        label={TOUCH.SPONSOR_ICON}
        isDisabled={isSent || isLoading}
        onPress={() => onSponsorAction()}
        buttonStyle={styles.button}
        textStyle={styles.buttonText}
      />
      <TrackedTouchableOpacity
        label={TOUCH.CLOSE}
        aria-label={t('accessibility.hide', { name })}
        aria-busy={isHiding}
        disabled={isHiding}
        onPress={() => ignoreUserSuggestionAction()}
        style={styles.close}
      >
        {isHiding ? (
          <ActivityIndicator aria-hidden size="small" color={COLORS.BRAND} />
        ) : (
          <IconCross size={12} color={COLORS.GREY_3} />
        )}
      </TrackedTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: USER_CARD_HEIGHT,
    gap: METRICS.SPACING_12,
    padding: METRICS.SPACING_12,
    paddingTop: METRICS.SPACING_16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.PAPER_4,
  },
  avatar: { alignSelf: 'center', justifyContent: 'center', height: METRICS.GRID_60 },
  lines: { flexGrow: 1, gap: METRICS.SPACING_2, marginHorizontal: -METRICS.SPACING_8 },
  name: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: COLORS.BLACK },
  subtitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: METRICS.SPACING_4 },
  subtitleText: { flexShrink: 1, lineHeight: 16, color: COLORS.PAPER_1 },
  button: { paddingHorizontal: METRICS.SPACING_4 },
  buttonText: { fontSize: 14, lineHeight: 16 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: METRICS.GRID_40,
    height: METRICS.GRID_40,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
