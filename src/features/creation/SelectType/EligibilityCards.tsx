/*
 * Turns the findings of `useEligibility` into cards below the choices, or renders nothing when
 * none of them applies. The screen passes `onLayout` to scroll to the cards.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { RealEstatePackInformation, RealEstateVacationInfoCard, TenantPackInfoCard } from './offerCards';
import { NoSubscriptionMessage, ProProfileJobMandatory, ProProfileMandatoryCard } from './proProfileCards';
import type { Eligibility } from './useEligibility';

type Props = Eligibility & Pick<ViewProps, 'onLayout'> & { hasCategory: boolean };

/** Under the choices: what they require, or what they offer. */
export function EligibilityCards(props: Props) {
  const { needsProProfileCard, needsProProfileForJob, needsSubscriptionNotice, needsTenantPack } = props;
  const { isVacationRentalOffer, isGuestRoomOffer } = props;
  const concernsPro = needsProProfileCard || needsProProfileForJob || needsSubscriptionNotice;
  // Returning null, rather than an empty `View`, avoids stray padding and a layout event that
  // would make the screen scroll.
  if (!concernsPro && !isVacationRentalOffer && !needsTenantPack && !isGuestRoomOffer) return null;

  // The general profile card gives way when a job needs the profile, so the member isn't asked
  // twice: a job with both `JOBS` and `OFFERS` on shows only the mandatory one.
  return (
    <View onLayout={props.onLayout} style={styles.cards}>
      {needsProProfileCard && props.hasCategory && !needsProProfileForJob && <ProProfileMandatoryCard />}
      {props.isJobBlocked && <ProProfileJobMandatory proProfile={props.proProfile} />}
      {needsSubscriptionNotice && <NoSubscriptionMessage />}
      {isVacationRentalOffer && <RealEstateVacationInfoCard />}
      {needsTenantPack && <TenantPackInfoCard />}
      {isGuestRoomOffer && <RealEstatePackInformation />}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: METRICS.SPACING_16, paddingTop: METRICS.SPACING_24 } });
