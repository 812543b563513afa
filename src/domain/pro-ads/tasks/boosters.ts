import { ask } from '@/core/ask';
import { putAll } from '@/core/putAll';
import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { thrownProblem } from '@/services/answers/thrownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeBoosterPacksResponse, ProProductsTypes } from '../model/BoosterPack';
import { normalizeClassifiedsBoosterStatusResponse, proPushUpToApiModel } from '../model/ClassifiedBoosterStatus';
import { ProBoosterPacksSlice } from '../store/ProBoosterPacksSlice';
import { boostToastT } from '../texts';

const boosters = ProBoosterPacksSlice.actions;
const { pushError } = ToastSlice.actions;

// The toast lies over the sheet's last button.
const TOAST_TIME = 5000;

const refusalOf = (classifiedUuid: string) => `boost ${classifiedUuid}`;

export function* getProBoosterPacks(platform: PlatformClient) {
  yield* ask(() => platform.getProProducts({ productTypes: [ProProductsTypes.BOOSTERS] }), {
    success: (body) => boosters.getProBoosterPacksSuccess({ items: normalizeBoosterPacksResponse(body) }),
    failure: (error) => boosters.getProBoosterPacksFailure({ error }),
    thrown: (error) => boosters.getProBoosterPacksFailure({ error: thrownProblem(error) }),
  });
}

export function* proPushUpClassified(
  platform: PlatformClient,
  { payload: { pushUp, profileId } }: ReturnType<typeof boosters.boostClassifiedPost>,
) {
  const { classifiedUuid } = pushUp;
  yield* askAgain(refusalOf(classifiedUuid), () => platform.proPushUpClassified(proPushUpToApiModel(pushUp)), {
    success: () => [
      boosters.boostClassifiedSuccess({ classifiedUuid }),
      boosters.boostHistoryClassifiedRequest({ classifiedUuids: [classifiedUuid] }),
      ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId: profileId }),
    ],
    failure: (error) => boosters.boostClassifiedFailure({ classifiedUuid, error }),
    thrown: (error) => boosters.boostClassifiedFailure({ classifiedUuid, error: thrownProblem(error) }),
  });
}

/** Not left to the sheet: an ad may have two at once (a list's and its own page's), or none any more. */
export function* tellRefusedPushUp({
  payload: { classifiedUuid },
}: ReturnType<typeof boosters.boostClassifiedFailure>) {
  yield* putAll([
    pushError({ uuid: refusalOf(classifiedUuid), message: { text: boostToastT('boost.error') }, duration: TOAST_TIME }),
    boosters.boostClassifiedResetFailure({ classifiedUuid }),
  ]);
}

export function* getClassifiedsBoosterHistory(
  platform: PlatformClient,
  { payload: { classifiedUuids } }: ReturnType<typeof boosters.boostHistoryClassifiedRequest>,
) {
  yield* ask(() => platform.getClassifiedsBoostHistory({ classifiedUuids }), {
    success: (body) =>
      boosters.boostHistoryClassifiedSuccess({ items: normalizeClassifiedsBoosterStatusResponse(body) }),
    failure: (error) => boosters.boostHistoryClassifiedFailure({ classifiedUuids, error }),
    thrown: (error) => boosters.boostHistoryClassifiedFailure({ classifiedUuids, error: thrownProblem(error) }),
  });
}
