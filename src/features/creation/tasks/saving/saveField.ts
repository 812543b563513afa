import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import type { Clients } from '@/core/bindings';
import { toHundredths } from '@/core/hundredths';
import { isVacationRental } from '@/core/isVacationRental';
import { putAll } from '@/core/putAll';
import type { NewClassified, NewClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { violationsOf } from '@/domain/classified/model/violations/violationsOf';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { failureText } from '@/services/answers/failureText';
import { forgetDetails } from '../../store/forgetAd';
import { errorToast, heldAd, withdrawErrors } from './heldAd';
import { inTurn } from './inTurn';

const creation = ClassifiedCreationSlice.actions;

export type Servers = Pick<Clients, 'platform' | 'vacation' | 'longTermRentals'>;

/** What the servers don't have yet of one ad. */
interface Backlog {
  /** As of the last change: the member may leave before its turn comes. */
  ad: NewClassified;
  /** The fields changed since the last save left. */
  waiting: string[];
  /** The fields of the saves that failed. */
  failed: string[];
  /** Those of them that the server never got to judge. */
  unjudged: string[];
}

const backlogs = new Map<string, Backlog>();

/** For an ad that is loaded afresh or put back as it was. */
export const forgetChanges = (uuid: string) => void backlogs.delete(uuid);

export const forgetAllChanges = () => backlogs.clear();

const union = (...lists: string[][]) => [...new Set(lists.flat())];

/** An answer, without the fields that the member has changed since it was asked for. */
export function withoutNewer(uuid: string, answer: NewClassifiedResponse, also: string[] = []): NewClassified {
  const newer = [...(backlogs.get(uuid)?.waiting ?? []), ...also];
  const fields = Object.entries(normalizeNewClassifiedResponse(answer));
  return Object.fromEntries(fields.filter(([name]) => !newer.includes(name)));
}

/** A rental's calendar and its lease are kept by services of their own. */
function sendDetails({ vacation, longTermRentals }: Servers, ad: NewClassified, uuid: string, fields: string[]) {
  const changed = <Name extends keyof NewClassified>(name: Name) => (fields.includes(name) && ad[name]) || undefined;
  const path = { classifiedId: uuid };

  if (isVacationRental(ad)) {
    const price = changed('defaultPrice');
    const data = {
      defaultPriceNight100: price && toHundredths(price),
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

function* send(servers: Servers, uuid: string, ad: NewClassified, fields: string[], toJudge: string[]) {
  // Of a draft, which is incomplete, only what was changed is checked.
  const isDraft = !ad.publicationStatus || ad.publicationStatus === ClassifiedPublicationStatus.DRAFT;
  const keys = isDraft ? toJudge : undefined;
  const saved = yield* call(() => servers.platform.updateClassified(toNewClassifiedResponse(ad), keys));
  if (!saved.ok) return { failure: saved } as Outcome;

  const details = yield* call(async () => sendDetails(servers, ad, uuid, fields));
  yield* put(forgetDetails(ad));
  if (!details) return {} as Outcome;
  if (details.ok) return { toMerge: saved.data } as Outcome;
  // These services name their own fields, which no card knows.
  const { violations, ...data } = (details.data ?? {}) as Problem;
  return { failure: { status: details.status, data } } as Outcome;
}

function* tell(uuid: string, { data, status }: Failure, newer: string[]) {
  if (!(yield* heldAd(uuid))) {
    // No card is left to show a refusal. A draft that was deleted meanwhile is no news.
    if (status !== 404) yield* put(errorToast(failureText(data, 'detail')));
    return;
  }
  // The refusal of a value that has been replaced is void: the new one is about to be judged.
  const violations = data?.violations?.filter(
    ({ propertyPath }) => !propertyPath?.split('.').some((name) => newer.includes(name)),
  );
  if (data?.violations?.length && !violations?.length) return;

  const error = violations?.length ? { ...data, violations } : data;
  const isOnCards = !!violations?.length && !violationsOf(error).global;
  const text = failureText({ ...data, detail: violationsOf(error).global ?? data?.detail }, 'detail');
  yield* putAll([creation.getClassifiedError({ error }), !isOnCards && errorToast(text)]);
}

/** Sends the backlog, and says whether it arrived. `isLastTry`: no publication waits to repeat it. */
function* saveOnce(servers: Servers, uuid: string, backlog: Backlog, isLastTry: boolean) {
  const ad = (yield* heldAd(uuid)) ?? backlog.ad;
  const fields = union(backlog.failed, backlog.waiting);
  // A field that was refused isn't checked again with the others, or none of them could be saved.
  const toJudge = backlog.waiting.length ? union(backlog.unjudged, backlog.waiting) : fields;
  Object.assign(backlog, { waiting: [], failed: fields, unjudged: toJudge });

  let outcome: Outcome;
  try {
    outcome = yield* send(servers, uuid, ad, fields, toJudge);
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
  const backlog = backlogs.get(uuid) ?? { ad, waiting: [], failed: [], unjudged: [] };
  backlogs.set(uuid, Object.assign(backlog, { ad, waiting: union(backlog.waiting, Object.keys(change)) }));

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
    yield* withdrawErrors();
    yield* saveOnce({ platform, vacation, longTermRentals }, uuid, backlog, true);
  });
}
