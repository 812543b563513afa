import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedConversationSelectors,
  ClassifiedConversationSlice,
} from '@/domain/classified/store/details/relatedRecordSlices';
import { useKnown, usePressOnceKnown } from '@/ui/hooks/useKnown';
import { MessagingSelectors } from '../store/MessagingSlice';

/** The conversation that the member has with the owner about this ad, once it is known whether there is one. */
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
    canAsk && dispatch(ClassifiedConversationSlice.actions.requestClassifiedConversation({ classifiedId, ownerId }));
  return { conversationId, ...useKnown({ isKnown, status, ask }, canAsk) };
}

/** The press that sends a first message. `isInDoubt`: one has failed, but its answer alone may have been lost. */
export function usePressToWriteOnce(
  { conversationId, ...contact }: ReturnType<typeof useEarlierContact>,
  isInDoubt: boolean,
  send: () => void,
) {
  // What was known before the message left says nothing of it.
  const askAnew = useEffectEvent(() => contact.status === 'RESOLVED' && contact.retry());
  useEffect(() => {
    if (isInDoubt) askAnew();
  }, [isInDoubt]);
  return usePressOnceKnown(contact, () => {
    if (!conversationId) send();
  });
}
