/*
 * Lets a guest choose a stay, then either books it or opens a conversation with the owner,
 * depending on hasOnlinePayment. The outer component owns the sheet; the inner one joins
 * useRLXCalendar, which holds and checks the period, to useDraftRequest, which carries the
 * booking. Each press on a day, or a clearing, calls giveUp before the period changes.
 */
import { useCallback, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { createConversationRequest } from '@/core/createConversationRequest';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import type { Period } from '@/ui/calendar/Period';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { BottomSheetTitle } from '@/ui/sheet/BottomSheetTitle';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { nightsOf, type CompletePeriod } from '../../../model/calendar/periodRules';
import { calendarModalT as t } from '../../../texts';
import { bookText, CalendarFooter, StayRows } from '../CalendarFooter';
import { ClassifiedCalendar } from '../ClassifiedCalendar';
import { useDraftRequest } from '../hooks/useDraftRequest';
import { useRLXCalendar } from '../hooks/useRLXCalendar';

interface CalendarProps {
  classifiedInfos: { id: string; ownerId: string; hasOnlinePayment: boolean };
  initialPeriod?: Period;
  /** Where the guest came from, for the booking's flow. */
  origin?: string;
  onClose(): void;
}

/** A guest chooses a stay and books it, or writes to a host who takes no online payment. */
export function CalendarModalV2({ isVisible, onClose, ...calendar }: CalendarProps & { isVisible: boolean }) {
  // Closing from inside goes through the sheet's handle; the owner's onClose is given to the sheet
  // itself.
  const sheet = useRef<SheetHandle>(null);
  return (
    <BottomSheet ref={sheet} isVisible={isVisible} onClose={onClose} aria-label={t('select')}>
      <BottomSheetTitle>{t('select')}</BottomSheetTitle>
      <Calendar {...calendar} onClose={() => sheet.current?.close()} />
    </BottomSheet>
  );
}

function Calendar({
  classifiedInfos: { id, ownerId, hasOnlinePayment },
  initialPeriod,
  origin,
  onClose,
}: CalendarProps) {
  const dispatch = useDispatch();
  // Feeds the text of the booking button. It follows complete periods only, and returns to 0 when
  // the choice is cleared or a booking resolves.
  const [nbNights, setNbNights] = useState(0);
  const { book, giveUp, status, isBooking } = useDraftRequest(id, origin);

  // The conversation request carries the two ids and no dates, and the sheet closes at once. A
  // booking leaves it open until its status resolves.
  function onConfirm(period: CompletePeriod) {
    if (hasOnlinePayment) return book(period);
    dispatch(createConversationRequest({ classifiedId: id, correspondantId: ownerId }));
    onClose();
  }
  // The callback for onChange is memoised because the hook rebuilds its own onChange whenever this
  // one changes, which would draw every day again.
  const calendar = useRLXCalendar({
    classifiedId: id,
    initialPeriod,
    onSelectionChange: giveUp,
    onClear: () => setNbNights(0),
    onChange: useCallback((period: Period) => setNbNights(nightsOf(period)), []),
    onConfirm,
  });

  // The price is kept in the store under the ad's id, so it would outlast this sheet if it were
  // not reset here.
  useOutcome(status, {
    resolved() {
      onClose();
      setNbNights(0);
      dispatch(ClassifiedDetailsSlice.actions.classifiedCalendarDaysPriceReset({ uuid: id }));
    },
  });

  return (
    <>
      <ClassifiedCalendar {...calendar} />
      <CalendarFooter>
        <StayRows
          calendar={calendar}
          submitText={hasOnlinePayment ? bookText(nbNights) : t('buttons.contact')}
          isSubmitting={isBooking}
        />
      </CalendarFooter>
    </>
  );
}
