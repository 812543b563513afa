import { BottomSheetDeposit } from '@/domain/bookings/components/conditions/BottomSheetDeposit';
import { usePhoneAccess } from '@/domain/classified/hooks/usePhoneAccess';
import { BottomSheetFees } from '@/domain/classified-sections/components/notices/BottomSheetFees';
import { BottomSheetContact } from '@/domain/members/components/contact/BottomSheetContact';
import { useUpdate } from '@/ui/hooks/useUpdate';
import type { useSheets } from '@/ui/sheet/useSheets';
import { IbanFormModal } from '../../payout/identity/IbanFormModal';
import { PayoutPrompt } from '../../payout/PayoutPrompt';
import { useShownBooking } from '../useShownBooking';
import { BookingCancelModal } from './BookingCancelModal';
import { BookingDeclineModal } from './BookingDeclineModal';

export type BookingSheet = 'decline' | 'cancel' | 'contact' | 'deposit' | 'fees' | 'payout' | 'identity';
export type OpenSheet = (sheet: BookingSheet) => void;

type Sheets = ReturnType<typeof useSheets<BookingSheet>>;

export function ModalManager({ sheets: { bind, open, close } }: { sheets: Sheets }) {
  const { booking, isHost } = useShownBooking();
  // What they ask belongs to the former status: the other party, or the calendar, may have been faster.
  useUpdate(() => {
    close('decline');
    close('cancel');
  }, [booking.status]);

  return (
    <>
      <BookingDeclineModal {...bind('decline')} />
      <BookingCancelModal {...bind('cancel')} />
      <ContactModal {...bind('contact')} />
      <BottomSheetDeposit {...bind('deposit')} booking={booking} isMyClassified={isHost} />
      <BottomSheetFees {...bind('fees')} />
      <PayoutPrompt {...bind('payout')} />
      <IbanFormModal
        booking={booking}
        isVisible={bind('identity').isVisible}
        setVisibility={(isVisible) => (isVisible ? open : close)('identity')}
      />
    </>
  );
}

function ContactModal(sheet: ReturnType<Sheets['bind']>) {
  const { booking, otherParty, otherPhone } = useShownBooking();
  const { awaitedRow, contact } = usePhoneAccess(booking.classified?.slug, otherPhone);

  return (
    <BottomSheetContact
      {...sheet}
      user={otherParty}
      isPhoneOptionsDisplayed
      awaitedRow={awaitedRow}
      onCall={() => contact('call')}
      onSms={() => contact('sms')}
    />
  );
}
