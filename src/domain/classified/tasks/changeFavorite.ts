import type { PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { ClassifiedKeys } from '../model/records/sharedFields';
import { FavoriteClassifiedsSlice } from '../store/FavoriteClassifiedsSlice';
import { ClassifiedsSlice, SearchClassifiedsSlice } from '../store/lists/classifiedListSlices';

const { actions } = FavoriteClassifiedsSlice;
const LISTS = [ClassifiedsSlice.actions, SearchClassifiedsSlice.actions];

type Failure = typeof actions.failureAddFavoriteClassifieds | typeof actions.failureRemoveFavoriteClassifiedsReducer;

const refusing = (failure: Failure, ad: ClassifiedKeys) => (problem: Problem | undefined) => {
  const text = failureText(problem);
  // An error stays until it is dismissed: hearts refused for one reason share one toast.
  return [
    failure({ ...ad, error: text }),
    ToastSlice.actions.pushError({ message: { text }, uuid: `favorite ${text}` }),
  ];
};

const addFavorite = (platform: PlatformClient, { slug, uuid }: ClassifiedKeys) =>
  ask(() => platform.addFavoriteClassified({ slug }), {
    success: () => [
      actions.successAddFavoriteClassifieds({ slug, uuid }),
      ...LISTS.map((list) => list.addFavoriteToClassifieds({ slug })),
    ],
    failure: refusing(actions.failureAddFavoriteClassifieds, { slug, uuid }),
  });

const removeFavorite = (platform: PlatformClient, { slug, uuid }: ClassifiedKeys) =>
  ask(() => platform.removeFavoriteClassified({ slug }), {
    success: () => [
      actions.successRemoveFavoriteClassifiedsReducer({ slug, uuid }),
      ...LISTS.map((list) => list.removeFavoriteFromClassifieds({ slug })),
    ],
    failure: refusing(actions.failureRemoveFavoriteClassifiedsReducer, { slug, uuid }),
  });

/** One worker for both ways, so that the late answer to a tap can't turn back a heart that was tapped again. */
export function* changeFavorite(platform: PlatformClient, { type, payload }: PayloadAction<ClassifiedKeys>) {
  yield* (type === actions.requestAddFavorite.type ? addFavorite : removeFavorite)(platform, payload);
}
