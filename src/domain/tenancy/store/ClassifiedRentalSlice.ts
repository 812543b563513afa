import { createSlice } from '@reduxjs/toolkit';
import type { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import { requestAt } from '@/core/request';
import type {
  ClassifiedDeletionType,
  ClassifiedUnpublishedReasonService,
} from '@/domain/classified/model/statuses/unpublishing';
import { type Operation, operationIn } from './Operation';

/** A member who wrote to the owner about a rental. */
export interface ClassifiedContact {
  memberId: string;
  fullName: string;
  pictureUrl?: string;
}

export interface UnpublishPayload {
  reason: ClassifiedUnpublishedReason;
  /** The owner's explanation, or the name of the agency or platform that they used. */
  comment?: string;
  /** For "rented_external". */
  service?: ClassifiedUnpublishedReasonService;
  /** For "rented_internal": the chosen tenant. */
  memberId?: string;
  /** For "paused". */
  durationInDays?: number;
  deletionType: ClassifiedDeletionType;
}

type OfAd = { classifiedId: string };

interface ContactMessage extends OfAd {
  title: string;
  content: string;
  /** Empty when the member gave none. */
  phoneNumber: string;
  replyExpected: boolean;
}

type Sending = Operation & Partial<OfAd>;

interface ClassifiedRental {
  createClassifiedContact: Sending & { conversationId?: string };
  requestClassifiedContacts: Operation & { contacts: ClassifiedContact[] };
  updateClassifiedStatus: Sending;
}

const initialState: ClassifiedRental = {
  createClassifiedContact: { status: 'IDLE' },
  requestClassifiedContacts: { status: 'IDLE', contacts: [] },
  updateClassifiedStatus: { status: 'IDLE' },
};

const operation = operationIn(initialState);
const contacting = operation('createClassifiedContact');
const listing = operation('requestClassifiedContacts');
const unpublishing = operation('updateClassifiedStatus');

/** A sending outlives its screen: the screen of another ad must not take that answer for its own. */
const answerTo = <Name extends 'createClassifiedContact' | 'updateClassifiedStatus'>(name: Name) =>
  requestAt<ClassifiedRental, ClassifiedRental[Name], OfAd>(
    (state, { classifiedId }) => (state[name].classifiedId === classifiedId ? [state[name]] : []),
    { status: 'status' },
  );
const contacted = answerTo('createClassifiedContact');
const unpublished = answerTo('updateClassifiedStatus');

/** A message to the owner of a long-term rental, those who wrote one, and the owner's taking it offline. */
export const ClassifiedRentalSlice = createSlice({
  name: 'ClassifiedRental',
  initialState,
  reducers: {
    createClassifiedContact: contacting.pending((entry, { classifiedId }: ContactMessage) => {
      entry.classifiedId = classifiedId;
      entry.conversationId = undefined;
    }),
    createClassifiedContactSuccess: contacted.resolved((entry, payload: OfAd & { conversationId: string }) => {
      entry.conversationId = payload.conversationId;
    }),
    createClassifiedContactFailure: contacted.rejected(),
    createClassifiedContactReset: contacting.reset,

    requestClassifiedContacts: listing.pending<OfAd>((entry) => {
      entry.contacts = [];
    }),
    requestClassifiedContactsSuccess: listing.resolved((entry, { contacts }: { contacts: ClassifiedContact[] }) => {
      entry.contacts = contacts;
    }),
    requestClassifiedContactsFailure: listing.rejected(),

    updateClassifiedStatus: unpublishing.pending((entry, payload: OfAd & { unpublishPayload: UnpublishPayload }) => {
      entry.classifiedId = payload.classifiedId;
    }),
    updateClassifiedStatusSuccess: unpublished.resolved(),
    updateClassifiedStatusFailure: unpublished.rejected(),
    updateClassifiedStatusReset: unpublishing.reset,
  },
  selectors: {
    createContactStatus: (state) => state.createClassifiedContact.status,
    requestClassifiedContactsStatus: (state) => state.requestClassifiedContacts.status,
    requestClassifiedContactsIsLoading: (state) => listing.isPending(state.requestClassifiedContacts),
    requestClassifiedContactsItems: (state) => state.requestClassifiedContacts.contacts,
    updateClassifiedStatusStatus: (state) => state.updateClassifiedStatus.status,
  },
});

export const ClassifiedRentalSelectors = ClassifiedRentalSlice.selectors;
