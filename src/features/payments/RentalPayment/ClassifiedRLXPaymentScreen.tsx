import type { Action } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedRLXCreationSuccessScreen } from '@/navigation/destinations/classifiedCreation';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import type { UnpaidRental } from '@/navigation/destinations/payments';
import { useNavigation } from '@/navigation/useNavigation';
import { useOnNavigate } from '@/navigation/useOnNavigate';
import { CloseButton } from '@/ui/header/CloseButton';
import { WebPageScreen } from '@/webview/WebPageScreen';

function paymentUrlOf({ category, slug, uuid }: UnpaidRental) {
  if (category === 'vacations__guest_rooms') return WEBVIEWS.REALESTATE_VACATIONS_PAYMENT(slug);
  return category === 'vacations__rentals' ? WEBVIEWS.VACATION_RENTAL_PAYMENT(uuid) : WEBVIEWS.PRO_OFFERS(uuid);
}

/** Not the payment's own pages, nor the bank's, nor those that end it. */
const isElsewhere = (url: string) => isQuorvelUrl(url) && !/subscription|rental-calendar/.test(url);

/** Where a host pays the subscription that publishes a holiday ad. It stays under the screen that it leads to. */
export default function ClassifiedRLXPaymentScreen() {
  const dispatch = useDispatch();
  const { classified, title } = useNavigation<'EDIT_RLX_CLASSIFIED_PAYMENT'>().state.params ?? {};

  // Still open under other screens, its page may have moved on to another by a link. A payment under way there goes on, and
  // one that was made ends on this return: nobody pays twice.
  const [visits, setVisits] = useState(0);
  const hasMovedOn = useRef(false);
  useOnNavigate(
    'EDIT_RLX_CLASSIFIED_PAYMENT',
    (asked) => hasMovedOn.current && asked?.classified.uuid === classified?.uuid && setVisits((count) => count + 1),
    { onMount: false },
  );

  function noteAddress(url: string) {
    hasMovedOn.current = isElsewhere(url);
    return false;
  }

  function endPayment({ uuid }: UnpaidRental, destination: Action) {
    hasMovedOn.current = true;
    dispatch(ClassifiedCreationSlice.actions.markPastDraft({ uuid }));
    dispatch(destination);
  }
  const calendarScreenOf = ({ uuid, slug }: UnpaidRental) =>
    navigateToRLXClassifiedDetail({ uuid, slug, isCalendarDisplayed: true });

  return (
    <WebPageScreen
      key={visits}
      url={classified && paymentUrlOf(classified)}
      title={title}
      right={<CloseButton onClose={() => dispatch(NavigationActions.back())} />}
      ends={
        classified && [
          { on: noteAddress, act() {} },
          {
            on: 'next__ui__vacation-rental-subscription__success__classifiedUuid',
            // Only offers are paid for.
            act: () =>
              endPayment(classified, navigateToClassifiedRLXCreationSuccessScreen({ type: 'offering', ...classified })),
          },
          {
            on: 'next__rental-calendar__classifiedUuid',
            act: () => endPayment(classified, calendarScreenOf(classified)),
          },
        ]
      }
    />
  );
}
