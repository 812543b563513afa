import { put, select } from 'typed-redux-saga';
import { storeAccess } from '@/core/storeAccess';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { keepLocalFields } from '@/domain/classified/store/creation/keepLocalFields';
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
import { isReadingOld } from './readAgain';
import { isInStore } from './storedAd';

const creation = ClassifiedCreationSlice.actions;

/**
 * Puts back what this edition has changed in an ad, and nothing else. The calendar's defaults stay as they were saved.
 */
export function* resetInitialClassifiedBackup(platform: PlatformClient) {
  const backup = yield* select(selectors.initialItemBackup);
  const changedFields = yield* select(selectors.changed);
  const { uuid } = backup;
  if (!uuid || !changedFields) return void (yield* put(creation.resetInitialClassifiedBackupSuccess()));

  async function restoreAd() {
    const currentRecord = isReadingOld(uuid!) ? await fetchCurrentRecord(platform, uuid!) : undefined;
    if (currentRecord && !currentRecord.ok) return currentRecord;
    const formerAd = currentRecord?.data ? keepLocalFields(currentRecord.data, backup, changedFields!) : backup;
    return platform.updateClassified(toNewClassifiedResponse(formerAd));
  }

  // The member doesn't wait for this, and may be at another ad when it ends.
  forgetChanges(uuid);
  yield* inTurn(uuid, () =>
    askAndTell({ ...RESTORATION_TOAST, title: t('errors.undoingError') }, restoreAd, {
      success: (answer) => [...actionsAfterSave(backup, answer), ...(isInStore(uuid) ? forgetAd() : [])],
      failure: (error) => [isInStore(uuid) && creation.getClassifiedError({ error })],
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
