/*
 * Carries booster requests to the platform and turns the answers into store actions, for the packs
 * on sale, the push-up of one ad and the histories of a batch of ads. The push-up is the one that
 * changes something, so however it ends it also asks for the ad's history and the profile's
 * options again. These are ordinary request actions, so the fresh data reaches the store by the
 * same path as a first load.
 */
import { ask } from '@/core/ask';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeBoosterPacksResponse, ProProductsTypes } from '../model/BoosterPack';
import { normalizeClassifiedsBoosterStatusResponse, proPushUpToApiModel } from '../model/ClassifiedBoosterStatus';
import { ProBoosterPacksSlice } from '../store/ProBoosterPacksSlice';
import { boostToastT } from '../texts';

const boosters = ProBoosterPacksSlice.actions;

export function* getProBoosterPacks(platform: PlatformClient) {
  // Professional products are narrowed to boosters in the query itself, not after the answer.
  yield* ask(() => platform.getProProducts({ productTypes: [ProProductsTypes.BOOSTERS] }), {
    success: (body) => boosters.getProBoosterPacksSuccess({ items: normalizeBoosterPacksResponse(body) }),
    failure: (error) => boosters.getProBoosterPacksFailure({ error }),
  });
}

/**
 * The profile's id is not sent with the push-up; it serves only to read the options again
 * afterwards.
 */
export function* proPushUpClassified(
  platform: PlatformClient,
  { payload: { pushUp, profileId } }: ReturnType<typeof boosters.boostClassifiedPost>,
) {
  const { classifiedUuid } = pushUp;
  // It covers the sheet's last button.
  const failureToast = { toast: `boost ${classifiedUuid}`, text: boostToastT('boost.error'), duration: BRIEF_MS };

  // After a failure too: the answer alone may have been lost, and the boosters are spent.
  const readAgain = [
    boosters.boostHistoryClassifiedRequest({ classifiedUuids: [classifiedUuid] }),
    ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId: profileId }),
  ];

  // On failure the reset has to come after the failure itself, or the ad's entry would end as
  // rejected instead of idle. On success there is no reset, and the entry stays resolved.
  yield* askAndTell(failureToast, () => platform.proPushUpClassified(proPushUpToApiModel(pushUp)), {
    success: () => [boosters.boostClassifiedSuccess({ classifiedUuid }), ...readAgain],
    // Told here and forgotten: an ad may have two sheets at once (a list's and its own page's), or none any more.
    failure: (error) => [
      boosters.boostClassifiedFailure({ classifiedUuid, error }),
      boosters.boostClassifiedResetFailure({ classifiedUuid }),
      ...readAgain,
    ],
  });
}

export function* getClassifiedsBoosterHistory(
  platform: PlatformClient,
  { payload: { classifiedUuids } }: ReturnType<typeof boosters.boostHistoryClassifiedRequest>,
) {
  yield* ask(() => platform.getClassifiedsBoostHistory({ classifiedUuids }), {
    success: (body) =>
      boosters.boostHistoryClassifiedSuccess({ items: normalizeClassifiedsBoosterStatusResponse(body) }),
    // The uuids are those of the request, since an error does not tell which ads it concerns.
    failure: (error) => boosters.boostHistoryClassifiedFailure({ classifiedUuids, error }),
  });
}
