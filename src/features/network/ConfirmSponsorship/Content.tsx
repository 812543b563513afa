import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { normalizePerson } from '@/core/member/normalizePerson';
import { AvatarWithBadge } from '@/domain/members/components/AvatarWithBadge';
import type { MemberRelation } from '@/domain/network/model/MemberRelation';
import { normalizeMemberRelation } from '@/domain/network/model/RelationMember';
import { IgnorePendingSponsorshipSlice } from '@/domain/network/store/decisionSlices';
import { SponsorUserSlice } from '@/domain/network/store/SponsorUserSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { IconWarningTriangleOutline } from '@/theme/icons/icons';
import { HighFiveDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { SponsorshipLimitCard } from '../limit/SponsorshipLimitCard';
import { SponsorshipLimitCountSlice } from '../limit/SponsorshipLimitCountSlice';
import { useSponsorshipLimit } from '../limit/useSponsorshipLimit';
import { Motivation } from '../requests/Motivation';
import { SponsorshipForm } from './SponsorshipForm';
import { t } from './texts';

interface Props {
  memberRelation: MemberRelation;
  leave(wayOut: Action): void;
}

export function Content({ memberRelation, leave }: Props) {
  const dispatch = useDispatch();
  const { outward } = memberRelation;
  const user = normalizeMemberRelation(memberRelation);
  const { isEnabled, card } = useSponsorshipLimit();
  const limitApplies = isEnabled && user.isPending;
  const limitReached = limitApplies && (card.count ?? 0) >= (card.limit ?? Infinity);

  useEffect(() => {
    if (limitApplies) dispatch(SponsorshipLimitCountSlice.actions.request());
  }, [dispatch, limitApplies]);

  // An answer about someone else may still be on its way from the screen before.
  useActionObserver(SponsorUserSlice.actions.sponsorUserSuccess, ({ payload }) => {
    if (payload.vanity !== user.vanity) return;
    leave(navigateToUserProfileAction(user, { isJustSponsored: true, replaceRoute: true }));
  });
  useActionObserver(IgnorePendingSponsorshipSlice.actions.successIgnorePendingSponsorship, ({ payload }) => {
    if (payload.vanity === user.vanity) leave(NavigationActions.back());
  });

  return (
    <View style={styles.column}>
      {limitApplies && <SponsorshipLimitCard {...card} />}
      <View style={styles.row}>
        <AvatarWithBadge person={normalizePerson({ user })} size={88} gamificationStatus={user.memberStatus} />
        <Text size="h2" fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.name}>
          {user.fullName}
        </Text>
      </View>
      {outward.status === 'REFUSED' && (
        <InfoCard
          icon={<IconWarningTriangleOutline size={16} color={COLORS.WARNING_DARKER} />}
          title={t('refusedWarningTitle', { name: user.firstName })}
          text={t('refusedWarningBody')}
        />
      )}
      {!!outward.motivation && <Motivation text={outward.motivation} />}
      <SponsorshipForm memberRelation={memberRelation} limitReached={limitReached} />
      <View style={styles.row}>
        <HighFiveDrawing size={80} />
        <View style={styles.info}>
          <Text size="small" fontWeight={600} style={styles.infoText}>
            {t('infoTitle')}
          </Text>
          <Text size="small" style={styles.infoText}>
            {t('infoBody')}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: METRICS.SPACING_24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  name: { flex: 1, color: COLORS.BRAND },
  info: { flex: 1, gap: METRICS.SPACING_4 },
  infoText: { lineHeight: 20, color: COLORS.BLACK },
});
