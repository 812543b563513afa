import { call, select } from 'typed-redux-saga';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { featureFlagSelectors } from '@/flags/FeatureFlagSlice';
import { init } from './init';

export function* initAnalyticsSaga() {
  const userId = yield* select(CurrentUserSelectors.analyticsId);
  const flags = yield* select(featureFlagSelectors.featuresList);
  yield* call(init, { userId, abTests: FeatureFlagService.getAbTestEvaluations(flags) });
}
