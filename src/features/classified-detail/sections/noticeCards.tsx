import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useClassifiedDetailContext } from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { useStatusNotice } from '@/domain/classified-sections/components/notices/useStatusNotice';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { useProAnnouncementCardVisibilityFlag } from '@/domain/pros/hooks/useProAnnouncementCardVisibilityFlag';
import { navigateToProProfileLandingPageWebScreen } from '@/navigation/destinations/professionals';
import { METRICS } from '@/theme/tokens';
import { InfoCard, type InfoCardProps } from '@/ui/card/InfoCard';
import { Section } from '@/ui/screen/Section';
import { RichText } from '@/ui/text/RichText';

/** These cards stand between the pictures and the title, closer together than sections do. */
function TopCard(card: InfoCardProps) {
  return (
    <Section style={styles.top}>
      <InfoCard {...card} />
    </Section>
  );
}

/** One card at most: the status of the ad, or of the member's access to it. `timer`: the days of early access left. */
export function WarningCard({ timer }: { timer: number }) {
  const ad = useClassifiedContext();
  const { classified, isMyClassified } = ad;
  const { rentalSubscription } = useClassifiedDetailContext();
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  const status = useStatusNotice(ad, isMyClassified ? rentalSubscription : undefined);
  if (status) return <TopCard {...status} />;

  const lacksSponsors = classified?.rentalProposal?.notEnoughReferrersMessage;
  if (lacksSponsors) return <TopCard text={lacksSponsors} />;

  if (!classified?.isTenantPackActive || !isPriorityTenant || isMyClassified) return null;
  // A held record may outlive its early access, and the countdown then goes below zero.
  return <TopCard text={t('warningCard.tenantInfo', { count: Math.max(0, timer) })} />;
}

/** On a professional's ad, tells members without a profile that they can have one, until they close it. */
export function ProProfileInfoCard() {
  const dispatch = useDispatch();
  const { newClassified: ad } = useClassifiedContext();
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const [isDue, close] = useProAnnouncementCardVisibilityFlag();
  if (!isDue || isPendingMember || !ad?.isPro) return null;

  const learnMore = () => void dispatch(navigateToProProfileLandingPageWebScreen());
  return (
    <TopCard
      title={t('proProfile.title')}
      textComponent={
        <RichText options={{ actionsById: { proProfileLink: learnMore } }}>{t('proProfile.description')}</RichText>
      }
      linkText={t('proProfile.knowMore')}
      onPressLink={learnMore}
      onClose={close}
    />
  );
}

const styles = StyleSheet.create({ top: { marginTop: METRICS.SCALED.SPACING_24 } });
