import { put } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import type { SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { routeInFront } from '@/navigation/routeInFront';
import { tellFailure } from '@/services/answers/askAndTell';
import { failureText } from '@/services/answers/failureText';

export const failedSaveText = (problem?: Problem) => problem?.violations?.[0]?.title || failureText(problem, 'detail');

/** The pop-up shows a failure under its field. A member who has closed it meanwhile is told here. */
export function* tellFailedSave({ payload }: ReturnType<typeof SavedSearchSlice.actions.saveSearchFailure>) {
  const route = routeInFront();
  if (!route || route.name === 'SAVE_SEARCH_POPUP') return;
  // A violation may quote the name that the member has typed.
  yield* put(tellFailure({ toast: 'search save', text: escapeMarkup(failedSaveText(payload.error)) }));
}
