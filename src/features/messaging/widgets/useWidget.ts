import type { ComponentType } from 'react';
import { useTypedSelector } from '@/core/useTypedSelector';
import { oldestOf } from '@/domain/messaging/model/Thread';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { bookingWidgets } from './bookingWidgets';
import { CalendarQuestionWidget } from './CalendarQuestionWidget';
import { chooseWidget } from './chooseWidget';
import type { WidgetProps } from './ConversationWidget';
import { TenantProfileWidget, useTenantProfileWidget } from './TenantProfileWidget';
import { conversationScreenT } from './texts';
import { selectAreBookingsKnown, selectLatestBooking, useOwnConversation } from './useConversationBooking';

const WIDGETS = { ...bookingWidgets, CalendarQuestionWidget, TenantProfileWidget };

/** A card to draw (a plain function), or the text of a notice. */
export type Widget = ComponentType<WidgetProps> | { text: string };

/** What the conversation of the screen around the caller shows under its newest message, if anything. */
export function useWidget(): Widget | undefined {
  const { conversationId, conversation, memberId, isMyAd } = useOwnConversation();
  const areInvitationsOn = !!useFeatureFlag(NewFeaturesEnum.VACATION_RENTALS_MESSAGING_WIDGET_BOOKING_INVITE)?.isUsed;
  const hasTenantProfile = useTenantProfileWidget().isDisplayable;

  const name = useTypedSelector((state) => {
    const first = oldestOf(MessagingSelectors.messagesById(state, conversationId))?.item;
    return chooseWidget({
      conversation,
      isHost: isMyAd,
      hasWrittenFirst: !!first && first.from === memberId,
      booking: selectLatestBooking(state, conversationId),
      areBookingsKnown: selectAreBookingsKnown(state, conversation),
      classified: conversation?.fullClassified?.item,
      areInvitationsOn,
      hasTenantProfile,
      now: Date.now(),
    });
  });

  if (name === 'scoutingNotice') return { text: conversationScreenT('systemMessage.proRealEstateScouting.text') };
  return name && WIDGETS[name];
}
