import { createContext, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { storeAccess } from '@/core/storeAccess';
import { BookingCreationSelectors, BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { StackActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { NestedStack } from '@/navigation/view/NestedStack';
import { COLORS } from '@/theme/tokens';
import { HeaderStep } from '@/ui/header/HeaderStep';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { t } from './texts';

export const STEP = { information: 0, payment: 1, confirmation: 2 } as const;
const NB_STEPS = Object.keys(STEP).length;

interface BookingFlow {
  /** The step in front says so, and the header follows. */
  setCurrentStep(step: number): void;
  /** Forgets the booking, and closes all the steps at once. */
  onClose(): void;
}

export const BookingFlowContext = createContext<BookingFlow>({ setCurrentStep() {}, onClose() {} });

/** A guest's request: the header that stays, over the stack of steps. Each step's frame sees to the keyboard. */
export default function BookingCreationFlow() {
  const dispatch = useDispatch();
  const { goBack } = useNavigation();
  const [step, setCurrentStep] = useState<number>(STEP.information);
  const flow = useMemo<BookingFlow>(
    () => ({
      setCurrentStep,
      onClose() {
        dispatch(BookingCreationSlice.actions.clearBooking());
        goBack();
      },
    }),
    [dispatch, goBack],
  );
  // The trips tell of a missing booking too, and would do so whenever they open next.
  useEffect(
    () => () => {
      const isNotFound = BookingCreationSelectors.notFoundError(storeAccess.getState());
      if (isNotFound) dispatch(BookingCreationSlice.actions.clearBooking());
    },
    [dispatch],
  );
  const isSent = step === STEP.confirmation;

  return (
    <View style={styles.flow}>
      <View style={styles.header}>
        <HeaderStep
          title={t(isSent ? 'confirmation' : 'booking')}
          color={COLORS.BRAND}
          backgroundColor={COLORS.WHITE}
          totalStep={NB_STEPS}
          remainingStep={NB_STEPS - step - 1}
          isBackDisplayed={!isSent}
          isCloseDisplayed={isSent}
          onBack={() => dispatch(StackActions.pop())}
          onClose={flow.onClose}
        />
      </View>
      <BookingFlowContext value={flow}>
        <NestedStack />
      </BookingFlowContext>
    </View>
  );
}

const styles = StyleSheet.create({
  flow: { flex: 1, backgroundColor: COLORS.WHITE },
  header: { zIndex: 2, boxShadow: SHADOWS.soft },
});
