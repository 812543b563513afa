import { ask } from '@/core/ask';
import { isCategory } from '@/domain/classified/model/categories/categoryGroups';
import type { PlatformClient } from '@/services/platform/platformClient';
import { SuggestedCategoriesSlice } from '../store/SuggestedCategoriesSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getSuggestedCategories: { name: string }[];
  }
}

const { actions } = SuggestedCategoriesSlice;

export function* getSuggestedCategories(
  platform: PlatformClient,
  { payload: { title } }: ReturnType<typeof actions.suggestedCategoriesRequest>,
) {
  yield* ask(() => platform.getSuggestedCategories({ q: title }), {
    success: (found) =>
      actions.suggestedCategoriesSuccess({ title, items: found.map(({ name }) => name).filter(isCategory) }),
    failure: (problem) => actions.suggestedCategoriesFailure({ title, error: problem?.message }),
  });
}
