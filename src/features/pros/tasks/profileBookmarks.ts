import { isAnyOf, type Action } from '@reduxjs/toolkit';
import { actionChannel, flush } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import {
  normalizeProfileBookmarkList,
  normalizeProfileBookmarkResponse,
  type ProfileBookmark,
} from '@/domain/pros/model/ProfileBookmark';
import { ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import { askAndTell } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';

const bookmarks = ProfileBookmarksSlice.actions;
const { createProfileBookmarkRequest: add, removeProfileBookmarkRequest: remove } = bookmarks;
const failureToastOf = (profileId: string) => ({ toast: `pro bookmark ${profileId}` });

type HeartPress = ReturnType<typeof add | typeof remove>;

const isHeartPress = isAnyOf(add, remove);

export const pressedProfileId = (press: HeartPress) =>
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
  let createdBookmark: ProfileBookmark | undefined;
  yield* askAndTell(failureToastOf(profileId), () => platform.createProfileBookmark({ profileId }), {
    success(body) {
      createdBookmark = normalizeProfileBookmarkResponse(body);
      return bookmarks.createProfileBookmarkSuccess({ profileBookmarkItem: createdBookmark });
    },
    failure: (error) => bookmarks.createProfileBookmarkFailure({ error, profileId }),
  });
  return createdBookmark;
}

function* removeProfileBookmark(platform: PlatformClient, profileBookmark: ProfileBookmark) {
  let keptBookmark: ProfileBookmark | undefined;
  const send = () => platform.removeProfileBookmark({ profileBookmarkId: profileBookmark.id });
  yield* askAndTell(failureToastOf(profileBookmark.profile.profileId), send, {
    success: () => bookmarks.removeProfileBookmarkSuccess({ profileBookmark }),
    failure(error) {
      keptBookmark = profileBookmark;
      return bookmarks.removeProfileBookmarkFailure({ error, profileBookmark });
    },
  });
  return keptBookmark;
}

/**
 * Follows one professional's heart. A removal needs the id that the creation brings, so presses that come during a
 * call wait for its answer, and only the last of them counts.
 */
export function* followHeartPresses(platform: PlatformClient, firstPress: HeartPress) {
  const profileId = pressedProfileId(firstPress);
  const laterPresses = yield* actionChannel<HeartPress>(
    (action: Action) => isHeartPress(action) && pressedProfileId(action) === profileId,
  );
  let savedBookmark = remove.match(firstPress) ? firstPress.payload.profileBookmark : undefined;
  let lastPress: HeartPress | undefined = firstPress;

  try {
    while (lastPress && add.match(lastPress) !== !!savedBookmark) {
      savedBookmark = yield* savedBookmark
        ? removeProfileBookmark(platform, savedBookmark)
        : createProfileBookmark(platform, profileId);
      lastPress = (yield* flush(laterPresses)).at(-1);
    }
  } finally {
    laterPresses.close();
  }
}
