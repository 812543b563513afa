import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import type { MemberRelation } from '@/domain/network/model/MemberRelation';
import { normalizeMemberRelation } from '@/domain/network/model/RelationMember';
import { IgnorePendingSponsorshipSlice, SponsorUserSlice } from '@/domain/network/store/decisionSlices';
import { NavigationActions } from '@/navigation/actions';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { IconWarningTriangle } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { SponsorshipLimitCard } from '../limit/SponsorshipLimitCard';
import { SponsorshipLimitCountSlice } from '../limit/SponsorshipLimitCountSlice';
import { useSponsorshipLimit } from '../limit/useSponsorshipLimit';
import { GuarantorNote } from '../requests/GuarantorNote';
import { MemberHeading } from '../requests/MemberHeading';
import { Motivation } from '../requests/Motivation';
import { SponsorshipForm } from './SponsorshipForm';
import { t } from './texts';

interface Props {
  memberRelation: MemberRelation;
  leave(wayOut: Action): void;
}

export function SponsorshipDecision({ memberRelation, leave }: Props) {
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
      <MemberHeading user={user} />
      {outward.status === 'REFUSED' && (
        <InfoCard
          icon={<IconWarningTriangle size={16} color={COLORS.PAPER_1} />}
          title={t('refusedWarningTitle', { name: user.firstName })}
          text={t('refusedWarningBody')}
        />
      )}
      {!!outward.motivation && <Motivation text={outward.motivation} />}
      <SponsorshipForm memberRelation={memberRelation} limitReached={limitReached} />
      <GuarantorNote title={t('infoTitle')} body={t('infoBody')} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: METRICS.SPACING_24 } });
