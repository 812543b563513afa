import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconCheck, IconClockOutline, IconLogo, IconProfile } from '@/theme/icons/icons';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { DetailLine, DetailText, LINE_ICON_SIZE } from './DetailLine';
import { commonFriendsT, t } from './texts';
import { useIdentifiedUser, UserCardViewContext, type CardUser } from './UserCardViewContext';

/** Where the member stands with the viewer; failing that, their sponsors and then `more`. */
function SponsorshipSituation({ user, more, ...rest }: TextProps & { user: CardUser; more?: string | false }) {
  if (user.isMySponsee) {
    const icon = <IconCheck size={LINE_ICON_SIZE} color={COLORS.BRAND} />;
    return <DetailLine {...rest} icon={icon} text={t('alreadyReferred')} />;
  }
  if (!user.isMySponsor && !user.isPending && user.hasReceivedSponsorshipRequestFromMe) {
    return (
      <DetailLine {...rest} icon={<IconClockOutline size={LINE_ICON_SIZE} />} text={t('pendingSponsorshipRequest')} />
    );
  }
  const count = user.nbSponsors;
  if (!count) return <DetailLine {...rest} text={t('noSponsor')} more={more} />;
  return (
    <DetailLine
      {...rest}
      icon={<IconProfile size={LINE_ICON_SIZE} color={COLORS.PAPER_1} />}
      text={t('nbReferrers', { count })}
      more={more}
    />
  );
}

export function SponsorshipRow({ isSponseesDisplayed = true, ...rest }: TextProps & { isSponseesDisplayed?: boolean }) {
  const user = useIdentifiedUser();
  if (!user) return null;
  const count = user.nbSponsees;
  return (
    <SponsorshipSituation {...rest} user={user} more={isSponseesDisplayed && !!count && t('nbReferees', { count })} />
  );
}

export function SponsorsAndCity(props: TextProps) {
  const user = useIdentifiedUser();
  return user ? <SponsorshipSituation {...props} user={user} more={user.city} /> : null;
}

export function UserRelationShip() {
  const relationship = useIdentifiedUser()?.relationship;
  if (!relationship) return null;
  return (
    <DetailLine
      icon={<IconLogo size={LINE_ICON_SIZE} color={COLORS.PAPER_1} />}
      text={relationship}
      size="regular"
      numberOfLines={2}
    />
  );
}

export function CommonFriends() {
  const { user, isAnonymous, isCurrentUser } = use(UserCardViewContext);
  if (isAnonymous || isCurrentUser || !user?.nbCommonFriends) return null;
  return (
    <View style={styles.chip}>
      <Text size="small" fontWeight={600} style={styles.chipText}>
        {commonFriendsT('commonFriends', { count: user.nbCommonFriends })}
      </Text>
    </View>
  );
}

export function ReferredComponent() {
  return useIdentifiedUser()?.isMySponsor ? <DetailText>{t('referred')}</DetailText> : null;
}

const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    marginTop: METRICS.SPACING_2,
    paddingVertical: METRICS.SPACING_2,
    paddingHorizontal: METRICS.SPACING_8,
    borderRadius: 4,
    backgroundColor: COLORS.BRAND_LIGHTER,
  },
  chipText: { color: COLORS.SUCCESS },
});
