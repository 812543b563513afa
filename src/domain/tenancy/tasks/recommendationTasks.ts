import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { serviceFailureText } from '@/services/microservices/extractErrorMessage';
import type { Recommendation, RecommendationRequest } from '../model/TenantProfile';
import { TenantProfileSlice } from '../store/TenantProfileSlice';
import { successToast } from './successToast';
import { t } from './texts';

const { actions } = TenantProfileSlice;
const RECOMMENDATION_PATH = '/public/recommendations/{id}';

/** One toast for each recommendation or request: a member may be at several. */
const failureToast = (toast: string, text: string | typeof serviceFailureText = serviceFailureText) => ({
  toast,
  text,
  duration: BRIEF_MS,
});

export function* postRecommendationRequest(
  rentals: ServiceClient,
  { payload: data }: ReturnType<typeof actions.postRecommendationRequest>,
) {
  const { memberTo } = data;
  const send = () => rentals.post<RecommendationRequest>('/public/recommendation_requests', { data });
  yield* askAndTell(failureToast(`recommendation asked of ${memberTo}`), send, {
    needsBody: true,
    success: () => [actions.postRecommendationRequestSuccess({ memberTo }), successToast(t('recommendationRequested'))],
    failure: (_, __, error) => actions.postRecommendationRequestFailure({ memberTo, error }),
  });
}

export function* requestRecommendationRequestById(
  rentals: ServiceClient,
  { payload: { recommendationRequestId } }: ReturnType<typeof actions.requestRecommendationRequestById>,
) {
  const params = { path: { id: recommendationRequestId } };
  const read = () => rentals.get<RecommendationRequest>('/public/recommendation_requests/{id}', params);
  yield* askAndTell(failureToast('recommendation request'), read, {
    needsBody: true,
    success: (recommendationRequest) =>
      actions.requestRecommendationRequestByIdSuccess({ recommendationRequestId, recommendationRequest }),
    failure: (_, __, error) => actions.requestRecommendationRequestByIdFailure({ recommendationRequestId, error }),
  });
}

export function* patchRecommendation(
  rentals: ServiceClient,
  { payload: { id, content } }: ReturnType<typeof actions.patchRecommendation>,
) {
  const send = () => rentals.patch<Recommendation>(RECOMMENDATION_PATH, { path: { id }, data: { content } });
  yield* askAndTell(failureToast(`recommendation ${id}`), send, {
    needsBody: true,
    success: (recommendation) => actions.patchRecommendationSuccess({ id, recommendation }),
    failure: (_, __, error) => actions.patchRecommendationFailure({ id, error }),
  });
}

export function* deleteRecommendation(
  rentals: ServiceClient,
  { payload: { recommendationId: id } }: ReturnType<typeof actions.deleteRecommendation>,
) {
  const about = { recommendationId: id };
  const send = () => rentals.delete(RECOMMENDATION_PATH, { path: { id } });
  yield* askAndTell(failureToast(`recommendation ${id}`, t('deleteRecommendationError')), send, {
    success: () => [actions.deleteRecommendationSuccess(about), successToast(t('deleteRecommendationSuccess'))],
    failure: (_, __, error) => actions.deleteRecommendationFailure({ ...about, error }),
  });
}

export function* changeRecommendationVisibility(
  rentals: ServiceClient,
  { payload: change }: ReturnType<typeof actions.changeRecommendationVisibility>,
) {
  const { recommendationId: id, isHidden } = change;
  const params = { path: { id }, data: { visibility: isHidden ? 'hidden' : 'visible' } };
  const send = () => rentals.post('/public/recommendations/{id}/visibility', params);
  yield* askAndTell(failureToast(`visibility of ${id}`, t('changeRecommendationVisibilityError')), send, {
    success: () => actions.changeRecommendationVisibilitySuccess(change),
    failure: (_, __, error) => actions.changeRecommendationVisibilityFailure({ ...change, error }),
  });
}
