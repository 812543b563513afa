/*
 * Loads, saves, switches and deletes saved searches, and turns each answer into an action of their
 * slice. Loading and saving use `ask` and leave an error to the slice alone, while a switch or a
 * deletion goes through `askAndTell`, which also gets a toast for the failure. The filter
 * configuration is read before a call, since records need it on their way in and filters on their
 * way out.
 */
import { put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { formatPayload, normalizeSavedSearch, SavedSearchHelper } from '../model/saved/SavedSearchHelper';
import { ClassifiedFiltersSelectors } from '../store/ClassifiedFiltersSlice';
import { SavedSearchSelectors, SavedSearchSlice } from '../store/SavedSearchSlice';
import { t } from './texts';

const { actions } = SavedSearchSlice;

/**
 * Named after the search, so failures of two searches are two different toasts.
 */
const failureToast = (id: string) => ({ toast: `saved search ${id}`, text: t('feedback.error.text') });

export function* getSavedSearchList(platform: PlatformClient) {
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  const config = yield* select(ClassifiedFiltersSelectors.filterConfig);

  yield* ask(() => platform.getSavedSearchList({ 'owner.vanity': vanity ?? '' }), {
    // The slice wants the newest first. `map` has already made a new array, so `reverse` leaves
    // the answer itself untouched.
    success: (oldestFirst) =>
      actions.getSavedSearchListSuccess({
        list: oldestFirst.map((record) => normalizeSavedSearch(record, config)).reverse(),
      }),
    failure: (error) => actions.getSavedSearchListFailure({ error }),
  });
}

/** A list that is on its way may have been read before this change, and would undo it on screen. */
export function* renewSavedSearchList() {
  // Does nothing when no list is being fetched, as the slice then holds the change already.
  if (yield* select(SavedSearchSelectors.isFetching)) yield* put(actions.getSavedSearchListRequest());
}

export function* saveSearch(
  platform: PlatformClient,
  { payload: { formId, activeFilters, currentSearchName } }: ReturnType<typeof actions.saveSearchRequest>,
) {
  // Comes from the search now in the store, so the filters to save should be those that gave these
  // results. It decides whether the new search may alert.
  const hasTooManyResults = yield* select(SearchClassifiedsSelectors.hasTooManyResults);
  const config = yield* select(ClassifiedFiltersSelectors.filterConfig);
  // Called within the request, so both conversions run there: first the filters become a named
  // search, then that becomes the body for the service.
  const body = () =>
    SavedSearchHelper.toApiModel(formatPayload(activeFilters, currentSearchName, hasTooManyResults, config), config);

  yield* ask(() => platform.saveSearch(body()), {
    success: (record) => actions.saveSearchSuccess({ formId, savedSearch: normalizeSavedSearch(record, config) }),
    // The form's id goes back with the error, and no toast is raised: the form itself shows what
    // was wrong, such as a name already in use.
    failure: (error) => actions.saveSearchFailure({ formId, error }),
  });
}

export function* updateAlertPreference(
  platform: PlatformClient,
  { payload: { id, notificationEnabled } }: ReturnType<typeof actions.updateAlertPreferenceRequest>,
) {
  // The action carries the value before the switch, so it is inverted here: true sends false. The
  // same object then updates the slice, whereas a failure carries no setting and the old value
  // stays.
  const newSetting = { id, notificationEnabled: !notificationEnabled };
  yield* askAndTell(failureToast(id), () => platform.updateAlertPreference(newSetting), {
    success: () => actions.updateAlertPreferenceSuccess(newSetting),
    failure: (error) => actions.updateAlertPreferenceFailure({ id, error }),
  });
}

export function* deleteSearch(
  platform: PlatformClient,
  { payload: { id } }: ReturnType<typeof actions.deleteSearchRequest>,
) {
  yield* askAndTell(failureToast(id), () => platform.deleteSearch(id), {
    // Two actions follow one answer: the row leaves the list, then the member is told.
    success: () => [
      actions.deleteSearchSuccess(id),
      ToastSlice.actions.pushValidation({
        message: { title: t('feedback.success.title'), text: t('feedback.success.text') },
      }),
    ],
    failure: (error) => actions.deleteSearchFailure({ id, error }),
  });
}
