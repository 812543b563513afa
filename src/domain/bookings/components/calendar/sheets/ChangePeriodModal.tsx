/*
 * Lets a new period be chosen for a stay and hands it to the caller, without dispatching a request
 * of its own to book or invite. The hook checks the period on submit, so onConfirm receives only a
 * complete one that passed.
 */
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { BottomSheetTitle } from '@/ui/sheet/BottomSheetTitle';
import { calendarModalT as t } from '../../../texts';
import { CalendarFooter, StayRows } from '../CalendarFooter';
import { ClassifiedCalendar } from '../ClassifiedCalendar';
import { useRLXCalendar, type RLXCalendarOptions } from '../hooks/useRLXCalendar';

type Choice = Pick<RLXCalendarOptions, 'classifiedId' | 'currency' | 'initialPeriod' | 'onConfirm'>;

interface Props extends Choice {
  isVisible: boolean;
  onClose(): void;
}

/** Sends nothing: it closes, and hands over a period that may be booked. */
export function ChangePeriodModal({ isVisible, onClose, onConfirm, ...choice }: Props) {
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} aria-label={t('select')}>
      <BottomSheetTitle>{t('select')}</BottomSheetTitle>
      <PeriodCalendar
        {...choice}
        onConfirm={(period) => {
          // The owner is told to close first, so that whatever it does with the period comes after
          // that.
          onClose();
          onConfirm(period);
        }}
      />
    </BottomSheet>
  );
}

function PeriodCalendar(choice: Choice) {
  const calendar = useRLXCalendar(choice);
  return (
    <>
      <ClassifiedCalendar {...calendar} />
      <CalendarFooter lastUpdated={calendar.lastUpdated}>
        <StayRows calendar={calendar} submitText={t('buttons.confirm')} />
      </CalendarFooter>
    </>
  );
}
