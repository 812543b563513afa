import { call, select } from 'typed-redux-saga';
import { putAll } from '@/core/putAll';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { keepLocalFields } from '@/domain/classified/store/creation/keepLocalFields';
import { fetchCurrentRecord, isGone } from '@/domain/classified/tasks/details/adDetails';
import { leaveClassifiedCreationFlowAndNavigateToClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import type { PlatformClient } from '@/services/platform/platformClient';
import {
  ClassifiedCreationPicturesSelectors,
  ClassifiedCreationPicturesSlice,
} from '../../pictures/uploads/ClassifiedCreationPicturesSlice';
import { isHttpUrl } from '../../pictures/uploads/uploadStates';
import { forgetAd } from '../../store/forgetAd';
import { isUnfinished } from '../../store/isUnfinished';
import { backlogs, unsavedFields } from './backlog';
import { inTurn } from './inTurn';
import { fromThisFlow, storedAd } from './storedAd';

const creation = ClassifiedCreationSlice.actions;

const OLD_MS = 5 * 60_000;

/** By an ad's uuid. */
const readings = new Map<string, number>();

export const noteReading = (uuid: string) => void readings.set(uuid, Date.now());

/** Whether the site, or a second device, has had the time to change the ad. */
export const isReadingOld = (uuid: string) => Date.now() - (readings.get(uuid) ?? Date.now()) >= OLD_MS;

/** Reads the ad under what this phone has changed in it. Call it in the ad's turn, when no save is on its way. */
export function* refreshUnderChanges(platform: PlatformClient, uuid: string) {
  const answer = yield* call(fetchCurrentRecord, platform, uuid);
  if (!answer.ok || !answer.data) return answer;
  noteReading(uuid);

  const ad = yield* storedAd(uuid);
  const pictures = Object.values(yield* select(ClassifiedCreationPicturesSelectors.pictures));
  const isUploading = !!ad && pictures.some(({ uri }) => !isHttpUrl(uri));
  const unsavedFieldNames = [...unsavedFields(uuid), ...(isUploading ? ['photos'] : [])];
  const backlog = backlogs.get(uuid);
  if (backlog) backlog.ad = keepLocalFields(answer.data, backlog.ad, unsavedFieldNames);

  const hasNewPhotos = !!ad && keepLocalFields(answer.data, ad, unsavedFieldNames).photos !== ad.photos;
  yield* putAll([
    // Their card would go on showing the list of the last uploads.
    hasNewPhotos && ClassifiedCreationPicturesSlice.actions.reset(),
    creation.readAgainSuccess({ classified: answer.data, unsaved: unsavedFieldNames }),
  ]);
  return answer;
}

/** For a flow that comes back to the front. A failure says nothing: what is held stays, and is read before a save. */
export function* readAgain(
  platform: PlatformClient,
  { payload: { uuid, isClassifiedCreation, after } }: ReturnType<typeof creation.readAgainRequest>,
) {
  const isStillInFlow = fromThisFlow();
  yield* inTurn(uuid, function* () {
    const ad = yield* storedAd(uuid);
    if (!ad || !(after === 'another ad' || isReadingOld(uuid))) return;
    const { ok, data, status } = yield* refreshUnderChanges(platform, uuid);
    const isOver = ok ? isClassifiedCreation && !!data && !isUnfinished(data) : isGone(status);
    // Never from under another screen: the payment lies over the flow too, and leads to its own end.
    if (isOver && after === 'an absence' && isStillInFlow(uuid))
      yield* putAll([
        creation.repeatLostSaveRequest(),
        leaveClassifiedCreationFlowAndNavigateToClassifiedDetail(toClassified(ad)),
        ...forgetAd(),
      ]);
  });
}
