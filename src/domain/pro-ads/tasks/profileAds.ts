import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { pagingOf } from '@/core/paging';
import { normalizeClassified } from '@/domain/classified/model/records/normalizeClassified';
import { ProProfileClassifiedsSlice } from '@/domain/pros/store/profile/ProProfileClassifiedsSlice';
import type { PlatformClient } from '@/services/platform/platformClient';

const ads = ProProfileClassifiedsSlice.actions;

const ALL_AT_ONCE = { itemsPerPage: 1000, page: 1 };

export function* getProClassifiedsList(
  platform: PlatformClient,
  { payload: { proProfileId, ownerId, pagination } }: ReturnType<typeof ads.getProClassifiedsList>,
) {
  const page = pagination.page || 1;
  const query = { itemsPerPage: pagination.itemsPerPage || undefined, page, profileId: proProfileId, ownerId };

  yield* ask(() => platform.listClassifieds(query), {
    failure: (error) => ads.getProClassifiedsListFailure({ proProfileId, error }),
    success(body, answer) {
      const { lastPage, totalItems } = pagingOf(answer, 1);
      return ads.getProClassifiedsListSuccess({
        proProfileId,
        classifieds: body.map(normalizeClassified),
        pagination: { page, nextPage: page < lastPage ? page + 1 : page, totalItems },
      });
    },
  });
}

/** The professional ads that a new profile takes over from its owner. */
export function* getImportedProClassifiedsList(
  platform: PlatformClient,
  { payload: { memberId } }: ReturnType<typeof ads.getImportedProClassifiedsList>,
) {
  const isOwn = memberId === (yield* select(CurrentUserSelectors.userUuid));

  yield* ask(() => platform.listClassifieds({ ...ALL_AT_ONCE, pro: true, ownerId: isOwn ? memberId : undefined }), {
    failure: (error) => ads.getImportedProClassifiedsListFailure({ memberId, error }),
    success: (body) =>
      ads.getImportedProClassifiedsListSuccess({ memberId, classifieds: body.map(normalizeClassified) }),
  });
}
