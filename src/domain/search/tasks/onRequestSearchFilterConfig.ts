import { put, select } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { featureFlagSelectors } from '@/flags/FeatureFlagSlice';
import { i18n } from '@/i18n/i18n';
import { getClassifiedSearchFiltersConfig } from '../model/config/getClassifiedSearchFiltersConfig';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '../store/ClassifiedFiltersSlice';

const { requestConfigSuccess, requestConfigFailure } = ClassifiedFiltersSlice.actions;

/** No server is asked: the configuration is built here, from the flags and in the member's language. */
export function* onRequestSearchFilterConfig() {
  try {
    const features = yield* select(featureFlagSelectors.featuresList);
    const flags = Object.fromEntries(features.map(({ id, isUsed }) => [id, isUsed]));
    yield* put(requestConfigSuccess({ ...getClassifiedSearchFiltersConfig(flags), language: i18n.language }));
  } catch (error) {
    logger.error('onRequestSearchFilterConfig saga: ', error);
    yield* put(requestConfigFailure());
  }
}

/** Follows a member who has changed the language of their profile. */
export function* renewConfigInLanguage() {
  const language = yield* select(ClassifiedFiltersSelectors.configLanguage);
  if (language && language !== i18n.language) yield* onRequestSearchFilterConfig();
}
