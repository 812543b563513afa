import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { NB_MINIMUM_SPONSORS } from '@/core/member/NB_MINIMUM_SPONSORS';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { memberName } from '@/domain/members/model/memberName';
import { STATUS_TYPE } from '@/domain/members/store/ProfileEntry';
import { UserProfileSelectors } from '@/domain/members/store/UserProfileSlice';
import { PendingReferrerSelectors } from '@/domain/network/store/PendingReferrerSlice';
import { navigateToEditProfileAction } from '@/navigation/destinations/members';
import { navigateToSponsorCenter } from '@/navigation/destinations/sponsorship';
import { IconClockOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Avatar } from '@/ui/avatar/Avatar';
import defaultPicture from '@/ui/avatar/empty_user_image_man.webp';
import { RoundedUserImage } from '@/ui/avatar/RoundedUserImage';
import { INFO_TYPES, InfosCard } from '@/ui/card/InfosCard';
import { RetryButton } from '@/ui/list/RetryButton';
import { t } from './texts';

const AVATAR_SIZE = METRICS.SCALED.GRID_48;
const SLOTS = Array.from({ length: NB_MINIMUM_SPONSORS }, (_, index) => index + 1);

const errorSubtitle = (subtitle?: string) => (subtitle ? { subtitle, subtitleType: INFO_TYPES.ERROR } : undefined);
const warningSubtitle = (subtitle: string) => ({ subtitle, subtitleType: INFO_TYPES.WARNING });
const successSubtitle = (subtitle: string) => ({ subtitle, subtitleType: INFO_TYPES.SUCCESS });

const MemberRow = ({ user, badge }: { user: User; badge?: ReactNode }) => (
  <View style={styles.row}>
    <View>
      <Avatar person={normalizePerson({ user })} size={AVATAR_SIZE} />
      {badge}
    </View>
    <Text fontWeight={700} style={styles.name}>
      {memberName(user)}
    </Text>
  </View>
);

const EmptySlot = ({ slot }: { slot: number }) => (
  <View style={styles.row}>
    <RoundedUserImage source={defaultPicture} size={AVATAR_SIZE} />
    <Text style={[styles.name, styles.faint]}>{`${t('sponsors.placeholder')}${slot}`}</Text>
  </View>
);

export function ProfileCard() {
  const dispatch = useDispatch();
  const isComplete = useTypedSelector(CurrentUserSelectors.progress) === 1;
  const failure = useTypedSelector(CurrentUserSelectors.statusText);
  const isFetching = useTypedSelector(CurrentUserSelectors.isFetching);
  const progress = isComplete
    ? successSubtitle(t('profile.subtitle.success'))
    : warningSubtitle(t('profile.subtitle.error'));

  return (
    <InfosCard
      title={t('profile.title')}
      {...(errorSubtitle(failure) ?? progress)}
      isLoading={isFetching}
      action={{
        label: t('profile.action'),
        analyticsLabel: TOUCH.COMPLETE_PROFILE,
        fn: () => dispatch(navigateToEditProfileAction()),
      }}
    />
  );
}

export function SponsorsCard({ vanity, onRetry }: { vanity?: string; onRetry(): void }) {
  const dispatch = useDispatch();
  const list = useTypedSelector((state) => UserProfileSelectors.sponsors(state, vanity));
  // The member's own profile fills the same list, in longer pages.
  const sponsors = list?.statusType === STATUS_TYPE.SUCCESS ? list.items?.slice(0, NB_MINIMUM_SPONSORS) : undefined;
  // Unknown until the list has come: "not loaded" is no "none".
  const count = sponsors && NB_MINIMUM_SPONSORS - sponsors.length;

  function progress() {
    if (count === undefined) return undefined;
    return count
      ? warningSubtitle(t('sponsors.subtitle.error', { count }))
      : successSubtitle(t('sponsors.subtitle.success'));
  }
  const findSponsors = {
    label: t('sponsors.action'),
    analyticsLabel: TOUCH.FIND_SPONSORS,
    fn: () => dispatch(navigateToSponsorCenter()),
  };

  return (
    <InfosCard
      title={t('sponsors.title')}
      {...(errorSubtitle(list?.statusText) ?? progress())}
      isLoading={list?.isFetching || (!sponsors && !list?.statusText)}
      action={count === 0 ? undefined : findSponsors}
    >
      {!!list?.statusText && <RetryButton onPress={onRetry} />}
      {sponsors?.map((user) => (
        <MemberRow key={user.vanity} user={user} />
      ))}
      {sponsors
        ? SLOTS.slice(sponsors.length).map((slot) => <EmptySlot key={slot} slot={slot} />)
        : !list?.statusText && <View style={styles.awaited} />}
    </InfosCard>
  );
}

export function AwaitedSponsorsCard({ onRetry }: { onRetry(): void }) {
  const pendingReferrers = useTypedSelector(PendingReferrerSelectors.items);
  const status = useTypedSelector(PendingReferrerSelectors.statusType);
  const failure = useTypedSelector(PendingReferrerSelectors.statusText);
  const clockBadge = (
    <View style={styles.clock}>
      <IconClockOutline size={scale(12)} color={COLORS.BLACK} />
    </View>
  );

  return (
    <InfosCard title={t('pendingSponsors.title')} {...errorSubtitle(failure)} isLoading={status === 'PENDING'}>
      {!!failure && <RetryButton onPress={onRetry} />}
      {pendingReferrers.map((user) => (
        <MemberRow key={user.vanity} user={user} badge={clockBadge} />
      ))}
      {!pendingReferrers.length && !failure && (
        <View style={styles.nobody}>
          {status === 'RESOLVED' && <Text style={styles.empty}>{t('pendingSponsors.emptystate')}</Text>}
        </View>
      )}
    </InfosCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16, marginTop: METRICS.SPACING_12 },
  name: { flex: 1, color: COLORS.BLACK },
  faint: { color: COLORS.GREY_3 },
  clock: {
    position: 'absolute',
    right: -METRICS.SPACING_2,
    bottom: -METRICS.SPACING_2,
    padding: METRICS.SPACING_4,
    borderRadius: AVATAR_SIZE,
    backgroundColor: COLORS.WHITE,
  },
  // As high as the rows, so that the card keeps its size when they come.
  awaited: { height: NB_MINIMUM_SPONSORS * (AVATAR_SIZE + METRICS.SPACING_12) },
  // As high as a row, so that the card keeps its size when the answer comes.
  nobody: { justifyContent: 'center', minHeight: AVATAR_SIZE + METRICS.SPACING_12 },
  empty: { textAlign: 'center', color: COLORS.GREY_3 },
});
