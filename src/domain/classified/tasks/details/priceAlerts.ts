import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { normalizeUserList } from '@/domain/members/model/normalizeUser';
import { askAndTell } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import {
  normalizePriceAlert,
  normalizePriceAlertList,
  uriToUuid,
  type PriceAlertResponse,
} from '../../model/details/PriceAlert';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import { ClassifiedPriceAlertSlice } from '../../store/details/ClassifiedPriceAlertSlice';
import { bottomSheetPriceAlertT } from '../texts';

const { actions } = ClassifiedPriceAlertSlice;

const listFailure =
  (ad: ClassifiedKeys) =>
  (error = unknownProblem()) =>
    actions.classifiedPriceAlertRequestListFailure({ ...ad, error });

function* setClassifiedPriceAlertOwner(
  platform: PlatformClient,
  ad: ClassifiedKeys,
  alerts: PriceAlertResponse[],
  uuids: string[],
) {
  yield* ask(() => platform.searchMembers({ uuids }), {
    needsBody: true,
    success(members) {
      const priceAlerts = normalizePriceAlertList(alerts, normalizeUserList(members));
      return actions.classifiedPriceAlertRequestListSuccess({ ...ad, priceAlerts });
    },
    failure: listFailure(ad),
  });
}

export function* listClassifiedPriceAlert(platform: PlatformClient, { payload }: { payload: ClassifiedKeys }) {
  const ad = { slug: payload.slug, uuid: payload.uuid };
  const ownUuid = yield* select(CurrentUserSelectors.userUuid);
  let alerts: PriceAlertResponse[] = [];
  let otherUuids: string[] = [];

  yield* ask(() => platform.listPriceAlert({ classified: ad.uuid }), {
    success(found) {
      alerts = found;
      otherUuids = found.map(({ member }) => uriToUuid(member)).filter((member) => member !== ownUuid);
      // The list waits for the names of the other members.
      if (otherUuids.length > 0) return [];
      return actions.classifiedPriceAlertRequestListSuccess({ ...ad, priceAlerts: normalizePriceAlertList(found) });
    },
    failure: listFailure(ad),
  });
  if (otherUuids.length > 0) yield* setClassifiedPriceAlertOwner(platform, ad, alerts, otherUuids);
}

export function* createClassifiedPriceAlert(
  platform: PlatformClient,
  { payload: { slug, uuid, price, priceAlertUuid } }: ReturnType<typeof actions.classifiedPriceAlertRequestCreate>,
) {
  const send = () =>
    priceAlertUuid
      ? platform.updatePriceAlert({ uuid: priceAlertUuid, price })
      : platform.createPriceAlert({ classified: uuid, price });

  yield* askAndTell({ toast: `price alert ${uuid}`, field: 'title' }, send, {
    success: (alert) => [
      actions.classifiedPriceAlertRequestCreateSuccess({ priceAlert: normalizePriceAlert(alert), slug, uuid }),
      ToastSlice.actions.pushValidation({ message: { text: bottomSheetPriceAlertT('successMessage') } }),
    ],
    failure: (error = unknownProblem()) => actions.classifiedPriceAlertRequestCreateFailure({ error, slug, uuid }),
  });
}
