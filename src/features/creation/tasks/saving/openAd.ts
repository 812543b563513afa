import { call, put, race, select, take } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { fetchCurrentRecord } from '@/domain/classified/tasks/details/adDetails';
import { navigateToClassifiedCreationFlow } from '@/navigation/destinations/classifiedCreation';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { forgetAd, forgetDetails } from '../../store/forgetAd';
import { t } from '../../texts';
import { errorToast, withdrawErrors } from './heldAd';
import { inTurn } from './inTurn';
import { forgetChanges } from './saveField';

const creation = ClassifiedCreationSlice.actions;

/** Loaded late: the schemas bring every card with them. */
const schemas = (): typeof import('../../schemas/getAdCreationSchema') => require('../../schemas/getAdCreationSchema');

const notCreated = () => errorToast(t('errors.creationError'));

function openFirstStep(classified: NewClassified) {
  const step = schemas().getAdCreationSchema(classified);
  if (step) return navigateToClassifiedCreationFlow(step, classified);
  logger.error('createClassified saga: ', new Error('Invalid classified schema'));
  return notCreated();
}

export function* createClassified(
  platform: PlatformClient,
  { payload: { classified } }: ReturnType<typeof creation.createClassifiedRequest>,
) {
  yield* withdrawErrors();
  yield* ask(() => platform.createClassified(toNewClassifiedResponse(classified), Object.keys(classified)), {
    needsBody: true,
    success: (draft) => [
      creation.getClassifiedSuccess({ classified: normalizeNewClassifiedResponse(draft) }),
      openFirstStep(classified),
    ],
    failure: (error) => [creation.getClassifiedError({ error }), notCreated()],
  });
}

export function* getNewClassifiedClassifiedCreation(
  platform: PlatformClient,
  { payload }: ReturnType<typeof creation.getClassifiedRequest>,
) {
  const uuid = payload.classified?.uuid;
  if (!uuid) return void (yield* put(creation.getClassifiedError({})));

  // In its turn, or it would bring back values that a save is about to replace.
  const loaded = call(inTurn, uuid, function* () {
    forgetChanges(uuid);
    yield* ask(() => fetchCurrentRecord(platform, uuid), {
      needsBody: true,
      success: (classified) => [
        creation.getClassifiedSuccess({ classified }),
        creation.setClassifiedBackup({ classified }),
      ],
      failure: (error) => creation.getClassifiedError({ error }),
    });
  });
  yield* race([loaded, take([creation.reset.type, creation.createClassifiedRequest.type])]);
}

/** Puts an edited ad back as it was. The calendar's defaults stay as they were saved. */
export function* resetInitialClassifiedBackup(platform: PlatformClient) {
  const backup = yield* select(selectors.initialItemBackup);
  const { uuid } = backup;
  if (!uuid) return void (yield* put(creation.resetInitialClassifiedBackupSuccess()));

  // The member doesn't wait for this, and may be at another ad when it ends.
  const isHeld = () => selectors.item(storeAccess.getState()).uuid === uuid;
  forgetChanges(uuid);
  yield* inTurn(uuid, () =>
    ask(() => platform.updateClassified(toNewClassifiedResponse(backup)), {
      success: () => [forgetDetails(backup), ...(isHeld() ? forgetAd() : [])],
      failure: (error) => [
        isHeld() && creation.getClassifiedError({ error }),
        errorToast(failureText(error, 'detail')),
      ],
    }),
  );
}
