/*
 * Fetches the parts of an ad's detail screen, each with its own worker: the two records, the
 * owner's professional profile, the rental subscription, the suggestions and the used options. A
 * worker passes its call to ask and turns the answer into a success or failure action of the
 * details slice. The actions carry the ad's slug, so that an answer reaches the right entry when
 * several ads load at once.
 */
import { ask } from '@/core/ask';
import { isVacationRental } from '@/core/isVacationRental';
import { normalizeProProfile, type ProProfileResponse } from '@/domain/members/model/pro/ProProfileResponse';
import { failureText } from '@/services/answers/failureText';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { apiT } from '@/services/texts';
import { normalizeRentalSubscription } from '../../model/details/RentalSubscription';
import { mergeWithCalendar } from '../../model/records/mergeWithCalendar';
import { normalizeClassified, normalizeClassifiedList } from '../../model/records/normalizeClassified';
import { normalizeNewClassifiedResponse } from '../../model/records/normalizeNewClassifiedResponse';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import { ClassifiedDetailsSlice } from '../../store/details/ClassifiedDetailsSlice';

/**
 * Adds the type of this call's answer to the shared catalogue by declaration merging.
 */
declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfile: ProProfileResponse;
  }
}

const NB_SUGGESTIONS = 3;
/** Withheld, unknown, removed. */
const GONE_STATUSES = [403, 404, 410];

/**
 * A failure without a status, such as a lost connection, says nothing about the ad, so it is not
 * taken as gone.
 */
export const isGone = (status?: number | null) => !!status && GONE_STATUSES.includes(status);

const { actions } = ClassifiedDetailsSlice;

type AdAction<Fields = unknown> = { payload: ClassifiedKeys & Fields };

export function* getClassifiedDetail(platform: PlatformClient, { payload: { slug } }: { payload: { slug: string } }) {
  yield* ask(() => platform.getClassified({ slug }), {
    // The slug that was asked for goes along with the ad, which may come back under a newer one.
    // The slice can then file it under both.
    success: (ad) => actions.success(normalizeClassified(ad), slug),
    failure: (problem, status) =>
      actions.failure({
        slug,
        error: problem?.message || apiT('errors.default'),
        ...(isGone(status) && { isGone: true }),
      }),
  });
}

/**
 * Works without a saga, and hands a failed answer back unchanged, so that the caller sees its
 * status and problem.
 */
export async function fetchCurrentRecord(platform: PlatformClient, uuid: string) {
  const answer = await platform.getNewClassified({ uuid });
  if (!answer.ok) return answer;
  const ad = answer.data && normalizeNewClassifiedResponse(answer.data);
  const isRental = !!ad && isVacationRental(ad);
  // The calendar needs a second call, made for rentals only, and it supplies the price per night
  // and the minimum stay.
  const data = isRental ? await mergeWithCalendar(ad) : ad;
  // A rental comes back as it was when its calendar can't be read.
  return { ...answer, data, isCalendarMissing: isRental && data === ad };
}

export function* getNewClassifiedDetail(platform: PlatformClient, { payload: { slug, uuid } }: AdAction) {
  // Kept outside load because success receives just the ad, not the whole answer.
  let isCalendarMissing: boolean | undefined;
  async function load() {
    const answer = await fetchCurrentRecord(platform, uuid);
    // A false becomes undefined, so the mark is set only when a calendar could not be read.
    if (answer.ok) isCalendarMissing = answer.isCalendarMissing || undefined;
    return answer;
  }
  yield* ask(load, {
    needsBody: true,
    success: (ad) => actions.newClassifiedSuccess(ad, { slug, uuid, isCalendarMissing }),
    // Spreading false adds nothing, so isGone is present only for the statuses that mean it.
    failure: (error = unknownProblem(), status) =>
      actions.newClassifiedFailure({ error, slug, uuid, ...(isGone(status) && { isGone: true }) }),
  });
}

export function* getClassifiedOwnerProProfileSaga(
  platform: PlatformClient,
  { payload: { slug, uuid, proProfileId } }: AdAction<{ proProfileId: string }>,
) {
  yield* ask(() => platform.getProProfile({ id: proProfileId }), {
    needsBody: true,
    success: (profile) =>
      actions.classifiedOwnerProProfileSuccess({ proProfile: normalizeProProfile(profile), slug, uuid }),
    failure: (problem) =>
      actions.classifiedOwnerProProfileFailure({ error: failureText(problem, 'detail'), slug, uuid }),
  });
}

export function* getRentalSubscriptionsSaga(platform: PlatformClient, { payload: { slug, uuid } }: AdAction) {
  yield* ask(() => platform.listRentalSubscriptions({ classifiedUuid: uuid }), {
    success(subscriptions) {
      // The first active subscription is used. If there is none, success is still sent with
      // undefined, which clears one that was held before and has lapsed.
      const active = subscriptions.find(({ isActive }) => isActive);
      const rentalSubscription = active && normalizeRentalSubscription(active);
      return actions.classifiedRentalSubscriptionSuccess({ rentalSubscription, slug, uuid });
    },
    failure: () => actions.classifiedRentalSubscriptionFailure({ error: apiT('errors.default'), slug, uuid }),
  });
}

export function* getClassifiedSuggestion(platform: PlatformClient, { payload: { slug, uuid } }: AdAction) {
  yield* ask(() => platform.getClassifiedSuggestion({ slug }), {
    needsBody: true,
    success(ads) {
      // The list is cut before it is normalised, so no work goes into ads that won't be shown. A
      // shorter list is kept whole.
      const suggestedClassifiedList = normalizeClassifiedList(ads.slice(0, NB_SUGGESTIONS));
      return actions.classifiedSuggestionSuccess({ slug, uuid, suggestedClassifiedList });
    },
    failure: () => actions.classifiedSuggestionFailure({ slug, uuid, error: unknownProblem() }),
  });
}

export function* getClassifiedUsedOptions(platform: PlatformClient, { payload: { slug, uuid } }: AdAction) {
  yield* ask(() => platform.getUsedOptions({ uuid }), {
    // The options are copied into a new object, and a missing body would spread to an empty one.
    success: (used) => actions.classifiedUsedOptionsRequestSuccess({ items: { ...used }, slug, uuid }),
    failure: (error = unknownProblem()) => actions.classifiedUsedOptionsRequestFailure({ error, slug, uuid }),
  });
}
