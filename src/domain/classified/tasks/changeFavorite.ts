/*
 * Turns taps on a favourite heart into calls to the service, and the service's answers into
 * actions for the favourites slice, two ad lists and a toast. While a call runs, later taps on the
 * same ad wait in a channel, and the outcome is kept aside until the last tap agrees with the call
 * just made.
 */
import { isAnyOf, type Action } from '@reduxjs/toolkit';
import { buffers } from 'redux-saga';
import { actionChannel, flush, put } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { putAll } from '@/core/putAll';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { ClassifiedKeys } from '../model/records/sharedFields';
import { FavoriteClassifiedsSlice } from '../store/FavoriteClassifiedsSlice';
import { ClassifiedsSlice, SearchClassifiedsSlice } from '../store/lists/classifiedListSlices';

const { actions } = FavoriteClassifiedsSlice;
/**
 * These two lists are marked by actions of their own.
 */
const LISTS = [ClassifiedsSlice.actions, SearchClassifiedsSlice.actions];

type Tap = ReturnType<typeof actions.requestAddFavorite | typeof actions.requestRemoveFavorite>;

const isTap = isAnyOf(actions.requestAddFavorite, actions.requestRemoveFavorite);
const isAdding = (tap: Action) => tap.type === actions.requestAddFavorite.type;

/**
 * Telling and withdrawing a failure use the same key, so a new tap takes back the message about
 * its own ad and no other.
 */
const failureToastOf = (slug: string) => ({ toast: `favorite ${slug}` });

const agreedActions = (adds: boolean, { slug, uuid }: ClassifiedKeys) => [
  (adds ? actions.successAddFavoriteClassifieds : actions.successRemoveFavoriteClassifiedsReducer)({ slug, uuid }),
  ...LISTS.map((list) => (adds ? list.addFavoriteToClassifieds : list.removeFavoriteFromClassifieds)({ slug })),
];

/**
 * The slice's error is taken from the toast, so both carry the same words.
 */
function refusedActions(adds: boolean, { slug, uuid }: ClassifiedKeys, problem?: Problem) {
  const toast = tellFailure(failureToastOf(slug), problem);
  const failure = adds ? actions.failureAddFavoriteClassifieds : actions.failureRemoveFavoriteClassifiedsReducer;
  return [failure({ slug, uuid, error: toast.payload.message.text }), toast];
}

/**
 * Takes all the taps on one heart until it is at rest. Calls go one at a time, so that none overtakes another, and
 * only the end is told: the heart then shows what the service last agreed to.
 */
export function* changeFavorite(platform: PlatformClient, firstTap: Tap) {
  const ad = firstTap.payload;
  const { slug } = ad;
  // Opened before the first call, so that a tap during it isn't lost. Only the latest one is kept,
  // as the earlier ones no longer say what the member wants.
  const laterTaps = yield* actionChannel((one: Action) => isTap(one) && one.payload.slug === slug, buffers.sliding(1));
  // Stays undefined until the service has agreed to a call in this run.
  let lastAgreed: boolean | undefined;
  let outcome: Action[] = [];

  function afterRefusal(problem?: Problem) {
    // Nothing was agreed, so the first tap is the one reported as refused, even if an opposite
    // call failed after it.
    if (lastAgreed === undefined) return refusedActions(isAdding(firstTap), ad, problem);
    // If the add was agreed and the removal refused, the lists are marked as added first, and then
    // the removal is told as failed.
    return [...agreedActions(lastAgreed, ad), ...refusedActions(!lastAgreed, ad, problem)];
  }

  try {
    yield* put(withdrawFailure(failureToastOf(slug)));
    for (let adds = isAdding(firstTap); ; adds = !adds) {
      yield* ask(
        () => (adds ? platform.addFavoriteClassified({ slug }) : platform.removeFavoriteClassified({ slug })),
        {
          success() {
            lastAgreed = adds;
            outcome = agreedActions(adds, ad);
            return [];
          },
          failure(problem) {
            outcome = afterRefusal(problem);
            return [];
          },
          thrown: () => afterRefusal(),
        },
      );
      const [latest] = yield* flush(laterTaps);
      // Add, remove, add during the first call leaves "add" as the latest, which equals the call
      // just made, so the outcome is told. Had "remove" been the latest, the loop would turn round
      // and call again.
      if (!latest || isAdding(latest) === adds) return yield* putAll(outcome);
    }
  } finally {
    // Runs on cancellation as well, so the channel doesn't go on collecting taps for a worker that
    // has ended.
    laterTaps.close();
  }
}
