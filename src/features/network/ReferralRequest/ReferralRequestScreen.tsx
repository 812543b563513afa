import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ReferralRequestStatsSelectors } from '@/domain/network/store/ReferralRequestStatsSlice';
import { SentMotivatedRequestsSelectors } from '@/domain/network/store/SentMotivatedRequestsSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { share } from '@/platform/sharing/share';
import { IconClockOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { HorizontalSplitter } from '@/ui/layout/HorizontalSplitter';
import { Screen } from '@/ui/screen/Screen';
import { sponsorshipRequest } from '../ContactMember/sponsorshipRequest';
import { FailedPart } from '../requests/FailedPart';
import { GuarantorNote } from '../requests/GuarantorNote';
import { MemberHeading } from '../requests/MemberHeading';
import { NoSponsorshipRequestLeft } from '../SearchMember/NoSponsorshipRequestLeft';
import { EmailNotVerified } from './EmailNotVerified';
import { MotivationForm } from './MotivationForm';
import { t } from './texts';
import { useReferralRequest } from './useReferralRequest';

const AlreadyAsked = () => (
  <View style={styles.status}>
    <IconClockOutline size={16} color={COLORS.PAPER_1} />
    <Text size="small" style={styles.statusText}>
      {t('pendingSponsorshipRequest')}
    </Text>
  </View>
);

function AskByOwnMeans({ user }: { user: Partial<User> }) {
  const me = useTypedSelector(CurrentUserSelectors.currentUser);

  function askVia() {
    const { subject, message } = sponsorshipRequest(user, me);
    // An e-mail takes its subject from the title on Android, and from the options on an iPhone.
    share
      .asText({ title: subject, message }, { subject, tintColor: COLORS.BRAND })
      .catch((error) => logger.debug('The sponsorship was not asked for', error));
  }

  return (
    <View>
      <Text role="heading" fontWeight={600} style={styles.title}>
        {t('askViaTitle', { name: user.firstName })}
      </Text>
      <Text size="small" style={styles.body}>
        {t('askViaBody', { gender: user.gender ?? 'other' })}
      </Text>
      <FullWidthButton type="secondary" text={t('askViaButton')} onPress={askVia} />
    </View>
  );
}

/** Where a newcomer writes to a member why they ask for a sponsorship. */
export default function ReferralRequestScreen() {
  const user = useNavigationParam('REFERRAL_REQUEST_SCREEN', 'user') ?? {};
  const isEmailVerified = useTypedSelector(CurrentUserSelectors.isEmailVerified);
  const hasNoneLeft = useTypedSelector(ReferralRequestStatsSelectors.stats)?.nbRemainingMotivatedRequests === 0;
  const { send, recipient, lookUp, lookUpFailure } = useReferralRequest(user);

  // The row that led here may be older than the request. Read once, so that the form stays while the screen leaves.
  const [sentRequests] = useState(useTypedSelector(SentMotivatedRequestsSelectors.items));
  const isAlreadyAsked =
    user.hasReceivedSponsorshipRequestFromMe ||
    sentRequests?.some(({ relatedMember }) => relatedMember.vanity === user.vanity);

  return (
    <Screen title={t('title')}>
      <View style={styles.column}>
        <MemberHeading user={user}>{isAlreadyAsked && <AlreadyAsked />}</MemberHeading>
        {!isEmailVerified && <EmailNotVerified />}
        {!isAlreadyAsked && hasNoneLeft && <NoSponsorshipRequestLeft />}
        {!isAlreadyAsked && !hasNoneLeft && (
          <>
            <MotivationForm isLocked={!isEmailVerified} recipient={recipient} onSend={send} />
            {!!lookUpFailure && <FailedPart text={lookUpFailure} onRetry={lookUp} />}
            <HorizontalSplitter label={t('or')} style={styles.splitter} />
          </>
        )}
        {!isAlreadyAsked && <AskByOwnMeans user={user} />}
        <GuarantorNote title={t('infoTitle')} body={t('infoBody')} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { gap: METRICS.SPACING_24 },
  status: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  statusText: { flex: 1, color: COLORS.PAPER_1 },
  splitter: { marginVertical: 0 },
  title: { lineHeight: 24, color: COLORS.BLACK },
  body: { marginTop: METRICS.SPACING_4, marginBottom: METRICS.SPACING_16, lineHeight: 20, color: COLORS.PAPER_1 },
});
