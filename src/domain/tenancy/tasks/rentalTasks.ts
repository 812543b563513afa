import { ClassifiedConversationSlice } from '@/domain/classified/store/details/relatedRecordSlices';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { type ClassifiedContact, ClassifiedRentalSlice } from '../store/ClassifiedRentalSlice';
import { t } from './texts';

const { actions } = ClassifiedRentalSlice;
const { classifiedConversationSuccess } = ClassifiedConversationSlice.actions;
const CONTACTS_PATH = '/public/classifieds/{classifiedId}/contacts';

const failureToast = (toast: string, error: 'contact' | 'request_contacts' | 'put_classified_status') => ({
  toast,
  text: t(`errors.${error}`),
  duration: BRIEF_MS,
});

export const contactToast = (classifiedId: string) => failureToast(`rental contact ${classifiedId}`, 'contact');

export function* createClassifiedContact(
  rentals: ServiceClient,
  { payload }: ReturnType<typeof actions.createClassifiedContact>,
) {
  const { classifiedId, ...data } = payload;
  const send = () => rentals.post<{ conversationId: string }>(CONTACTS_PATH, { path: { classifiedId }, data });
  yield* askAndTell(contactToast(classifiedId), send, {
    needsBody: true,
    success: ({ conversationId: id }) => [
      actions.createClassifiedContactSuccess({ classifiedId, conversationId: id }),
      // From here on the ad leads to it, and to no second first message.
      classifiedConversationSuccess({ classifiedId, conversation: { id, isJustBegun: true } }),
    ],
    failure: (_, __, error) => actions.createClassifiedContactFailure({ classifiedId, error }),
  });
}

export function* getClassifiedContacts(
  rentals: ServiceClient,
  { payload: { classifiedId } }: ReturnType<typeof actions.requestClassifiedContacts>,
) {
  const read = () => rentals.get<ClassifiedContact[]>(CONTACTS_PATH, { path: { classifiedId } });
  yield* askAndTell(failureToast('rental contacts', 'request_contacts'), read, {
    needsBody: true,
    success: (contacts) => actions.requestClassifiedContactsSuccess({ classifiedId, contacts }),
    failure: (_, __, error) => actions.requestClassifiedContactsFailure({ classifiedId, error }),
  });
}

export function* updateClassifiedStatus(
  rentals: ServiceClient,
  { payload: { classifiedId, unpublishPayload } }: ReturnType<typeof actions.updateClassifiedStatus>,
) {
  const params = { path: { classifiedId }, data: unpublishPayload };
  const send = () => rentals.put('/public/classifieds/{classifiedId}/status', params);
  yield* askAndTell(failureToast(`rental status ${classifiedId}`, 'put_classified_status'), send, {
    success: () => actions.updateClassifiedStatusSuccess({ classifiedId }),
    failure: (_, __, error) => actions.updateClassifiedStatusFailure({ classifiedId, error }),
  });
}
