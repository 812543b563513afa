import { put, select } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { featureFlagSelectors } from '@/flags/FeatureFlagSlice';
import { getClassifiedSearchFiltersConfig } from '../model/config/getClassifiedSearchFiltersConfig';
import { ClassifiedFiltersSlice } from '../store/ClassifiedFiltersSlice';

const { requestConfigSuccess, requestConfigFailure } = ClassifiedFiltersSlice.actions;

/** No server is asked: the configuration is built here, from the flags and in the member's language. */
export function* onRequestSearchFilterConfig() {
  try {
    const features = yield* select(featureFlagSelectors.featuresList);
    const flags = Object.fromEntries(features.map(({ id, isUsed }) => [id, isUsed]));
    yield* put(requestConfigSuccess(getClassifiedSearchFiltersConfig(flags)));
  } catch (error) {
    logger.error('onRequestSearchFilterConfig saga: ', error);
    yield* put(requestConfigFailure());
  }
}
