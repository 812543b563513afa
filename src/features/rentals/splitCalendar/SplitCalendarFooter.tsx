import type { ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { bookText, CalendarFooter, StayRows } from '@/domain/bookings/components/calendar/CalendarFooter';
import type { RLXCalendar } from '@/domain/bookings/components/calendar/hooks/useRLXCalendar';
import { isCompleteInterval, nightsOf } from '@/domain/bookings/model/calendar/periodRules';
import { rentalAdT } from '@/domain/bookings/model/rental/texts';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FooterButton } from './footerButtons';

const { SPACING_24 } = METRICS;

interface Props extends Pick<ViewProps, 'onLayout'> {
  calendar: RLXCalendar;
  calendarIsOpen: boolean;
  /** The days of the open calendar need the last line's room. */
  isCramped: boolean;
  isSubmitting: boolean;
  onOpenCalendar(): void;
}

/** One button that opens the calendar; while it is open, or once a stay is chosen, all that it takes to book. */
export function SplitCalendarFooter(props: Props) {
  const { calendar, calendarIsOpen, isCramped, isSubmitting, onOpenCalendar, onLayout } = props;
  const { selectedPeriod } = calendar;
  const lastUpdated = calendarIsOpen && isCramped ? undefined : calendar.lastUpdated;
  const insets = { paddingTop: SPACING_24, paddingBottom: Math.max(useSafeAreaInsets().bottom, SPACING_24) };

  function open() {
    trackQvlEvent('ad details - calendar viewed', { opened_with: 'main_cta' });
    onOpenCalendar();
  }

  return (
    <CalendarFooter lastUpdated={lastUpdated} onLayout={onLayout} style={insets}>
      {calendarIsOpen || isCompleteInterval(selectedPeriod) ? (
        <StayRows
          calendar={calendar}
          showsStay={!!selectedPeriod}
          submitText={bookText(nightsOf(selectedPeriod))}
          isSubmitting={isSubmitting}
        />
      ) : (
        <FooterButton text={rentalAdT('calendar.checkAvailability')} onPress={open} />
      )}
    </CalendarFooter>
  );
}
