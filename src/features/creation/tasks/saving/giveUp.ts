import { put, select } from 'typed-redux-saga';
import type { ApiResponse } from '@/core/ApiResponse';
import { isVacationRental } from '@/core/isVacationRental';
import { storeAccess } from '@/core/storeAccess';
import { PRICE_TYPE } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import type { NewClassified, NewClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { isLetByWeek } from '@/domain/classified/model/records/nightPriceOf';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { formerAdAfter } from '@/domain/classified/store/creation/formerAdAfter';
import { fetchCurrentRecord, isGone } from '@/domain/classified/tasks/details/adDetails';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { leaveClassifiedCreationFlowAndNavigateToClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { actionsAfterSave, forgetAd } from '../../store/forgetAd';
import { isUnfinished } from '../../store/isUnfinished';
import { t } from '../../texts';
import { DELETION_TOAST, RESTORATION_TOAST } from './adToasts';
import { forgetChanges } from './backlog';
import { inTurn } from './inTurn';
import { isCalendarUnknown, isReadingOld } from './readAgain';
import { sendToOtherServices, type Servers } from './saveField';
import { isInStore } from './storedAd';

const creation = ClassifiedCreationSlice.actions;

/** As its calendar had it: the price of a night there need not be a seventh of the week's. */
const withCalendarPrice = (ad: NewClassified): NewClassified =>
  isLetByWeek(ad) ? { ...ad, defaultPriceType: PRICE_TYPE.DAY, defaultPrice: ad.defaultPricePerNight } : ad;

/** Puts back what this edition has changed in an ad, its calendar and its lease, and nothing else. */
export function* resetInitialClassifiedBackup(
  platform: Servers['platform'],
  vacation: Servers['vacation'],
  longTermRentals: Servers['longTermRentals'],
) {
  const backup = yield* select(selectors.initialItemBackup);
  const changedFields = yield* select(selectors.changed);
  const editedAd = yield* select(selectors.item);
  const amountsHere = yield* select(selectors.amountsHere);
  const { uuid } = backup;
  if (!uuid || !changedFields) return void (yield* put(creation.resetInitialClassifiedBackupSuccess()));

  // A reading that is under way comes too late for the backup.
  const wasReadingOld = isReadingOld(uuid);
  // What the ad itself says of its price and its minimum stay may be out of date.
  const isUnknown = isVacationRental(backup) && isCalendarUnknown(uuid, changedFields);
  async function restoreDetails(formerAd: NewClassified): Promise<ApiResponse | undefined> {
    if (isUnknown) return { ok: false, problem: 'UNKNOWN_ERROR' };
    const servers = { vacation, longTermRentals };
    return sendToOtherServices(servers, withCalendarPrice(formerAd), uuid!, changedFields!, editedAd);
  }

  let restoredAd: NewClassifiedResponse | undefined;
  async function restoreAd() {
    const currentRecord = wasReadingOld || isReadingOld(uuid!) ? await fetchCurrentRecord(platform, uuid!) : undefined;
    if (currentRecord && !currentRecord.ok) return currentRecord;
    const edition = { item: editedAd, changed: changedFields, amountsHere };
    // What was changed last may not have arrived.
    const formerAd = currentRecord?.data ? formerAdAfter(currentRecord.data, backup, edition, changedFields!) : backup;
    const details = await restoreDetails(formerAd);
    const restored = await platform.updateClassified(toNewClassifiedResponse(formerAd));
    if (restored.ok) restoredAd = restored.data;
    return restored.ok && details && !details.ok ? details : restored;
  }

  // The member doesn't wait for this, and may be at another ad when it ends.
  forgetChanges(uuid);
  yield* inTurn(uuid, () =>
    askAndTell({ ...RESTORATION_TOAST, title: t('errors.undoingError') }, restoreAd, {
      success: (answer) => [...actionsAfterSave(backup, answer), ...(isInStore(uuid) ? forgetAd() : [])],
      // The ad itself may have been put back all the same.
      failure: (error) => [
        ...actionsAfterSave(backup, restoredAd),
        isInStore(uuid) && creation.getClassifiedError({ error }),
      ],
    }),
  );
}

/** A draft that was finished on the site meanwhile is online: it is read first, and then its page opens instead. */
export function* deleteDraft(platform: PlatformClient) {
  const isStillHere = fromThisScreen();
  const ad = yield* select(selectors.item);
  const { uuid } = ad;
  if (!uuid) return void (yield* put(creation.keepDraft()));

  const isWanted = () => isStillHere() && isInStore(uuid) && !!selectors.isBeingDeleted(storeAccess.getState());
  const leave = [redirectToMainStackFlow(), ...forgetAd()];
  yield* inTurn(uuid, () =>
    askAndTell(DELETION_TOAST, () => fetchCurrentRecord(platform, uuid), {
      needsBody: true,
      success(classified) {
        if (!isWanted()) return creation.keepDraft();
        return isUnfinished(classified)
          ? [ClassifiedRemoveSlice.actions.deleteClassifiedRequest({ classified }), ...leave]
          : [leaveClassifiedCreationFlowAndNavigateToClassifiedDetail(toClassified(classified)), ...forgetAd()];
      },
      failure: (_problem, status) => (isWanted() && isGone(status) ? leave : creation.keepDraft()),
      isShown: (_problem, status) => !isWanted() || isGone(status),
    }),
  );
}
