import { select } from 'typed-redux-saga';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';

/** The ad in the store, unless the member has left it: a late answer must not reach the next one. */
export function* heldAd(uuid: string) {
  const item = yield* select(ClassifiedCreationSelectors.item);
  return item.uuid === uuid ? item : undefined;
}

/** Several saves may fail in a row for one reason, which shows once. */
export const errorToast = (text: string) =>
  ToastSlice.actions.pushError({ uuid: `creation ${text}`, message: { text } });
