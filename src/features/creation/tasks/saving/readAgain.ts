import type { PayloadAction } from '@reduxjs/toolkit';
import { call, select } from 'typed-redux-saga';
import { FRESH_MS } from '@/core/FRESH_MS';
import { putAll } from '@/core/putAll';
import { storeAccess } from '@/core/storeAccess';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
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

interface Reading {
  askedAt: number;
  /** How often the application had come back to the front by then. */
  nbReturns: number;
  /** Those of `CALENDAR_FIELDS` of which the calendar's own value couldn't be read, or not before they were changed. */
  unknownFields?: string[];
}

const CALENDAR_FIELDS = ['defaultPrice', 'defaultPriceType', 'defaultMinimumNights', 'registrationNumber'];

/** The last of each ad, by its uuid. */
const readings = new Map<string, Reading>();
let nbReturns = 0;

/** Whoever comes back to the application may have changed the ad on the site, or on a second device. */
export const makeReadingsOld = () => void nbReturns++;

/** A night may have another price by now: the next save of an edition that lies open would put the former one back. */
export function noteCalendarChange({ payload: { uuid } }: PayloadAction<{ uuid: string }>) {
  if (readings.has(uuid)) makeReadingsOld();
}

export const noteReading = (uuid: string) => void readings.set(uuid, { askedAt: Date.now(), nbReturns });

/** Whether the ad may have been changed elsewhere since. */
export function isReadingOld(uuid: string) {
  const reading = readings.get(uuid);
  return !!reading && (reading.nbReturns !== nbReturns || Date.now() - reading.askedAt >= FRESH_MS);
}

/** Whether it isn't known what a rental's calendar had in one of these changed fields. */
export const isCalendarUnknown = (uuid: string, fields: string[]) =>
  !!readings.get(uuid)?.unknownFields?.some((name) => fields.includes(name));

export async function readAd(platform: PlatformClient, uuid: string) {
  // As of the request: its answer may arrive after a return, and be older.
  const reading = { askedAt: Date.now(), nbReturns };
  const answer = await fetchCurrentRecord(platform, uuid);
  if (answer.ok && answer.data) {
    const changedFields = selectors.changed(storeAccess.getState()) ?? [];
    const formerlyUnknown = readings.get(uuid)?.unknownFields ?? [];
    // What giving the edition up puts back follows the readings until it is changed.
    const unknownFields = CALENDAR_FIELDS.filter((name) =>
      changedFields.includes(name) ? formerlyUnknown.includes(name) : answer.isCalendarMissing,
    );
    readings.set(uuid, { ...reading, unknownFields });
  }
  return answer;
}

/** Reads the ad under what this phone has changed in it. Call it in the ad's turn, when no save is on its way. */
export function* refreshUnderChanges(platform: PlatformClient, uuid: string) {
  const answer = yield* call(readAd, platform, uuid);
  if (!answer.ok || !answer.data) return answer;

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
