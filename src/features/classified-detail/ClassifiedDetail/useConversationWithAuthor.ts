import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';

/** The id of the member's conversation about the ad. */
export function useConversationWithAuthor() {
  const { uuid, user } = useClassifiedContext().classified ?? {};
  return useTypedSelector((state) => MessagingSelectors.conversationIdAbout(state, uuid, user?.uuid));
}
