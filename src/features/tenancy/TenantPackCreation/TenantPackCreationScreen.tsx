import { useId, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { stepOrder } from '@/core/stepOrder';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { oneOf } from '@/core/wireEnum';
import { SponsorRecommendationRequest } from '@/domain/tenancy/components/SponsorRecommendationRequest';
import { useOwnTenantFile } from '@/domain/tenancy/components/useOwnTenantFile';
import { TenantFileStep } from '@/domain/tenancy/model/TenantProfile';
import { TenantProfileSelectors, TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { COLORS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { HeaderStep } from '@/ui/header/HeaderStep';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { RefusalsContext } from '../components/Labelled';
import { hasErrors, type PersonDraft } from './draft/PersonDraft';
import { TenantFileDraftSelectors, TenantFileDraftSlice } from './draft/TenantFileDraftSlice';
import { FinancialGuaranteeScreen } from './finances/FinancialGuaranteeScreen';
import { FinancialSituationScreen } from './finances/FinancialSituationScreen';
import { TenantListScreen } from './tenantList/TenantListScreen';
import { t } from './texts';

const StartScreen = () => <SponsorRecommendationRequest source="tenant_profile" />;
const nobody = () => undefined;
const hasRefused = (persons: PersonDraft[] = []) => persons.some(({ isRefused }) => isRefused);

/** `checked` selects the persons whose fields the step shows. */
const STEPS = {
  start: { Body: StartScreen, checked: nobody },
  tenant_list: { Body: TenantListScreen, checked: nobody },
  financial_situation: { Body: FinancialSituationScreen, checked: TenantFileDraftSelectors.tenantsList },
  financial_guarantee: { Body: FinancialGuaranteeScreen, checked: TenantFileDraftSelectors.guarantors },
} satisfies Record<TenantFileStep, object>;

const steps = stepOrder(Object.values(TenantFileStep));

/** The steps of the tenant file, or one of them alone. Each change saves itself: the button only moves on. */
export default function TenantPackCreationScreen() {
  const edited = oneOf(TenantFileStep)(useNavigationParam('TENANT_PACK_CREATION_SCREEN', 'step'));
  return <Steps key={edited} edited={edited} />;
}

function Steps({ edited }: { edited?: TenantFileStep }) {
  const dispatch = useDispatch();
  const { memberToId, file, status } = useOwnTenantFile();
  const [step, setStep] = useState(edited ?? TenantFileStep.START);
  const [refusals, setRefusals] = useState(0);
  const visit = useId();
  const isOpen = useTypedSelector(TenantFileDraftSelectors.visit) === visit;

  function read() {
    if (memberToId) dispatch(TenantProfileSlice.actions.requestTenantProfile({ memberToId }));
  }
  const open = useEffectEvent(() => {
    dispatch(TenantFileDraftSlice.actions.opened({ visit, held: file, isFresh: status === 'RESOLVED' }));
    read();
  });
  useLayoutEffect(() => open(), [memberToId]);

  function leave(outcome: 'drop' | 'success') {
    if (memberToId) dispatch(navigateToTenantFileScreen(memberToId, undefined, outcome));
  }

  const next = edited ? undefined : steps.next(step);
  const previous = steps.previous(step);
  const { Body } = STEPS[step];
  const hasFailed = !file && status === 'REJECTED';

  return (
    <ScreenFrame
      step={step}
      footer={
        !hasFailed && (
          <StepButton
            step={step}
            text={t(next ? 'next' : 'valid')}
            onRefused={() => setRefusals(refusals + 1)}
            onPassed={() => (next ? setStep(next) : leave(edited ? 'drop' : 'success'))}
          />
        )
      }
    >
      <View style={styles.header}>
        {edited ? (
          <Header title={t('title')} left={<BackButton onBackAction={() => leave('drop')} />} />
        ) : (
          <HeaderStep
            title={t('title')}
            color={COLORS.BLACK}
            backgroundColor={COLORS.WHITE}
            totalStep={steps.count}
            remainingStep={steps.remaining(step)}
            isBackDisplayed={!!previous}
            onBack={() => previous && setStep(previous)}
            onClose={() => leave('drop')}
          />
        )}
      </View>
      <RefusalsContext value={refusals}>
        {hasFailed ? <LoadFailure onRetry={read} /> : isOpen && <Body />}
      </RefusalsContext>
    </ScreenFrame>
  );
}

interface ButtonProps {
  step: TenantFileStep;
  text: string;
  onPassed(): void;
  onRefused(): void;
}

/** Apart from the frame, which would else be drawn again at each letter. */
function StepButton({ step, text, onPassed, onRefused }: ButtonProps) {
  const dispatch = useDispatch();
  const persons = useTypedSelector(STEPS[step].checked);
  const isAdding = useTypedSelector(TenantProfileSelectors.addTenantStatus) === 'PENDING';
  const [isWaiting, setWaiting] = useState(false);

  function check() {
    const faulty = persons?.filter(hasErrors).map(({ key }) => key) ?? [];
    if (faulty.length) {
      dispatch(TenantFileDraftSlice.actions.checked(faulty));
      return onRefused();
    }
    if (!hasRefused(persons)) return onPassed();
    // Left behind, they would be dropped under the words that the file is ready.
    setWaiting(true);
    dispatch(TenantFileDraftSlice.actions.refusedRetried());
  }

  useUpdate(() => {
    if (!isWaiting || isAdding) return;
    setWaiting(false);
    if (!hasRefused(persons)) onPassed();
  }, [isAdding]);

  return <FullWidthButton text={text} isLoading={isWaiting} isDisabled={isWaiting} onPress={check} />;
}

const styles = StyleSheet.create({ header: { zIndex: 2, boxShadow: SHADOWS.soft } });
