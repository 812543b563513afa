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
const tellingOf = (profileId: string) => ({ toast: `pro bookmark ${profileId}` });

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
  yield* askAndTell(tellingOf(profileId), () => platform.createProfileBookmark({ profileId }), {
    success(body) {
      created = normalizeProfileBookmarkResponse(body);
      return bookmarks.createProfileBookmarkSuccess({ profileBookmarkItem: created });
    },
    failure: (error) => bookmarks.createProfileBookmarkFailure({ error, profileId }),
  });
  return created;
}

function* removeProfileBookmark(platform: PlatformClient, profileBookmark: ProfileBookmark) {
  let kept: ProfileBookmark | undefined;
  const send = () => platform.removeProfileBookmark({ profileBookmarkId: profileBookmark.id });
  yield* askAndTell(tellingOf(profileBookmark.profile.profileId), send, {
    success: () => bookmarks.removeProfileBookmarkSuccess({ profileBookmark }),
    failure(error) {
      kept = profileBookmark;
      return bookmarks.removeProfileBookmarkFailure({ error, profileBookmark });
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
    while (last && add.match(last) !== !!saved) {
      saved = yield* saved ? removeProfileBookmark(platform, saved) : createProfileBookmark(platform, profileId);
      last = (yield* flush(later)).at(-1);
    }
  } finally {
    later.close();
  }
}
