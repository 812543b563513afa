import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useRLXCalendar, type RLXCalendarOptions } from '@/domain/bookings/components/calendar/hooks/useRLXCalendar';
import { hasLargeLetters } from '@/theme/Text';
import { useModal } from '@/ui/sheet/useModal';
import { CalendarModal } from './CalendarModal';
import { SplitCalendarFooter } from './SplitCalendarFooter';

/** Below it, large letters in the footer would leave less than two weeks of the calendar. */
const ROOMY_WINDOW_HEIGHT = 800;

interface Options extends RLXCalendarOptions {
  /** The sheet is open from the start. */
  isCalendarDisplayed?: boolean;
  /** The chosen stay is being asked for. */
  isSubmitting: boolean;
}

/** One calendar in two elements: a sheet, and a footer that the screen places at the very bottom of the window. */
export function useSplittedRlxCalendar({ isCalendarDisplayed = false, isSubmitting, ...options }: Options) {
  const calendar = useRLXCalendar(options);
  const calendarModal = useModal(isCalendarDisplayed);
  const [calendarIsOpen, setCalendarIsOpen] = useState(isCalendarDisplayed);
  const [bottomInset, setBottomInset] = useState(0);

  // Not by the footer's height, which grows while dates are chosen: the sheet would jump.
  const isCramped = useWindowDimensions().height < ROOMY_WINDOW_HEIGHT && hasLargeLetters();

  const Components = {
    CalendarModal: (
      <CalendarModal
        calendar={calendar}
        isVisible={calendarModal.isVisible}
        onClose={calendarModal.handleClose}
        onOpenChange={setCalendarIsOpen}
        bottomInset={bottomInset}
        isCramped={isCramped}
      />
    ),
    Footer: (
      <SplitCalendarFooter
        calendar={calendar}
        calendarIsOpen={calendarIsOpen}
        isCramped={isCramped}
        isSubmitting={isSubmitting}
        onOpenCalendar={calendarModal.open}
        // A browser gives a covered screen no size.
        onLayout={({ nativeEvent: { layout } }) => layout.height && setBottomInset(layout.height)}
      />
    ),
  };
  return { calendarModal, Components };
}
