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
import { NavigationActions } from '@/navigation/actions';
import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { COLORS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { HeaderStep } from '@/ui/header/HeaderStep';
import { useLeave } from '@/ui/hooks/useLeave';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { RefusalCountContext } from '../components/Labelled';
import { hasErrors, type PersonDraft } from './draft/PersonDraft';
import { TenantFileDraftSelectors, TenantFileDraftSlice } from './draft/TenantFileDraftSlice';
import { FinancialGuaranteeScreen } from './finances/FinancialGuaranteeScreen';
import { FinancialSituationScreen } from './finances/FinancialSituationScreen';
import { TenantListScreen } from './tenantList/TenantListScreen';
import { t } from './texts';

const StartScreen = () => <SponsorRecommendationRequest source="tenant_profile" />;
const selectNobody = () => undefined;
const hasRefusedPerson = (persons: PersonDraft[] = []) => persons.some(({ isRefused }) => isRefused);

/** `selectPersons` gives the persons whose fields the step shows. */
const STEPS = {
  start: { Body: StartScreen, selectPersons: selectNobody },
  tenant_list: { Body: TenantListScreen, selectPersons: selectNobody },
  financial_situation: { Body: FinancialSituationScreen, selectPersons: TenantFileDraftSelectors.tenantsList },
  financial_guarantee: { Body: FinancialGuaranteeScreen, selectPersons: TenantFileDraftSelectors.guarantors },
} satisfies Record<TenantFileStep, object>;

const steps = stepOrder(Object.values(TenantFileStep));

/** The steps of the tenant file, or one of them alone. Each change saves itself: the button only moves on. */
export default function TenantPackCreationScreen() {
  const editedStep = oneOf(TenantFileStep)(useNavigationParam('TENANT_PACK_CREATION_SCREEN', 'step'));
  return <Steps key={editedStep} editedStep={editedStep} />;
}

function Steps({ editedStep }: { editedStep?: TenantFileStep }) {
  const dispatch = useDispatch();
  const { memberToId, file, status } = useOwnTenantFile();
  const [step, setStep] = useState(editedStep ?? TenantFileStep.START);
  const [refusalCount, setRefusalCount] = useState(0);
  const visit = useId();
  const isOpen = useTypedSelector(TenantFileDraftSelectors.visit) === visit;
  const isInFront = useIsInFront();

  function readFile() {
    if (memberToId) dispatch(TenantProfileSlice.actions.requestTenantProfile({ memberToId }));
  }
  function openDraft() {
    dispatch(TenantFileDraftSlice.actions.opened({ visit, storedFile: file, isFresh: status === 'RESOLVED' }));
    readFile();
  }
  const openDraftAtStart = useEffectEvent(openDraft);
  useLayoutEffect(() => openDraftAtStart(), [memberToId]);
  // All the steps may lie under the file, and a part that was edited above them took the draft for itself.
  useUpdate(() => {
    if (isInFront && !isOpen) openDraft();
  }, [isInFront]);

  function openFile(outcome: 'drop' | 'success') {
    if (memberToId) dispatch(navigateToTenantFileScreen(memberToId, undefined, outcome));
  }
  const leave = useLeave();
  function finish() {
    // The file that opened a lone step lies below, and still knows the way back to where it was opened from.
    if (editedStep) leave(NavigationActions.back());
    else openFile('success');
  }

  const next = editedStep ? undefined : steps.next(step);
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
            onRefused={() => setRefusalCount(refusalCount + 1)}
            onPassed={() => (next ? setStep(next) : finish())}
          />
        )
      }
    >
      <View style={styles.header}>
        {editedStep ? (
          <Header title={t('title')} left={<BackButton />} />
        ) : (
          <HeaderStep
            title={t('title')}
            color={COLORS.BLACK}
            backgroundColor={COLORS.WHITE}
            totalStep={steps.count}
            remainingStep={steps.remaining(step)}
            isBackDisplayed={!!previous}
            onBack={() => previous && setStep(previous)}
            onClose={() => openFile('drop')}
          />
        )}
      </View>
      <RefusalCountContext value={refusalCount}>
        {hasFailed ? <LoadFailure onRetry={readFile} /> : isOpen && <Body />}
      </RefusalCountContext>
    </ScreenFrame>
  );
}

interface StepButtonProps {
  step: TenantFileStep;
  text: string;
  onPassed(): void;
  onRefused(): void;
}

/** Apart from the frame, which would else be drawn again at each letter. */
function StepButton({ step, text, onPassed, onRefused }: StepButtonProps) {
  const dispatch = useDispatch();
  const persons = useTypedSelector(STEPS[step].selectPersons);
  const isAdding = useTypedSelector(TenantProfileSelectors.addTenantStatus) === 'PENDING';
  const [isWaiting, setWaiting] = useState(false);

  function check() {
    const incompleteKeys = persons?.filter(hasErrors).map(({ key }) => key) ?? [];
    if (incompleteKeys.length) {
      dispatch(TenantFileDraftSlice.actions.checked(incompleteKeys));
      return onRefused();
    }
    if (!hasRefusedPerson(persons)) return onPassed();
    // Left behind, they would be dropped under the words that the file is ready.
    setWaiting(true);
    dispatch(TenantFileDraftSlice.actions.refusedRetried());
  }

  useUpdate(() => {
    if (!isWaiting || isAdding) return;
    setWaiting(false);
    if (!hasRefusedPerson(persons)) onPassed();
  }, [isAdding]);

  return <FullWidthButton text={text} isLoading={isWaiting} isDisabled={isWaiting} onPress={check} />;
}

const styles = StyleSheet.create({ header: { zIndex: 2, boxShadow: SHADOWS.soft } });
