import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { TenantFeeStep } from '@/core/classified/TenantFeeStep';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TenantFeeSelectors, TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToHomeClassifiedsList } from '@/navigation/destinations/classifieds';
import type { RouteParams } from '@/navigation/RouteParams';
import { useNavigation } from '@/navigation/useNavigation';
import { tellFailure } from '@/services/answers/askAndTell';
import { COLORS } from '@/theme/tokens';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Screen } from '@/ui/screen/Screen';
import { t as screenT } from '@/ui/screen/texts';
import { useRentalAd } from '../useRentalAd';
import { steps } from './steps';
import { PaymentScreen, StartScreen, SuccessScreen, YourHomeScreen } from './stepScreens';
import { t } from './texts';

const { START, YOUR_HOME, PAYMENT, SUCCESS } = TenantFeeStep;

const SCREENS = {
  [START]: StartScreen,
  [YOUR_HOME]: YourHomeScreen,
  [PAYMENT]: PaymentScreen,
  [SUCCESS]: SuccessScreen,
};

type Params = Partial<RouteParams['TENANT_FEE_PAYMENT_FUNNEL_SCREEN']>;

/** The chosen tenant, or the landlord, pays a rental's fee. A link to another fee or step starts afresh. */
export default function TenantFeePaymentFunnelScreen() {
  const params: Params = useNavigation<'TENANT_FEE_PAYMENT_FUNNEL_SCREEN'>().state.params ?? {};
  return <Funnel key={[params.classifiedId, params.tenantFeeId, params.step].join()} {...params} />;
}

function Funnel({ classifiedId, tenantFeeId = '', memberId = '', step: initialStep }: Params) {
  const dispatch = useDispatch();
  const leave = useLeave();
  const { classified, status: adStatus, load } = useRentalAd(classifiedId);
  const fee = useTypedSelector((state) => TenantFeeSelectors.tenantFee(state, tenantFeeId));
  const feeStatus = useTypedSelector((state) => TenantFeeSelectors.requestTenantFeeStatus(state, tenantFeeId));
  const isUnavailable = !useFeatureFlag(NewFeaturesEnum.TENANT_MATCHING_MVP)?.isUsed && !tenantFeeId;

  const isOwner = useTypedSelector(CurrentUserSelectors.userUuid) === classified?.owner?.uuid;
  const [isLandlord, setLandlord] = useState(false);

  const [step, setStep] = useState<TenantFeeStep>(initialStep ?? START);
  const [conversationId, setConversationId] = useState<string>();

  useEffect(() => {
    if (isUnavailable) return leave(navigateToHomeClassifiedsList());
    load();
    dispatch(TenantFeeSlice.actions.requestTenantFee({ tenantFeeId }));
  }, [dispatch, leave, load, isUnavailable, tenantFeeId]);

  const [hasFee, setHasFee] = useState(false);
  useOutcome(feeStatus, { resolved: () => setHasFee(true), rejected: () => leave(navigateToHomeClassifiedsList()) });

  // Once and for all: a later request for the ad must not take a payment's page away.
  const [isReady, setReady] = useState(false);
  if (!isReady && hasFee && adStatus !== 'PENDING') {
    setReady(true);
    setLandlord(isOwner);
    // The first two congratulate the tenant on their new home.
    if (isOwner && (step === START || step === YOUR_HOME)) setStep(PAYMENT);
  }

  const isAdMissing = isReady && !classified && step !== SUCCESS;
  useEffect(() => {
    if (!isAdMissing) return;
    dispatch(tellFailure({ toast: 'tenant fee ad', text: t('errors.noClassified') }));
    leave(navigateToHomeClassifiedsList());
  }, [dispatch, leave, isAdMissing]);

  if (!isReady || isAdMissing) {
    return (
      <Screen header="bar" scrolls={false}>
        <ActivityIndicator
          size="large"
          color={COLORS.BRAND}
          accessibilityLabel={screenT('loading')}
          style={styles.spinner}
        />
      </Screen>
    );
  }

  const Step = SCREENS[step];
  return (
    <Step
      classified={classified}
      tenantFeeId={tenantFeeId}
      isLandlord={isLandlord}
      conversationId={conversationId}
      tracking={{
        ad_id: classifiedId,
        tenant_fee_id: tenantFeeId,
        owner_id: classified?.owner?.uuid ?? '',
        member_id: memberId,
        ad_category: classified?.category ?? '',
        tenant_fee_amount: fee?.total100 ?? 0,
      }}
      goToNextStep={(id) => {
        if (id) setConversationId(id);
        if (step === PAYMENT) dispatch(TenantFeeSlice.actions.tenantFeePaid({ tenantFeeId }));
        setStep(steps.next(step) ?? step);
      }}
    />
  );
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
