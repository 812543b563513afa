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

interface LostMessage {
  text?: string;
  /** Whether there was a conversation before it, if that was known. */
  hadWritten?: boolean;
}

/**
 * The conversation that the member has with the owner about this ad, once it is known whether there is one. After a `lost`
 * message, which may have arrived, only the one that it has reached: an older conversation ends on other words.
 */
export function useEarlierContact(classifiedId = '', ownerId = '', lost?: LostMessage) {
  const dispatch = useDispatch();
  const conversationId = useTypedSelector((state) => {
    const id = MessagingSelectors.conversationIdAbout(state, classifiedId, ownerId);
    if (!lost?.text || lost.hadWritten === false) return id;
    const { messages } = ClassifiedConversationSelectors.conversation(state, classifiedId) ?? {};
    const newest = messages?.at(-1) ?? MessagingSelectors.lastMessageById(state, id);
    const isOlder = newest ? newest.text.trim() !== lost.text.trim() : lost.hadWritten;
    return isOlder ? undefined : id;
  });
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
