import { put } from 'typed-redux-saga';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { type ClassifiedContact, ClassifiedRentalSlice } from '../store/ClassifiedRentalSlice';
import { askRentals, errorToast } from './askRentals';
import { t } from './texts';

const { actions } = ClassifiedRentalSlice;
/** An error stays until it is dismissed: a new attempt takes away that of the last, which would contradict a success. */
const [CONTACT_TOAST, STATUS_TOAST] = ['rental contact', 'rental status'];
const withdraw = (uuid: string) => ToastSlice.actions.removeMessage({ uuid });
const CONTACTS = '/public/classifieds/{classifiedId}/contacts';

export function* createClassifiedContact(
  rentals: ServiceClient,
  { payload }: ReturnType<typeof actions.createClassifiedContact>,
) {
  const { classifiedId, title, content, phoneNumber, replyExpected } = payload;
  const data = { title, content, phoneNumber, replyExpected };
  yield* put(withdraw(CONTACT_TOAST));
  yield* askRentals(() => rentals.post<{ conversationId: string }>(CONTACTS, { path: { classifiedId }, data }), {
    needsBody: true,
    success: ({ conversationId }) => actions.createClassifiedContactSuccess({ classifiedId, conversationId }),
    failure: (error) => [
      actions.createClassifiedContactFailure({ classifiedId, error }),
      errorToast(t('errors.contact'), CONTACT_TOAST),
    ],
  });
}

export function* getClassifiedContacts(
  rentals: ServiceClient,
  { payload: { classifiedId } }: ReturnType<typeof actions.requestClassifiedContacts>,
) {
  yield* askRentals(() => rentals.get<ClassifiedContact[]>(CONTACTS, { path: { classifiedId } }), {
    needsBody: true,
    success: (contacts) => actions.requestClassifiedContactsSuccess({ contacts }),
    failure: (error) => [actions.requestClassifiedContactsFailure({ error }), errorToast(t('errors.request_contacts'))],
  });
}

export function* updateClassifiedStatus(
  rentals: ServiceClient,
  { payload: { classifiedId, unpublishPayload } }: ReturnType<typeof actions.updateClassifiedStatus>,
) {
  const params = { path: { classifiedId }, data: unpublishPayload };
  yield* put(withdraw(STATUS_TOAST));
  yield* askRentals(() => rentals.put('/public/classifieds/{classifiedId}/status', params), {
    success: () => actions.updateClassifiedStatusSuccess({ classifiedId }),
    failure: (error) => [
      actions.updateClassifiedStatusFailure({ classifiedId, error }),
      errorToast(t('errors.put_classified_status'), STATUS_TOAST),
    ],
  });
}
