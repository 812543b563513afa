import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import type { RouteParams } from '../RouteParams';
import type { OpenedBooking } from './bookings';

declare module '../RouteParams' {
  interface RouteParams {
    SUPPORT_MESSAGE: {
      defaultTopic?: Refined<'SupportMessageTopic'>;
      defaultMessage?: string;
      reportedConversation?: Refined<'Conversation', object>;
      reportedClassifiedId?: string;
      reportedBooking?: OpenedBooking;
      reportedReviewId?: string;
      onSuccessCallback?: () => void;
    };
  }
}

export const navigateToSupportMessageAction = destination('SUPPORT_MESSAGE', {
  params: (params?: RouteParams['SUPPORT_MESSAGE']) => ({ ...params }),
});

export const navigateToHelp = destination('HELP');
