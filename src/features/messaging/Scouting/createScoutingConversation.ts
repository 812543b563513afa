import { ask } from '@/core/ask';
import { ScoutingConversationSlice } from '@/domain/messaging/store/ScoutingConversationSlice';
import { errorToast } from '@/domain/messaging/tasks/failing';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';

const { actions } = ScoutingConversationSlice;

export function* createScoutingConversation(
  platform: PlatformClient,
  { payload: { body, classifiedId } }: ReturnType<typeof actions.createScoutingConversationRequest>,
) {
  yield* ask(() => platform.createScoutingConversation({ body, classifiedId }), {
    success: (answer) => actions.createScoutingConversationSuccess({ ...answer, classifiedId }),
    failure: (error) => [
      actions.createScoutingConversationFailure({ classifiedId, error }),
      errorToast(error?.violations?.[0]?.message || failureText(error)),
    ],
  });
}
