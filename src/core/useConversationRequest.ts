import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useActionObserver } from './actionObserver/useActionObserver';
import { conversationRequestEnded, createConversationRequest } from './createConversationRequest';

/** For a button that opens the conversation with a member, about an ad if there is one: it spins until that opens. */
export function useConversationRequest() {
  const dispatch = useDispatch();
  const [awaitedMemberId, setAwaitedMemberId] = useState<string>();
  useActionObserver(conversationRequestEnded, ({ payload }) => {
    if (payload.correspondantId === awaitedMemberId) setAwaitedMemberId(undefined);
  });

  function contact(request: Parameters<typeof createConversationRequest>[0]) {
    setAwaitedMemberId(request.correspondantId);
    dispatch(createConversationRequest(request));
  }
  return { contact, isContacting: !!awaitedMemberId };
}
