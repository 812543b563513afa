import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingInviteCalendarModal } from '@/domain/bookings/components/calendar/sheets/BookingInviteCalendarModal';
import { BookingCreationSelectors } from '@/domain/bookings/store/BookingCreationSlice';
import { BookingInvitesSelectors } from '@/domain/bookings/store/rlx/BookingInvitesSlice';
import { URLS } from '@/links/addresses/URLS';
import {
  navigateToBookingCreationFlowForSpecificBooking,
  navigateToBookingDetailAction,
} from '@/navigation/destinations/bookings';
import { IconCalendar } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import type { EventName, EventProperties } from '@/tracking/EventTypes';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useModal } from '@/ui/sheet/useModal';
import { WebviewModal } from '@/webview/WebviewModal';
import { ConversationWidget, type WidgetProps } from './ConversationWidget';
import { conversationScreenT as t } from './texts';
import { useConversationBooking } from './useConversationBooking';
import { DefaultActionComponent, type WidgetAction } from './widgetButtons';

type WithoutPrefix<Key> = Key extends `systemMessage.${infer Rest}` ? Rest : never;
type TextKey = WithoutPrefix<Parameters<typeof t>[0]>;
type Target = 'booking' | 'calendar' | 'bookingFlow' | 'invitation' | 'article';

export interface BookingWidgetRow {
  text: TextKey;
  action?: { text: TextKey; opens: Target };
  viewedEvent?: [EventName, EventProperties];
}

/** Draws one row of `bookingWidgets`, with the sheet that its button may open. */
export function BookingWidget({ text, action, viewedEvent, ...frame }: BookingWidgetRow & WidgetProps) {
  const dispatch = useDispatch();
  const { booking, conversation, classified, isMyAd, dateFrom, dateEnd, onNavigateToClassified } =
    useConversationBooking();
  const isBookingLoading = useTypedSelector(BookingCreationSelectors.isFetching);
  const invite = { classifiedId: classified.uuid ?? '', tenantId: conversation?.correspondant?.uuid ?? '' };
  const isInviting = useTypedSelector((state) => BookingInvitesSelectors.createStatus(state, invite) === 'PENDING');
  const sheet = useModal();

  useEffect(() => {
    if (viewedEvent) trackQvlEvent(...viewedEvent);
  }, [viewedEvent]);

  const icon = <IconCalendar size={14} color={COLORS.WHITE} />;
  const buttons: Record<Target, WidgetAction> = {
    booking: { onPress: () => booking && dispatch(navigateToBookingDetailAction(booking)) },
    calendar: { icon, onPress: onNavigateToClassified },
    bookingFlow: {
      icon,
      isLoading: isBookingLoading,
      onPress: () => booking && dispatch(navigateToBookingCreationFlowForSpecificBooking(booking.uuid)),
    },
    invitation: {
      isLoading: isInviting,
      isDisabled: isInviting,
      onPress() {
        trackQvlEvent('messaging - calendar pop-up viewed', { is_owner: true });
        sheet.open();
      },
    },
    article: { onPress: () => sheet.open() },
  };
  const button = action && { ...buttons[action.opens], text: t(`systemMessage.${action.text}`) };

  // Whatever a text calls it, the name is the other party's.
  const name = (isMyAd ? booking?.tenant : booking?.landlord)?.fullName ?? '';
  const values = { hostname: name, hostName: name, tenantName: name, dateFrom, dateEnd };

  return (
    <>
      <ConversationWidget
        {...frame}
        text={t(`systemMessage.${text}`, values)}
        actionComponent={button && (({ minimize }) => <DefaultActionComponent action={button} onMinimize={minimize} />)}
      />
      {action?.opens === 'invitation' && !!classified.uuid && (
        <BookingInviteCalendarModal
          newClassified={{ uuid: classified.uuid, currency: classified.currency }}
          correspondant={conversation?.correspondant}
          isVisible={sheet.isVisible}
          onClose={sheet.handleClose}
        />
      )}
      {action?.opens === 'article' && (
        <WebviewModal
          aria-label={t(`systemMessage.${action.text}`)}
          initialUrl={URLS.BLOG_BOOKING}
          enableAutomaticDeeplink={false}
          isVisible={sheet.isVisible}
          onVisibilityChange={sheet.handleClose}
        />
      )}
    </>
  );
}
