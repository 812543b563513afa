import { isAnyOf, type Action } from '@reduxjs/toolkit';
import { actionChannel, flush, put } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import {
  normalizeProfileBookmarkList,
  normalizeProfileBookmarkResponse,
  type ProfileBookmark,
} from '@/domain/pros/model/ProfileBookmark';
import { ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import { failureToast } from '@/domain/pros/tasks/failureToast';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';

const bookmarks = ProfileBookmarksSlice.actions;
const { createProfileBookmarkRequest: add, removeProfileBookmarkRequest: remove } = bookmarks;
const heartToast = failureToast('pro bookmark');

type Press = ReturnType<typeof add | typeof remove>;

const isPress = isAnyOf(add, remove);

export const pressedProfileId = (press: Press) =>
  add.match(press) ? press.payload.profileId : press.payload.profileBookmark.profile.profileId;

export function* getProfileBookmarks(
  platform: PlatformClient,
  { payload: { memberId } }: ReturnType<typeof bookmarks.getProfileBookmarksRequest>,
) {
  yield* ask(() => platform.getProfileBookmarks({ memberIds: [memberId] }), {
    success: (list) => bookmarks.getProfileBookmarksSuccess({ items: normalizeProfileBookmarkList(list) }),
    failure: (error = unknownProblem()) => bookmarks.getProfileBookmarksFailure({ error }),
  });
}

/** Like the removal, it gives the bookmark that the service holds afterwards. */
function* createProfileBookmark(platform: PlatformClient, profileId: string) {
  let created: ProfileBookmark | undefined;
  yield* ask(() => platform.createProfileBookmark({ profileId }), {
    success(body) {
      created = normalizeProfileBookmarkResponse(body);
      return bookmarks.createProfileBookmarkSuccess({ profileBookmarkItem: created });
    },
    failure: (error) => [bookmarks.createProfileBookmarkFailure({ error, profileId }), heartToast.show(error)],
  });
  return created;
}

function* removeProfileBookmark(platform: PlatformClient, profileBookmark: ProfileBookmark) {
  let kept: ProfileBookmark | undefined;
  yield* ask(() => platform.removeProfileBookmark({ profileBookmarkId: profileBookmark.id }), {
    success: () => bookmarks.removeProfileBookmarkSuccess({ profileBookmark }),
    failure(error) {
      kept = profileBookmark;
      return [bookmarks.removeProfileBookmarkFailure({ error, profileBookmark }), heartToast.show(error)];
    },
  });
  return kept;
}

/**
 * Follows one professional's heart. A removal needs the id that the creation brings, so presses that come during a
 * call wait for its answer, and only the last of them counts.
 */
export function* followHeart(platform: PlatformClient, first: Press) {
  const profileId = pressedProfileId(first);
  const later = yield* actionChannel<Press>(
    (action: Action) => isPress(action) && pressedProfileId(action) === profileId,
  );
  let saved = remove.match(first) ? first.payload.profileBookmark : undefined;
  let last: Press | undefined = first;

  try {
    yield* put(heartToast.withdraw());
    while (last && add.match(last) !== !!saved) {
      saved = yield* saved ? removeProfileBookmark(platform, saved) : createProfileBookmark(platform, profileId);
      last = (yield* flush(later)).at(-1);
    }
  } finally {
    later.close();
  }
}
