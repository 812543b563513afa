import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import type { Clients } from '@/core/bindings';
import { toHundredths } from '@/core/hundredths';
import { isVacationRental } from '@/core/isVacationRental';
import { putAll } from '@/core/putAll';
import type { NewClassified, NewClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { nightPriceOf } from '@/domain/classified/model/records/nightPriceOf';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { isDraft } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { violationsOf } from '@/domain/classified/model/violations/violationsOf';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { followSave } from '../../store/forgetAd';
import { t } from '../../texts';
import { SAVE } from './adToasts';
import { backlogs, forgetChanges, noteChange, union, withoutNewer, type Backlog } from './backlog';
import { heldAd } from './heldAd';
import { inTurn } from './inTurn';
import { isOld, readUnderChanges } from './readAgain';

const creation = ClassifiedCreationSlice.actions;

export type Servers = Pick<Clients, 'platform' | 'vacation' | 'longTermRentals'>;

/** A rental's calendar and its lease are kept by services of their own. */
function sendDetails({ vacation, longTermRentals }: Servers, ad: NewClassified, uuid: string, fields: string[]) {
  const changed = <Name extends keyof NewClassified>(name: Name) => (fields.includes(name) && ad[name]) || undefined;
  const path = { classifiedId: uuid };

  if (isVacationRental(ad)) {
    const price = (changed('defaultPrice') || changed('defaultPriceType')) && nightPriceOf(ad);
    const data = {
      defaultPriceNight100: price ? toHundredths(price) : undefined,
      defaultMinNights: changed('defaultMinimumNights'),
      registrationNumber: changed('registrationNumber'),
    };
    if (!Object.values(data).some(Boolean)) return undefined;
    return vacation.patch('/public/classified/{classifiedId}/calendar', { path, data });
  }

  const data = { contractType: ad.rentalContractType, availabilityDate: ad.rentalAvailabilityDate };
  const isChanged = changed('rentalContractType') || changed('rentalAvailabilityDate');
  if (!isChanged || !data.contractType || !data.availabilityDate) return undefined;
  return longTermRentals.patch('/public/classifieds/{classifiedId}/rental_details', { path, data });
}

type Failure = Pick<ApiResponse, 'status'> & { data?: Problem };
type Outcome = { failure?: Failure; toMerge?: NewClassifiedResponse };

function* send(servers: Servers, uuid: string, backlog: Backlog, fields: string[], toJudge: string[]) {
  // Each save sends the whole ad, and would undo what was changed elsewhere since it was read.
  if (isOld(uuid)) {
    const read = yield* readUnderChanges(servers.platform, uuid);
    if (!read.ok) return { failure: read } as Outcome;
  }
  const ad = (yield* heldAd(uuid)) ?? backlog.ad;
  // Of a draft, which is incomplete, only what was changed is checked.
  const keys = isDraft(ad) ? toJudge : undefined;
  const saved = yield* call(() => servers.platform.updateClassified(toNewClassifiedResponse(ad), keys));
  if (!saved.ok) return { failure: saved } as Outcome;

  const details = yield* call(async () => sendDetails(servers, ad, uuid, fields));
  yield* putAll(followSave(ad, saved.data));
  if (!details) return {} as Outcome;
  if (details.ok) return { toMerge: saved.data } as Outcome;
  // These services name their own fields, which no card knows.
  const { violations, ...data } = (details.data ?? {}) as Problem;
  return { failure: { status: details.status, data } } as Outcome;
}

function* tell(uuid: string, { data, status }: Failure, newer: string[]) {
  if (!(yield* heldAd(uuid))) {
    // No card is left to show a refusal, nor a change to make up for it: this one says what was lost, and stays until it is
    // dismissed. A draft that was deleted meanwhile is no news.
    const telling = { ...SAVE, title: t('errors.savingError'), duration: undefined };
    if (status !== 404) yield* put(tellFailure(telling, data));
    return;
  }
  // The refusal of a value that has been replaced is void: the new one is about to be judged.
  const violations = data?.violations?.filter(
    ({ propertyPath }) => !propertyPath?.split('.').some((name) => newer.includes(name)),
  );
  if (data?.violations?.length && !violations?.length) return;

  const error = violations?.length ? { ...data, violations } : data;
  const isOnCards = !!violations?.length && !violationsOf(error).global;
  const told = { ...data, detail: violationsOf(error).global ?? data?.detail };
  yield* putAll([creation.getClassifiedError({ error }), !isOnCards && tellFailure(SAVE, told)]);
}

/** Sends the backlog, and says whether it arrived. `isLastTry`: no publication waits to repeat it. */
function* saveOnce(servers: Servers, uuid: string, backlog: Backlog, isLastTry: boolean) {
  const fields = union(backlog.failed, backlog.waiting);
  // A field that was refused isn't checked again with the others, or none of them could be saved.
  const toJudge = backlog.waiting.length ? union(backlog.unjudged, backlog.waiting) : fields;
  Object.assign(backlog, { waiting: [], failed: fields, unjudged: toJudge });

  let outcome: Outcome;
  try {
    outcome = yield* send(servers, uuid, backlog, fields, toJudge);
  } catch (error) {
    yield* tell(uuid, {}, []);
    throw error;
  }
  if (backlogs.get(uuid) !== backlog) return false;

  const { failure, toMerge } = outcome;
  const isHeld = !!(yield* heldAd(uuid));
  // Any outcome in the store would end the wait of a publication, and free its button.
  const isPublishing = isHeld && (yield* select(selectors.statusType)) === 'PENDING';
  if (failure) {
    if (failure.data?.violations?.length) backlog.unjudged = [];
    if (isLastTry || !isPublishing) yield* tell(uuid, failure, backlog.waiting);
    return false;
  }

  Object.assign(backlog, { failed: [], unjudged: [] });
  if (!backlog.waiting.length) forgetChanges(uuid);
  yield* put(withdrawFailure(SAVE));
  if (!isHeld) return true;
  // The ad was answered before its calendar was written, and still has the former minimum stay.
  const classified = toMerge && withoutNewer(uuid, toMerge, [...fields, 'defaultMinimumNights']);
  yield* putAll([
    creation.resetViolations(['global']),
    classified && !isPublishing && creation.getClassifiedSuccess({ classified }),
  ]);
  return true;
}

/** For a publication, in its turn: repeats what has failed, and says whether the servers now have all of the ad. */
export function* saveAll(servers: Servers, uuid: string) {
  for (let backlog = backlogs.get(uuid); backlog; backlog = backlogs.get(uuid)) {
    if (!(yield* saveOnce(servers, uuid, backlog, true))) return false;
  }
  return true;
}

export function* saveField(
  platform: Servers['platform'],
  vacation: Servers['vacation'],
  longTermRentals: Servers['longTermRentals'],
  { payload: change }: PayloadAction<object>,
) {
  const ad = yield* select(selectors.item);
  const { uuid } = ad;
  if (!uuid) return;
  const backlog = noteChange(uuid, ad, Object.keys(change));
  yield* inTurn(uuid, function* () {
    // An earlier turn may have taken this change along.
    if (backlogs.get(uuid) === backlog && backlog.waiting.length)
      yield* saveOnce({ platform, vacation, longTermRentals }, uuid, backlog, false);
  });
}

/** The member leaves and wants their changes kept: no later save will make up for one that never arrived. */
export function* repeatLostSave(
  platform: Servers['platform'],
  vacation: Servers['vacation'],
  longTermRentals: Servers['longTermRentals'],
) {
  const { uuid } = yield* select(selectors.item);
  if (!uuid) return;
  yield* inTurn(uuid, function* () {
    const backlog = backlogs.get(uuid);
    if (!backlog?.unjudged.length) return;
    yield* put(withdrawFailure(SAVE));
    yield* saveOnce({ platform, vacation, longTermRentals }, uuid, backlog, true);
  });
}
