import { select } from 'typed-redux-saga';
import { storeAccess } from '@/core/storeAccess';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { routeInFront } from '@/navigation/routeInFront';

/** The ad in the store, unless the member has left it: a late answer must not reach the next one. */
export function* storedAd(uuid: string) {
  const item = yield* select(ClassifiedCreationSelectors.item);
  return item.uuid === uuid ? item : undefined;
}

/** The same question for what an answer dispatches. */
export const isInStore = (uuid?: string) => ClassifiedCreationSelectors.item(storeAccess.getState()).uuid === uuid;

/**
 * `fromThisScreen` for a whole flow, whose steps are all one route: whether the member still stands at one of this ad.
 */
export function fromThisFlow() {
  const askingRoute = routeInFront()?.name;
  return (uuid: string) => isInStore(uuid) && routeInFront()?.name === askingRoute;
}
