/*
 * Decides whether the subscription banner appears above the ads, and opens the plan's page when it
 * is pressed. The decision joins the profile from the store with the ads that the parent has
 * loaded. Each focus requests the profile again, so a plan bought elsewhere reaches the store and
 * removes the banner.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { KnownActivityCategory } from '@/domain/classified/model/attributes/KnownActivityCategory';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { proTracking } from '@/domain/pros/model/proTracking';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToProProfilePlanWebviewScreen } from '@/navigation/destinations/payments';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { InfoCard } from '@/ui/card/InfoCard';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { t } from './texts';

/** Offers the plan to an estate agent who has professional ads and no subscription. */
export function SubscriptionCard({ proProfile, ads }: { proProfile?: ProProfile; ads?: readonly Classified[] }) {
  const dispatch = useDispatch();
  // Held in the component, so closing lasts until it is unmounted.
  const [isClosed, setIsClosed] = useState(false);
  const isAgent = proProfile?.activityCategory === KnownActivityCategory.REAL_ESTATE;
  // `isAgent` proves that the profile exists, which is why no `?.` is needed here. While the
  // profile is unknown the result is false and nothing is offered.
  const lacksPlan = isAgent && !proProfile.activeSubscriptionId;
  const proProfileId = proProfile?.id;

  // The site leads here from a first or a larger plan that was just paid for, maybe to the list that lies open already.
  useDidFocus(() => {
    // Agents who already have a subscription are included, since a larger plan changes their
    // profile as well.
    if (isAgent && proProfileId) dispatch(proProfileSlice.actions.requestProfilePro({ proProfileId }));
  });
  // Must stay below the hooks, which have to run at every render. Ads still undefined hide the
  // banner; one ad owned as `PRO` is enough to show it.
  if (isClosed || !lacksPlan || !ads?.some(({ ownerType }) => ownerType === OwnerTypes.PRO)) return null;

  function subscribe() {
    trackQvlEvent('pro - profile pro ads plan promotion banner clicked', proTracking(proProfile));
    dispatch(navigateToProProfilePlanWebviewScreen());
  }

  return (
    <View style={styles.margins}>
      <InfoCard
        icon={null}
        title={t('proSubscription.title')}
        text={t('proSubscription.subtitle')}
        isButtonDisplayed
        buttonProps={{ text: t('proSubscription.buttonText'), onPress: subscribe }}
        onClose={() => setIsClosed(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  margins: { paddingTop: METRICS.SPACING_16, paddingBottom: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24 },
});
