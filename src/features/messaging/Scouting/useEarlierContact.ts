import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedConversationSelectors,
  ClassifiedConversationSlice,
} from '@/domain/classified/store/details/relatedRecordSlices';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import { useKnown } from '@/ui/hooks/useKnown';

/** The conversation that the professional has with the owner about this ad, once it is known whether there is one. */
export function useEarlierContact(classifiedId = '', ownerId = '') {
  const dispatch = useDispatch();
  const conversationId = useTypedSelector((state) =>
    MessagingSelectors.conversationIdAbout(state, classifiedId, ownerId),
  );
  const status = useTypedSelector((state) => ClassifiedConversationSelectors.statusType(state, classifiedId));

  // A card doesn't always name the owner. The ad's record does, and comes meanwhile.
  const canAsk = !!classifiedId && !!ownerId;
  const isKnown = !canAsk || !!conversationId || status === 'RESOLVED';
  const ask = () =>
    dispatch(ClassifiedConversationSlice.actions.requestClassifiedConversation({ classifiedId, ownerId }));
  return { conversationId, ...useKnown({ isKnown, status, ask }, canAsk) };
}
