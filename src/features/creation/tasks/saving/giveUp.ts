import { put, select } from 'typed-redux-saga';
import { storeAccess } from '@/core/storeAccess';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { withOwnFields } from '@/domain/classified/store/creation/withOwnFields';
import { fetchCurrentRecord, isGone } from '@/domain/classified/tasks/details/adDetails';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { leaveClassifiedCreationFlowAndNavigateToClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { followSave, forgetAd } from '../../store/forgetAd';
import { isUnfinished } from '../../store/isUnfinished';
import { t } from '../../texts';
import { DELETION, RESTORATION } from './adToasts';
import { forgetChanges } from './backlog';
import { isHeld } from './heldAd';
import { inTurn } from './inTurn';
import { isOld } from './readAgain';

const creation = ClassifiedCreationSlice.actions;

/**
 * Puts back what this edition has changed in an ad, and nothing else. The calendar's defaults stay as they were saved.
 */
export function* resetInitialClassifiedBackup(platform: PlatformClient) {
  const backup = yield* select(selectors.initialItemBackup);
  const changed = yield* select(selectors.changed);
  const { uuid } = backup;
  if (!uuid || !changed) return void (yield* put(creation.resetInitialClassifiedBackupSuccess()));

  async function putBack() {
    const read = isOld(uuid!) ? await fetchCurrentRecord(platform, uuid!) : undefined;
    if (read && !read.ok) return read;
    const former = read?.data ? withOwnFields(read.data, backup, changed!) : backup;
    return platform.updateClassified(toNewClassifiedResponse(former));
  }

  // The member doesn't wait for this, and may be at another ad when it ends.
  forgetChanges(uuid);
  yield* inTurn(uuid, () =>
    askAndTell({ ...RESTORATION, title: t('errors.undoingError') }, putBack, {
      success: (answer) => [...followSave(backup, answer), ...(isHeld(uuid) ? forgetAd() : [])],
      failure: (error) => [isHeld(uuid) && creation.getClassifiedError({ error })],
    }),
  );
}

/** A draft that was finished on the site meanwhile is online: it is read first, and then its page opens instead. */
export function* deleteDraft(platform: PlatformClient) {
  const isStillHere = fromThisScreen();
  const ad = yield* select(selectors.item);
  const { uuid } = ad;
  if (!uuid) return void (yield* put(creation.keepDraft()));

  const isWanted = () => isStillHere() && isHeld(uuid) && !!selectors.isBeingDeleted(storeAccess.getState());
  const leave = [redirectToMainStackFlow(), ...forgetAd()];
  yield* inTurn(uuid, () =>
    askAndTell(DELETION, () => fetchCurrentRecord(platform, uuid), {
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
