/*
 * Loads the activity categories from the platform into the store and keeps a copy on the device.
 * The copy is read before the request goes out, so that a failure can be answered with it at once.
 * Only a list that the platform has just sent is written back.
 */
import { call } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import type { PlatformClient } from '@/services/platform/platformClient';
import { apiT } from '@/services/texts';
import { type ActivityCategory, normalizeActivityCategories } from '../model/ActivityCategory';
import { ActivityCategorySlice } from '../store/ActivityCategorySlice';

export const ACTIVITY_CATEGORY_KEY = 'ACTIVITY_CATEGORY_KEY';

const { activityCategoriesSuccess, activityCategoriesFailure } = ActivityCategorySlice.actions;

async function getActivityCategoryFromLocalStorage() {
  try {
    const copy: unknown = JSON.parse((await keyValueStore.get(ACTIVITY_CATEGORY_KEY)) ?? '');
    // Only the outer shape is checked: parsed content that isn't an array counts as no copy, but
    // the entries are taken as they are.
    return Array.isArray(copy) ? (copy as ActivityCategory[]) : undefined;
  } catch {
    return undefined;
  }
}

const setActivityCategoryOnLocalStorage = (categories: ActivityCategory[]) =>
  keyValueStore
    .set(ACTIVITY_CATEGORY_KEY, JSON.stringify(categories))
    .catch((error) => logger.debug('Failed to save activityCategory to localStorage', error));

/** The last list that came stays on the device, also after a logout, and stands in when the platform gives none. */
export function* refreshActivityCategory(platform: PlatformClient) {
  const copy = yield* call(getActivityCategoryFromLocalStorage);
  // With a copy at hand a failure is dispatched as a success, so the store shows an error only
  // when there is no list at all.
  const failure = (problem?: Problem) =>
    copy ? activityCategoriesSuccess(copy) : activityCategoriesFailure(problem?.detail || apiT('errors.default'));
  let loadedCategories: ActivityCategory[] | undefined;

  yield* ask(() => platform.getActivityCategories(), {
    failure,
    success(body) {
      // An answer that succeeded but brought no array is handled like a refusal, so it can't
      // replace the stored copy.
      if (!Array.isArray(body)) return failure();
      loadedCategories = normalizeActivityCategories(body);
      return activityCategoriesSuccess(loadedCategories);
    },
  });
  // Comes after the request, so a slow or failing write can't hold the categories back. When the
  // copy stood in, the variable is still unset and nothing is written.
  if (loadedCategories) yield* call(setActivityCategoryOnLocalStorage, loadedCategories);
}
