import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isVacationRental } from '@/core/isVacationRental';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedPublicationStatus, isDraft } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { NestedStack } from '@/navigation/view/NestedStack';
import { COLORS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FocusedStatusBar } from '@/ui/header/FocusedStatusBar';
import { HeaderStep } from '@/ui/header/HeaderStep';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { useSheets } from '@/ui/sheet/useSheets';
import { isFieldStep, stepsFrom } from '../schemas/AdCreationStep';
import { getAdCreationSchema, hasMandatoryAgencyCalls } from '../schemas/getAdCreationSchema';
import { forgetAd, leaveFinishedAd } from '../store/forgetAd';
import { isUnfinished } from '../store/isUnfinished';
import { BottomSheetSecureBookingActivated } from './BottomSheetSecureBookingActivated';
import { FlowContext } from './FlowContext';
import { LeaveCreationModal } from './LeaveCreationModal';
import { useFlowAd } from './useFlowAd';

const { repeatLostSaveRequest, setField } = ClassifiedCreationSlice.actions;

/** The header and sheets around a stack of steps: those with fields, or the overview and its preview. */
export default function ClassifiedCreationFlow() {
  const dispatch = useDispatch();
  const { step, initialClassified, navigationOptions } = useNavigation<'AD_CREATION_FLOW'>().state.params ?? {};
  const [isClassifiedCreation] = useState(navigationOptions?.isClassifiedCreation ?? !initialClassified?.uuid);
  const [currentStep, setCurrentStep] = useState(step);
  const sheets = useSheets<'leave' | 'secureBooking'>();
  const ad = useTypedSelector(ClassifiedCreationSelectors.item);
  const isPastDraft = useTypedSelector(ClassifiedCreationSelectors.isPastDraft);

  const { uuid, loadAd, hasRequestedAd } = useFlowAd(isClassifiedCreation, (initialClassified as NewClassified)?.uuid);
  const flow = useMemo(
    () => ({ isClassifiedCreation, uuid, setCurrentStep, loadAd }),
    [isClassifiedCreation, uuid, loadAd],
  );

  const applyDefaults = useEffectEvent(() => {
    const storedAd = ClassifiedCreationSelectors.item(storeAccess.getState());
    if (storedAd.uuid !== uuid) return;
    if (!isClassifiedCreation && comesBackWithOnlineBooking(storedAd)) {
      trackQvlEvent('vacation booking - communication popup', { popup_viewed: true });
      sheets.open('secureBooking');
      dispatch(setField({ isSecureBookingActivated: true }));
    }
    if (isDraft(storedAd) && hasMandatoryAgencyCalls(storedAd)) dispatch(setField({ openToAgencyCalls: true }));
  });
  useEffect(() => applyDefaults(), [ad.uuid]);

  // The header's buttons are the only way out.
  useAndroidBackButton(() => true);

  function back() {
    if (!isClassifiedCreation && currentStep?.isOverviewStep)
      [repeatLostSaveRequest(), ...forgetAd()].forEach(dispatch);
    dispatch(NavigationActions.back());
  }

  // The flow stays under the payment and the choice of a fee, from which the member can come back.
  function close() {
    if (isClassifiedCreation && (isPastDraft || !isUnfinished(ad))) leaveFinishedAd().forEach(dispatch);
    else sheets.open('leave');
  }

  // While the ad loads, what its opener knew gives the number of dots.
  const knownAd = ad.uuid ? ad : (initialClassified as NewClassified | undefined);
  const hasFields = isFieldStep(currentStep);
  const totalStep = Math.max(stepsFrom(hasFields ? step : getAdCreationSchema(knownAd)).length, 1) + 1;
  const remainingStep = hasFields ? stepsFrom(currentStep).length : 0;

  return (
    <View style={styles.flow}>
      <FocusedStatusBar barStyle="light-content" />
      <HeaderStep
        title={currentStep?.title}
        totalStep={totalStep}
        remainingStep={remainingStep}
        isBackDisplayed={totalStep - remainingStep > 1}
        onBack={back}
        onClose={close}
      />
      <FlowContext value={flow}>{hasRequestedAd && <NestedStack />}</FlowContext>
      <LeaveCreationModal
        {...sheets.bind('leave')}
        isClassifiedCreation={isClassifiedCreation}
        initialRoute={navigationOptions?.initialRoute}
      />
      <BottomSheetSecureBookingActivated {...sheets.bind('secureBooking')} />
    </View>
  );
}

const comesBackWithOnlineBooking = (ad: NewClassified) =>
  isVacationRental(ad) &&
  ad.publicationStatus === ClassifiedPublicationStatus.UNPUBLISHED &&
  !ad.isSecureBookingActivated;

const styles = StyleSheet.create({ flow: { flex: 1, backgroundColor: COLORS.WHITE } });
