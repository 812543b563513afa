import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import type { RouteParams } from '../RouteParams';
import type { OpenedBooking } from './bookings';

declare module '../RouteParams' {
  interface RouteParams {
    SUPPORT_MESSAGE: {
      defaultTopic?: Refined<'SupportMessageTopic'>;
      defaultMessage?: string;
      reportedConversation?: Refined<'Conversation', { id: string }>;
      reportedClassifiedId?: string;
      reportedBooking?: OpenedBooking;
      reportedReviewId?: string;
      onSuccessCallback?: () => void;
    };
  }
}

export const navigateToSupportMessageAction = destination('SUPPORT_MESSAGE', {
  key: ({ defaultMessage, reportedClassifiedId }) => defaultMessage ?? reportedClassifiedId,
  params: (params: RouteParams['SUPPORT_MESSAGE'] = {}) => ({
    defaultTopic: params.defaultTopic,
    defaultMessage: params.defaultMessage,
    reportedConversation: params.reportedConversation,
    reportedClassifiedId: params.reportedClassifiedId,
    reportedBooking: params.reportedBooking,
    reportedReviewId: params.reportedReviewId,
    onSuccessCallback: params.onSuccessCallback,
  }),
});

export const navigateToHelp = destination('HELP');
