import { select } from 'typed-redux-saga';
import { putAll } from '@/core/putAll';
import type { RootState } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';

/** The ad in the store, unless the member has left it: a late answer must not reach the next one. */
export function* heldAd(uuid: string) {
  const item = yield* select(ClassifiedCreationSelectors.item);
  return item.uuid === uuid ? item : undefined;
}

const TOAST_PREFIX = 'creation ';

/** Several saves may fail in a row for one reason, which shows once. */
export const errorToast = (text: string) =>
  ToastSlice.actions.pushError({ uuid: TOAST_PREFIX + text, message: { text } });

/** An error stays until it is dismissed: a new attempt withdraws those of the earlier ones. */
export function* withdrawErrors() {
  const shown = yield* select((state: RootState) => state.Toast.messages);
  const own = shown.filter(({ uuid }) => uuid.startsWith(TOAST_PREFIX));
  yield* putAll(own.map(({ uuid }) => ToastSlice.actions.removeMessage({ uuid })));
}
