/*
 * Loads the ads imported for a new professional profile and congratulates its owner on them. The
 * number of ads and the status of the load pick the body: the ads, a spinner, a failure with a
 * retry, or an invitation to create a first ad. The profile in the store, a feature flag and the
 * number of ads decide whether the footer offers a subscription beside the way to the profile. The
 * confetti is drawn after the body, whichever that is.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { KnownActivityCategory } from '@/domain/classified/model/attributes/KnownActivityCategory';
import { ClassifiedsList } from '@/domain/classified-cards/components/list/ClassifiedsList';
import { PLANS_ENUM } from '@/domain/members/model/pro/plans';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import {
  proProfileClassifiedsSelector,
  ProProfileClassifiedsSlice,
} from '@/domain/pros/store/profile/ProProfileClassifiedsSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { navigateToBuySubscription } from '@/navigation/destinations/payments';
import { navigateToProProfile } from '@/navigation/destinations/proProfile';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { haptics } from '@/platform/input/haptics';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { useKnown, usePressOnceKnown } from '@/ui/hooks/useKnown';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { t as screenT } from '@/ui/screen/texts';
import { Confetti } from './Confetti';
import { Congratulation } from './Congratulation';
import { FirstAdInvitation } from './FirstAdInvitation';
import { t } from './texts';

/** Greets a new professional with the ads that their profile has taken over. */
export default function ProProfileCreationSuccessScreen() {
  const dispatch = useDispatch();
  const proProfileId = useNavigationParam('PRO_PROFILE_SUCCESS_SCREEN', 'proProfileId') ?? '';
  const memberId = useTypedSelector(CurrentUserSelectors.memberId);
  // The imported ads and their status are looked up by member, not by professional profile.
  const items = useTypedSelector((state) => proProfileClassifiedsSelector.getImportedProClassifieds(state, memberId));
  // No status means that no load has been recorded for this member; `body` treats that as loading.
  const status =
    useTypedSelector((state) => proProfileClassifiedsSelector.getImportedStatus(state, memberId)) ?? 'IDLE';
  // A profile that is not in the store gives undefined for both fields and so false: no plan is
  // offered before the trade is known.
  const mayNeedPlan = useTypedSelector((state) => {
    const { activityCategory, activeSubscriptionId } = profileProSelectors.proProfileItem(state, proProfileId) ?? {};
    return activityCategory === KnownActivityCategory.REAL_ESTATE && !activeSubscriptionId;
  });
  const hasOffers = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_OFFERS)?.isUsed;
  const list = useMemo(() => ({ items, status }), [items, status]);
  const count = items?.length ?? 0;
  // All three conditions are needed. One real estate ad with the flag on brings the offer; without
  // an ad there is nothing for a subscription to make visible.
  const offersSubscription = !!hasOffers && mayNeedPlan && count > 0;

  // Waits for the member's id. Once it is known the callback changes, and the effect below runs
  // the load. The retry and the list use the same function.
  const load = useCallback(() => {
    if (memberId)
      dispatch(ProProfileClassifiedsSlice.actions.getImportedProClassifiedsList({ memberId, proProfileId }));
  }, [dispatch, memberId, proProfileId]);
  useEffect(load, [load]);
  useTrackShown('pro - onboarding ads imported page viewed', {});

  const isLoading = status === 'PENDING';
  useEffect(() => {
    if (!isLoading) haptics.trigger('notificationSuccess');
  }, [isLoading]);

  function body() {
    // Ads are tested before the status, so a reload that is pending or refused does not replace
    // those already held with a spinner or a failure page.
    if (count) {
      // The greeting is given to the list as one of its sections, and `count` chooses the singular
      // or plural of its sentence.
      const render = () => (
        <View style={styles.aboveAds}>
          <Congratulation text={t(offersSubscription ? 'textSEPA' : 'text', { count })} />
        </View>
      );
      return <ClassifiedsList list={list} load={load} sections={[{ key: 'success', isDisplayed: true, render }]} />;
    }
    // IDLE counts as loading: before the first request has started, an empty list does not mean
    // that there are no ads.
    if (isLoading || status === 'IDLE') {
      return (
        <ActivityIndicator
          size="large"
          color={COLORS.BRAND}
          accessibilityLabel={screenT('loading')}
          style={styles.spinner}
        />
      );
    }
    // The load is over and there are no ads to show. After a refusal nothing is known about them,
    // so the greeting goes without its text and a retry takes the place of the invitation. "No
    // ads" is said only when the load was not refused.
    const hasFailed = status === 'REJECTED';
    return (
      <ScreenScrollView contentContainerStyle={styles.page}>
        <Congratulation text={hasFailed ? undefined : t('noAds')} size="h6" />
        {hasFailed ? <LoadFailure onRetry={load} /> : <FirstAdInvitation />}
      </ScreenScrollView>
    );
  }

  return (
    <Screen
      header="bar"
      title={t('headerTitle')}
      left={<TrackedBackButton label={TOUCH.BACK} onBackAction={() => dispatch(navigateToClassifieds())} />}
      scrolls={false}
      footer={<NextSteps proProfileId={proProfileId} offersSubscription={offersSubscription} />}
    >
      {body()}
      <Confetti />
    </Screen>
  );
}

function NextSteps({ proProfileId, offersSubscription }: { proProfileId: string; offersSubscription: boolean }) {
  const dispatch = useDispatch();
  // Both layouts spread this object, so the button keeps its label and destination whether it
  // reads as the main step or as "skip".
  const profileButton = {
    label: 'PRO_PROFILE_CREATION_SUCCESS_NAVIGATE_TO_PROFILE',
    onPress: () => dispatch(navigateToProProfile(proProfileId)),
  };
  // Without an offer, the way to the profile is the only button and takes the full width.
  if (!offersSubscription) return <FullWidthButton text={t('buttonText')} {...profileButton} />;

  return (
    <View style={styles.buttons}>
      <View style={styles.skip}>
        <FullWidthButton type="secondary" text={t('skip')} {...profileButton} />
      </View>
      <View style={styles.subscribe}>
        <SubscribeButton proProfileId={proProfileId} />
      </View>
    </View>
  );
}

/** After the payment page the profile is read again: until then, it may have a plan that was just paid for. */
function SubscribeButton({ proProfileId }: { proProfileId: string }) {
  const dispatch = useDispatch();
  // This is the status of reading the profile itself, apart from that of the imported ads.
  const status = useTypedSelector((state) => profileProSelectors.proProfileGetStatus(state, proProfileId));
  // Reads the profile again, which is needed when the last read failed and left open whether a
  // plan is held.
  const ask = () => dispatch(proProfileSlice.actions.requestProfilePro({ proProfileId }));
  // No status or RESOLVED counts as known. With PENDING or a failure, the profile in the store may
  // be older than a payment.
  const known = useKnown({ isKnown: !status || status === 'RESOLVED', status, ask });
  const plan = PLANS_ENUM.PROFESSIONAL_PROFILE__REALESTATE__2021_11_MONTHLY_5880;
  // A press on a known profile opens the payment page at once; otherwise it waits for the answer.
  // If that answer brings an active subscription, `offersSubscription` turns false and this button
  // is unmounted together with its waiting press, so the payment page does not open for a plan
  // already held.
  const { press, isWaiting } = usePressOnceKnown(known, () => dispatch(navigateToBuySubscription(proProfileId, plan)));

  return (
    <FullWidthButton
      text={t('sepa')}
      label="PRO_PROFILE_CREATION_SUCCESS_NAVIGATE_TO_SEPA_FORM"
      isLoading={isWaiting}
      onPress={press}
      buttonStyle={styles.roomForSpinner}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_40 },
  aboveAds: { paddingVertical: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_24 },
  spinner: { marginTop: scale(120) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: METRICS.SPACING_12 },
  skip: { width: '40%', flexShrink: 1 },
  // Its text stays on one line on a narrow phone.
  subscribe: { width: '55%', minWidth: 176 },
  roomForSpinner: { paddingHorizontal: METRICS.SPACING_4 },
});
