import type { Problem } from '@/core/ApiResponse';
import { ClassifiedConversationSlice } from '@/domain/classified/store/details/relatedRecordSlices';
import { ScoutingConversationSlice } from '@/domain/messaging/store/ScoutingConversationSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { askAndTell } from '@/services/answers/askAndTell';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';

const { actions } = ScoutingConversationSlice;
const { classifiedConversationSuccess } = ClassifiedConversationSlice.actions;

const scoutingFailureText = (problem?: Problem) =>
  escapeMarkup(problem?.violations?.[0]?.message ?? '') || failureText(problem);

export const letterToast = (classifiedId = '') => ({ toast: `scouting ${classifiedId}`, text: scoutingFailureText });

export function* createScoutingConversation(
  platform: PlatformClient,
  { payload: { body, classifiedId } }: ReturnType<typeof actions.createScoutingConversationRequest>,
) {
  const send = () => platform.createScoutingConversation({ body, classifiedId });
  yield* askAndTell(letterToast(classifiedId), send, {
    success: ({ conversationId: id, ...answer }) => [
      actions.createScoutingConversationSuccess({ ...answer, conversationId: id, classifiedId }),
      // From here on the ad leads to it, and to no second first message.
      !!id && classifiedConversationSuccess({ classifiedId, conversation: { id, isJustBegun: true } }),
    ],
    failure: (error) => actions.createScoutingConversationFailure({ classifiedId, error }),
  });
}
