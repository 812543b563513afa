/*
 * Loads a recommendation request by the id in the navigation parameters and shows a load failure,
 * the answer form or the thanks. All the state is in the tenant profile store: one status for
 * reading the request, another for sending the answer. Opening the screen tracks a view and starts
 * the read; the form starts the send, and a RESOLVED status swaps it for Thanks. Because that
 * status outlives the screen, it must be reset on the way out.
 */
import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { RENT } from '@/domain/tenancy/model/RENT';
import { TenantProfileSelectors, TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { HighFiveDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { RecommendationForm } from './RecommendationForm';
import { t } from './texts';

const { requestRecommendationRequestById, patchRecommendationResetStatus } = TenantProfileSlice.actions;

/** Where a member answers a tenant who asked them for a recommendation. */
export default function SponsorRecommendationRequestDetailScreen() {
  const dispatch = useDispatch();
  const id = useNavigationParam('SPONSOR_RECOMMENDATION_REQUEST_DETAIL_SCREEN', 'recommendationRequestId');
  const request = useTypedSelector((state) => TenantProfileSelectors.recommendationRequestById(state, id));
  const status = useTypedSelector((state) => TenantProfileSelectors.recommendationRequestByIdStatus(state, id));
  const isSent =
    useTypedSelector((state) => TenantProfileSelectors.patchRecommendationStatus(state, id)) === 'RESOLVED';

  // Shared by the first read and the retry button. It is memoised on the id because the effect
  // below depends on it; a new function on each render would rerun the effect and request again
  // every time.
  const load = useCallback(() => {
    if (id) dispatch(requestRecommendationRequestById({ recommendationRequestId: id }));
  }, [dispatch, id]);

  // When the id changes from 'first' to 'second' without unmounting, the cleanup resets the send
  // status before the view is tracked and 'second' is loaded. A layout effect does this
  // synchronously during the commit instead of leaving it to a later effect pass.
  useLayoutEffect(() => {
    if (!id) return;
    trackQvlEvent('recommendation - create a recommendation page viewed', RENT);
    load();
    // However the screen is left, a request that is opened again must find its form and not these thanks. One that is
    // still being sent spins there.
    return () => void dispatch(patchRecommendationResetStatus());
  }, [dispatch, id, load]);

  // Without an id there is nothing to request, so no status would ever arrive; passing REJECTED
  // stands in for it. The key gives each request a newly mounted form, which keeps text typed for
  // one tenant from showing up under another.
  return (
    <Loaded value={id ? request : undefined} status={id ? status : 'REJECTED'} missing={<LoadFailure onRetry={load} />}>
      {(loadedRequest) =>
        isSent ? (
          <Thanks name={loadedRequest.memberFrom?.firstName ?? ''} />
        ) : (
          <RecommendationForm key={id} id={id ?? ''} request={loadedRequest} />
        )
      }
    </Loaded>
  );
}

function Thanks({ name }: { name: string }) {
  const dispatch = useDispatch();

  // Resets the status itself because the effect's cleanup runs only when the screen unmounts or
  // its id changes, and going to the classifieds need not do either.
  function close() {
    dispatch(patchRecommendationResetStatus());
    dispatch(navigateToClassifieds());
  }

  return (
    <Screen header="bar" left={null} scrolls={false}>
      <ScreenScrollView contentContainerStyle={styles.thanks}>
        <HighFiveDrawing size={120} />
        <Text role="heading" size={32} fontWeight={700} style={[styles.centred, styles.title]}>
          {t('title', { name })}
        </Text>
        <Text size={18} fontWeight={700} style={styles.centred}>
          {t('message.success')}
        </Text>
        <FullWidthButton text={t('success_button')} onPress={close} />
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  thanks: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_24,
    paddingBottom: METRICS.SPACING_64,
  },
  centred: { textAlign: 'center', color: COLORS.BLACK },
  title: { lineHeight: 40 },
});
