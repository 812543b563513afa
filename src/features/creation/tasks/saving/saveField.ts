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
import { actionsAfterSave } from '../../store/forgetAd';
import { t } from '../../texts';
import { SAVE_TOAST } from './adToasts';
import { backlogs, forgetChanges, noteChange, union, withoutChangedFields, type Backlog } from './backlog';
import { inTurn } from './inTurn';
import { isReadingOld, refreshUnderChanges } from './readAgain';
import { storedAd } from './storedAd';

const creation = ClassifiedCreationSlice.actions;

export type Servers = Pick<Clients, 'platform' | 'vacation' | 'longTermRentals'>;

const isLeaseWhole = (ad: NewClassified) => !!ad.rentalContractType && !!ad.rentalAvailabilityDate;

/**
 * A rental's calendar and its lease are kept by services of their own. They know no "none": what is empty isn't sent.
 * `replacedAd` is the one that `ad` takes the place of when an edition is given up.
 */
export function sendToOtherServices(
  { vacation, longTermRentals }: Omit<Servers, 'platform'>,
  ad: NewClassified,
  uuid: string,
  fields: string[],
  replacedAd = ad,
) {
  const changedValue = <Name extends keyof NewClassified>(name: Name) =>
    (fields.includes(name) && ad[name]) || undefined;
  const path = { classifiedId: uuid };

  if (isVacationRental(ad)) {
    const price = (changedValue('defaultPrice') || changedValue('defaultPriceType')) && nightPriceOf(ad);
    const data = {
      defaultPriceNight100: price ? toHundredths(price) : undefined,
      defaultMinNights: changedValue('defaultMinimumNights'),
      registrationNumber: changedValue('registrationNumber'),
    };
    if (!Object.values(data).some(Boolean)) return undefined;
    return vacation.patch('/public/classified/{classifiedId}/calendar', { path, data });
  }

  const isChanged = changedValue('rentalContractType') || changedValue('rentalAvailabilityDate');
  // Half a lease never leaves, so there is none to replace.
  if (!isChanged || !(isLeaseWhole(ad) || isLeaseWhole(replacedAd))) return undefined;
  const data = {
    contractType: ad.rentalContractType || undefined,
    availabilityDate: ad.rentalAvailabilityDate || undefined,
  };
  return longTermRentals.patch('/public/classifieds/{classifiedId}/rental_details', { path, data });
}

type Failure = Pick<ApiResponse, 'status'> & { data?: Problem };
type Outcome = { failure?: Failure; answerToMerge?: NewClassifiedResponse };

function* sendAd(servers: Servers, uuid: string, backlog: Backlog, fields: string[], fieldsToCheck: string[]) {
  // Each save sends the whole ad, and would undo what was changed elsewhere since it was read.
  if (isReadingOld(uuid)) {
    const read = yield* refreshUnderChanges(servers.platform, uuid);
    if (!read.ok) return { failure: read } as Outcome;
    // The edition was given up meanwhile. What it held is older than what was just read.
    if (backlogs.get(uuid) !== backlog) return {} as Outcome;
  }
  const ad = (yield* storedAd(uuid)) ?? backlog.ad;
  // Of a draft, which is incomplete, only what was changed is checked.
  const keys = isDraft(ad) ? fieldsToCheck : undefined;
  const saved = yield* call(() => servers.platform.updateClassified(toNewClassifiedResponse(ad), keys));
  if (!saved.ok) return { failure: saved } as Outcome;

  const details = yield* call(async () => sendToOtherServices(servers, ad, uuid, fields));
  yield* putAll(actionsAfterSave(ad, saved.data));
  if (!details) return {} as Outcome;
  if (details.ok) return { answerToMerge: saved.data } as Outcome;
  // These services name their own fields, which no card knows.
  const { violations, ...data } = (details.data ?? {}) as Problem;
  return { failure: { status: details.status, data } } as Outcome;
}

function* tellLostSave(uuid: string, { data, status }: Failure, changedNames: string[]) {
  if (!(yield* storedAd(uuid))) {
    // No card is left to show a refusal, nor a change to make up for it: this one says what was lost, and stays until it is
    // dismissed. A draft that was deleted meanwhile is no news.
    const failureToast = { ...SAVE_TOAST, title: t('errors.savingError'), duration: undefined };
    if (status !== 404) yield* put(tellFailure(failureToast, data));
    return;
  }
  // The refusal of a value that has been replaced is void: the new one is about to be judged.
  const violations = data?.violations?.filter(
    ({ propertyPath }) => !propertyPath?.split('.').some((name) => changedNames.includes(name)),
  );
  if (data?.violations?.length && !violations?.length) return;

  const error = violations?.length ? { ...data, violations } : data;
  const isOnCards = !!violations?.length && !violationsOf(error).global;
  const problem = { ...data, detail: violationsOf(error).global ?? data?.detail };
  yield* putAll([creation.getClassifiedError({ error }), !isOnCards && tellFailure(SAVE_TOAST, problem)]);
}

/** Sends the backlog, and says whether it arrived. `isLastTry`: no publication waits to repeat it. */
function* saveOnce(servers: Servers, uuid: string, backlog: Backlog, isLastTry: boolean) {
  const fields = union(backlog.failed, backlog.waiting);
  // A field that was refused isn't checked again with the others, or none of them could be saved.
  const fieldsToCheck = backlog.waiting.length ? union(backlog.unjudged, backlog.waiting) : fields;
  Object.assign(backlog, { waiting: [], failed: fields, unjudged: fieldsToCheck });

  let outcome: Outcome;
  try {
    outcome = yield* sendAd(servers, uuid, backlog, fields, fieldsToCheck);
  } catch (error) {
    yield* tellLostSave(uuid, {}, []);
    throw error;
  }
  if (backlogs.get(uuid) !== backlog) return false;

  const { failure, answerToMerge } = outcome;
  const isInStore = !!(yield* storedAd(uuid));
  // Any outcome in the store would end the wait of a publication, and free its button.
  const isPublishing = isInStore && (yield* select(selectors.statusType)) === 'PENDING';
  if (failure) {
    if (failure.data?.violations?.length) backlog.unjudged = [];
    if (isLastTry || !isPublishing) yield* tellLostSave(uuid, failure, backlog.waiting);
    return false;
  }

  Object.assign(backlog, { failed: [], unjudged: [] });
  if (!backlog.waiting.length) forgetChanges(uuid);
  yield* put(withdrawFailure(SAVE_TOAST));
  if (!isInStore) return true;
  // The ad was answered before its calendar was written, and still has the former minimum stay.
  const classified = answerToMerge && withoutChangedFields(uuid, answerToMerge, [...fields, 'defaultMinimumNights']);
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
    yield* put(withdrawFailure(SAVE_TOAST));
    yield* saveOnce({ platform, vacation, longTermRentals }, uuid, backlog, true);
  });
}
