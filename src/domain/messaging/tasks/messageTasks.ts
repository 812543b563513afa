import { put, select } from 'typed-redux-saga';
import { storeAccess } from '@/core/storeAccess';
import { routeInFront } from '@/navigation/routeInFront';
import type { RouteParams } from '@/navigation/RouteParams';
import { readFileBytes } from '@/platform/files/readFileBytes';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { extractErrorMessage, serviceFailureText } from '@/services/microservices/extractErrorMessage';
import type { realtimeActions } from '@/services/realtime/realtimeActions';
import type { BareClient } from '@/services/upload/bareApi';
import { normalizeMessage, toMessageRequest, type LocalMessage, type MessagingApiMessage } from '../model/Message';
import { unsentOf } from '../model/Thread';
import { MessagingSelectors, MessagingSlice } from '../store/MessagingSlice';
import { t } from '../texts';

const { actions } = MessagingSlice;

/** In its own conversation, a message says by itself that it has failed. */
function isToldByItself(conversationId: string) {
  const route = routeInFront();
  const params = route?.params as RouteParams['CONVERSATION_SCREEN'] | undefined;
  return !route || (route.name === 'CONVERSATION_SCREEN' && params?.conversationId === conversationId);
}

/** The socket may bring back a message whose answer is lost. */
function hasArrived({ id, conversationId }: LocalMessage) {
  const state = storeAccess.getState();
  const unsent = unsentOf(MessagingSelectors.messagesById(state, conversationId));
  return !!MessagingSelectors.conversationById(state, conversationId) && !unsent.some(({ item }) => item.id === id);
}

export function* sendMessage(
  messaging: ServiceClient,
  { payload: { conversationId, message: localMessage } }: ReturnType<typeof actions.sendMessage>,
) {
  const post = () =>
    messaging.post<MessagingApiMessage>('/conversations/{conversationId}/messages', {
      path: { conversationId },
      data: toMessageRequest(localMessage),
    });
  // One name for all: what is written on a poor network fails together.
  const failureToast = {
    toast: 'unsent messages',
    title: t('sendFailed'),
    text: serviceFailureText,
    duration: BRIEF_MS,
  };
  yield* askAndTell(failureToast, post, {
    success(stored) {
      const destinationUrl = stored.attachment?.uploadUrl;
      const { url: fileUri, mime } = localMessage.attachment ?? {};
      const ids = { conversationId: stored.conversationId, localId: localMessage.id, messageId: stored.id };
      return [
        destinationUrl && fileUri && mime ? actions.uploadAttachment({ ...ids, destinationUrl, fileUri, mime }) : false,
        actions.messageSentSuccess({ message: normalizeMessage(stored), localMessage }),
      ];
    },
    failure: (problem, status) =>
      actions.messageSentFailure({ error: extractErrorMessage(problem, status), conversationId, localMessage }),
    isShown: () => isToldByItself(conversationId) || hasArrived(localMessage),
    needsBody: true,
  });
}

export function* uploadAttachment(bare: BareClient, { payload }: ReturnType<typeof actions.uploadAttachment>) {
  const { destinationUrl, fileUri, mime, ...ids } = payload;
  const request = new AbortController();
  const { signal } = request;

  function onUploadProgress({ loaded, total }: { loaded: number; total?: number }) {
    if (signal.aborted || !total) return;
    storeAccess.dispatch(actions.uploadProgress({ ...ids, progress: Math.round((100 * loaded) / total) }));
  }
  const options = { headers: { 'Content-Type': mime }, signal, onUploadProgress };

  try {
    const upload = async () => bare.put(destinationUrl, await readFileBytes(fileUri), options);
    // The message itself goes on saying that its file is missing: the reason needn't lie over the newest ones for ever.
    const failureToast = { toast: `upload of ${ids.messageId}`, text: serviceFailureText, duration: BRIEF_MS };
    yield* askAndTell(failureToast, upload, {
      success: () => actions.uploadSuccess(ids),
      failure: (_problem, _status, error) => actions.uploadFailure({ ...ids, error }),
    });
  } finally {
    // A logout stops the transfer, and no late report undoes its outcome.
    request.abort();
  }
}

/** In a conversation that isn't held, the message comes with the conversation. */
export function* receiveMessage({ payload }: ReturnType<typeof realtimeActions.messageAdded>) {
  const message = normalizeMessage(payload.message as MessagingApiMessage);
  const { conversationId } = message;
  const isLoaded = yield* select(MessagingSelectors.conversationById, conversationId);
  yield* put(isLoaded ? actions.pushMessage({ ...payload, message }) : actions.requestConversation({ conversationId }));
}

export function* receiveMessageUpdate({ payload }: ReturnType<typeof realtimeActions.messageUpdated>) {
  yield* put(actions.updateMessage({ ...payload, message: normalizeMessage(payload.message as MessagingApiMessage) }));
}
