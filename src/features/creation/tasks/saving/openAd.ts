import { call, put, race, take } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { violationsOf } from '@/domain/classified/model/violations/violationsOf';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { navigateToClassifiedCreationFlow } from '@/navigation/destinations/classifiedCreation';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell, tellFailure } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { CREATION_TOAST } from './adToasts';
import { forgetChanges } from './backlog';
import { inTurn } from './inTurn';
import { noteReading, readAd } from './readAgain';

const creation = ClassifiedCreationSlice.actions;

/** Loaded late: the schemas bring every card with them. */
const loadSchemas = (): typeof import('../../schemas/getAdCreationSchema') =>
  require('../../schemas/getAdCreationSchema');

function openFirstStep(classified: NewClassified) {
  const step = loadSchemas().getAdCreationSchema(classified);
  if (step) return navigateToClassifiedCreationFlow(step, classified);
  logger.error('createClassified saga: ', new Error('Invalid classified schema'));
  return tellFailure(CREATION_TOAST);
}

/** Whoever has gone elsewhere has given the creation up: its answer must not take the place of what they do by then. */
export function* createClassified(
  platform: PlatformClient,
  { payload: { classified, source } }: ReturnType<typeof creation.createClassifiedRequest>,
) {
  const isStillHere = fromThisScreen();
  const send = () => platform.createClassified(toNewClassifiedResponse(classified), Object.keys(classified));
  const creating = call(function* () {
    yield* askAndTell(CREATION_TOAST, send, {
      needsBody: true,
      success(answer) {
        if (!isStillHere()) return creation.reset();
        const draft = normalizeNewClassifiedResponse(answer);
        if (draft.uuid) noteReading(draft.uuid);
        return [creation.getClassifiedSuccess({ classified: draft }), openFirstStep(classified)];
      },
      failure: (error) => creation.getClassifiedError({ error }),
      // The first screen shows it at the title. A job ad that sets up a recruiting space has left that screen.
      isShown: (error) => !source && !!error?.violations && !!violationsOf(error).title,
    });
  });
  yield* race([creating, take([creation.reset.type, creation.getClassifiedRequest.type, creation.resume.type])]);
}

/** Loads an existing ad into the flow that edits it. */
export function* getNewClassifiedClassifiedCreation(
  platform: PlatformClient,
  { payload }: ReturnType<typeof creation.getClassifiedRequest>,
) {
  const uuid = payload.classified?.uuid;
  if (!uuid) return void (yield* put(creation.getClassifiedError({})));

  // In its turn, or it would bring back values that a save is about to replace.
  const loading = call(inTurn, uuid, function* () {
    forgetChanges(uuid);
    yield* ask(() => readAd(platform, uuid), {
      needsBody: true,
      success: (classified) => [
        creation.getClassifiedSuccess({ classified }),
        creation.setClassifiedBackup({ classified }),
      ],
      failure: (error) => creation.getClassifiedError({ error }),
    });
  });
  const { reset, createClassifiedRequest, resume } = creation;
  yield* race([loading, take([reset.type, createClassifiedRequest.type, resume.type])]);
}
