import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { Recommendation, RecommendationRequest } from '../model/TenantProfile';
import { TenantProfileSlice } from '../store/TenantProfileSlice';
import { askRentals, errorToast, successToast } from './askRentals';
import { t } from './texts';

const { actions } = TenantProfileSlice;
const RECOMMENDATION = '/public/recommendations/{id}';

export function* postRecommendationRequest(
  rentals: ServiceClient,
  { payload: { recommendationRequest: data } }: ReturnType<typeof actions.postRecommendationRequest>,
) {
  yield* askRentals(() => rentals.post<RecommendationRequest>('/public/recommendation_requests', { data }), {
    needsBody: true,
    success: (created) => [
      actions.postRecommendationRequestSuccess(created),
      successToast(t('recommendationRequested')),
    ],
    failure: (error) => [actions.postRecommendationRequestFailure(error), errorToast(error)],
  });
}

export function* requestRecommendationRequestById(
  rentals: ServiceClient,
  { payload: { recommendationRequestId: id } }: ReturnType<typeof actions.requestRecommendationRequestById>,
) {
  yield* askRentals(
    () => rentals.get<RecommendationRequest>('/public/recommendation_requests/{id}', { path: { id } }),
    {
      needsBody: true,
      success: (recommendationRequest) => actions.requestRecommendationRequestByIdSuccess({ recommendationRequest }),
      failure: (error) => [actions.requestRecommendationRequestByIdFailure(error), errorToast(error)],
    },
  );
}

export function* patchRecommendation(
  rentals: ServiceClient,
  { payload: { id, content } }: ReturnType<typeof actions.patchRecommendation>,
) {
  yield* askRentals(() => rentals.patch<Recommendation>(RECOMMENDATION, { path: { id }, data: { content } }), {
    needsBody: true,
    success: (recommendation) => actions.patchRecommendationSuccess(recommendation),
    failure: (error) => [actions.patchRecommendationFailure(error), errorToast(error)],
  });
}

export function* deleteRecommendation(
  rentals: ServiceClient,
  { payload: { recommendationId: id } }: ReturnType<typeof actions.deleteRecommendation>,
) {
  yield* askRentals(() => rentals.delete(RECOMMENDATION, { path: { id } }), {
    success: () => [actions.deleteRecommendationSuccess(), successToast(t('deleteRecommendationSuccess'))],
    failure: (error) => [actions.deleteRecommendationFailure({ error }), errorToast(t('deleteRecommendationError'))],
  });
}

export function* changeRecommendationVisibility(
  rentals: ServiceClient,
  { payload: change }: ReturnType<typeof actions.changeRecommendationVisibility>,
) {
  const params = {
    path: { id: change.recommendationId },
    data: { visibility: change.isHidden ? 'hidden' : 'visible' },
  };
  yield* askRentals(() => rentals.post('/public/recommendations/{id}/visibility', params), {
    success: () => actions.changeRecommendationVisibilitySuccess(change),
    failure: (error) => [
      actions.changeRecommendationVisibilityFailure({ ...change, error }),
      errorToast(t('changeRecommendationVisibilityError')),
    ],
  });
}
