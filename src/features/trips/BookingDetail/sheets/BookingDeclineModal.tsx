import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingDetailSelectors, BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { useShownBooking } from '../useShownBooking';
import { FrictionStep, ReasonsStep, type DeclineChoices } from './declineSteps';
import { frictionT, reasonsT } from './texts';

const BUTTONS_HEIGHT = 132;
/** Each step has room to spare, so that the sheet doesn't move when a reason unfolds its input. */
const HEIGHTS = { friction: 580, reasons: 700 };

/** What the host would miss, then why they decline. The step and the choices outlive a closing. */
export function BookingDeclineModal({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  const dispatch = useDispatch();
  const { booking } = useShownBooking();
  const status = useTypedSelector(BookingDetailSelectors.declineStatus);
  const isLoading = status === 'PENDING';
  useOutcome(status, { resolved: onClose });

  const hasFriction = useFeatureFlag(NewFeaturesEnum.RLX__BOOKING_DECLINE_FRICTION__MONEY)?.isUsed;
  const [hasInsisted, setHasInsisted] = useState(false);
  const step = hasFriction && !hasInsisted ? 'friction' : 'reasons';
  const t = step === 'friction' ? frictionT : reasonsT;
  const [choices, setChoices] = useState<DeclineChoices>({ isPeriodUnavailable: true, customReason: '' });

  function decline() {
    const { declineType, isPeriodUnavailable, customReason } = choices;
    if (!declineType || isLoading || !isVisible) return;
    const declineReason = declineType === 'other' ? customReason : undefined;
    const refusal = { declineType, isPeriodUnavailable, declineReason };
    dispatch(BookingDetailSlice.actions.declineBookingRequest({ booking, ...refusal }));
  }

  const mainButton =
    step === 'friction'
      ? { text: frictionT('action.continue'), onPress: () => setHasInsisted(true) }
      : { text: reasonsT('action.submit'), isDisabled: !choices.declineType, isLoading, onPress: decline };

  return (
    <BottomSheetModal
      isVisible={isVisible}
      onClose={onClose}
      aria-label={t('title')}
      footer={
        <View style={styles.buttons}>
          <FullWidthButton type="warning" {...mainButton} />
          <FullWidthButton type="secondary" text={t('action.cancel')} onPress={onClose} />
        </View>
      }
    >
      <View style={{ minHeight: HEIGHTS[step] - BUTTONS_HEIGHT }}>
        {step === 'friction' ? (
          <FrictionStep booking={booking} />
        ) : (
          <ReasonsStep {...choices} onChange={(change) => setChoices((now) => ({ ...now, ...change }))} />
        )}
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: METRICS.SPACING_12, paddingVertical: METRICS.SPACING_16, paddingHorizontal: METRICS.SPACING_24 },
});
