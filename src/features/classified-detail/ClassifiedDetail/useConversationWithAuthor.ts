import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedConversationSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';

/** The id of the member's conversation about the ad. One that they have just begun is held before the service tells of it. */
export function useConversationWithAuthor() {
  const { uuid, user } = useClassifiedContext().classified ?? {};
  return useTypedSelector(
    (state) =>
      ClassifiedConversationSelectors.conversation(state, uuid)?.id ??
      MessagingSelectors.conversationAbout(state, uuid, user?.uuid)?.id,
  );
}
