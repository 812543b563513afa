import { call, race, select, take } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ClassifiedSearchFiltersConfigHelper } from '../model/filters/ClassifiedSearchFiltersConfigHelper';
import { ClassifiedFiltersSelectors } from '../store/ClassifiedFiltersSlice';
import { SuggestedSearchSlice } from '../store/SuggestedSearchSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    /** Each `name` is the id of a category, maybe of one that this version doesn't know. */
    getSuggestedCategories: { name: string }[];
  }
}

const { getSuggestedSearchRequest, getSuggestedSearchSuccess, getSuggestedSearchError } = SuggestedSearchSlice.actions;

function* suggestCategories(platform: PlatformClient, terms: string) {
  const { filters } = yield* select(ClassifiedFiltersSelectors.filterConfig);

  yield* ask(() => platform.getSuggestedCategories({ q: terms, limit: 3, exclude: [CategoryEnum.VACATIONS_RENTALS] }), {
    success: (suggestions) =>
      getSuggestedSearchSuccess({
        suggestedSearchList: suggestions
          .flatMap(({ name }) => ClassifiedSearchFiltersConfigHelper.getCategoryInfoById(name, filters) ?? [])
          .map(({ value }) => ({ search: { category: value as CategoryEnum, terms } })),
      }),
    failure: (problem) => getSuggestedSearchError({ error: failureText(problem) }),
    thrown: ({ message }) => getSuggestedSearchError({ error: message }),
  });
}

/** Once the member types on, the answer is dropped: its rows would search for words that are no longer there. */
export function* getSuggestedSearch(platform: PlatformClient, action: ReturnType<typeof getSuggestedSearchRequest>) {
  yield* race([call(suggestCategories, platform, action.payload.searchQuery), take(getSuggestedSearchRequest.type)]);
}
