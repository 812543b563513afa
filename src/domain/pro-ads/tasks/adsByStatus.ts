/*
 * Loads a page of a profile's ads for one status, then requests the figures that go with those
 * ads. The first saga turns the platform's answer into a success that includes the next page's
 * number, or into a failure with a readable text. The second works from the profile and the ads,
 * both of which that success carries, and requests nothing unless the current user holds the
 * profile.
 */
import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { putAll } from '@/core/putAll';
import { ProProfileClassifiedsByStatusSlice } from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import { featureFlagSelectors } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeClassifiedsByStatus } from '../model/ClassifiedsByStatus';
import { ProBoosterPacksSlice } from '../store/ProBoosterPacksSlice';
import { ProClassifiedsStatsSlice } from '../store/ProClassifiedsStatsSlice';

const byStatus = ProProfileClassifiedsByStatusSlice.actions;

export function* getProClassifiedsListByStatus(
  platform: PlatformClient,
  { payload }: ReturnType<typeof byStatus.getProClassifiedsListByStatus>,
) {
  const { proProfileId, classifiedsStatus, onlyProAds } = payload;
  const { page = 1, itemsPerPage } = payload.pagination;
  const query = { page, itemsPerPage, profileId: proProfileId, status: classifiedsStatus, pro: onlyProAds };
  yield* ask(() => platform.getProClassifiedsByStatus(query), {
    success(body) {
      const { items = [], aggregations } = normalizeClassifiedsByStatus(body);
      // A request without a status is counted under `all`. Missing aggregations, or no entry for
      // the status, count as 0.
      const count = aggregations?.[classifiedsStatus ?? 'all'] ?? 0;
      // With 51 ads at 10 a page the last page is 6, so page 5 leads to 6 and page 6 leads to
      // itself: a next page equal to the current one marks the end. Without a page size,
      // everything is taken to fit on one page.
      const lastPage = itemsPerPage ? Math.ceil(count / itemsPerPage) : 1;
      return byStatus.getProClassifiedsListByStatusSuccess({
        proProfileId,
        classifiedsStatus,
        classifieds: items,
        pagination: { page, nextPage: page < lastPage ? page + 1 : page },
        aggregations,
      });
    },
    // The profile and the status go along with the error, as on success, because several tabs may
    // be loading and each outcome has to reach its own.
    failure(problem) {
      const error = failureText(problem, 'title');
      return byStatus.getProClassifiedsListByStatusFailure({ proProfileId, classifiedsStatus, error });
    },
  });
}

/** After a page of a profile's ads: what the cards show beside them, which only their owner may ask for. */
export function* requestFiguresOfPage({
  payload: { proProfileId, classifieds },
}: {
  payload: { proProfileId: string; classifieds: { uuid?: string }[] };
}) {
  const ownIds = yield* select(CurrentUserSelectors.currentUserProProfileUuidList);
  // An undefined list of ids counts as not owning the profile.
  if (!ownIds?.includes(proProfileId)) return;

  const hasBoosters = yield* select(featureFlagSelectors.isFeatureFlagUsed(NewFeaturesEnum.PRO_PROFILE_BOOSTER));
  // An ad without a uuid yields an empty array, which `flatMap` drops, so the requests hold real
  // uuids only.
  const classifiedUuids = classifieds.flatMap(({ uuid }) => uuid || []);
  // With the flag off the second entry is `false`, and only the statistics are requested.
  yield* putAll([
    ProClassifiedsStatsSlice.actions.getProClassifiedsStatsRequest({ proProfileId, classifiedUuids }),
    hasBoosters && ProBoosterPacksSlice.actions.boostHistoryClassifiedRequest({ classifiedUuids }),
  ]);
}
