import { createSlice } from '@reduxjs/toolkit';
import type { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import { entryIn, findEntry } from '@/core/entryIn';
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

type AdKey = { classifiedId: string };

interface ContactMessage extends AdKey {
  title: string;
  content: string;
  /** Empty when the member gave none. */
  phoneNumber: string;
  replyExpected: boolean;
}

interface ClassifiedRental {
  /** By ad: a message outlives its screen, and one about another home may leave meanwhile. */
  createClassifiedContact: Record<string, Operation & { conversationId?: string; content?: string }>;
  requestClassifiedContacts: Operation & { contacts: ClassifiedContact[] };
  updateClassifiedStatus: Operation & { unpublishPayload?: UnpublishPayload };
}

const initialState: ClassifiedRental = {
  createClassifiedContact: {},
  requestClassifiedContacts: { status: 'IDLE', contacts: [] },
  updateClassifiedStatus: { status: 'IDLE' },
};

const operation = operationIn(initialState);
const adIdOf = ({ classifiedId }: AdKey) => classifiedId;
const contactRequest = requestAt(
  (state: ClassifiedRental, { classifiedId }: AdKey) => [entryIn(state.createClassifiedContact, classifiedId)],
  { status: 'status' },
);
const contactsRequest = operation('requestClassifiedContacts', adIdOf);
const unpublishRequest = operation('updateClassifiedStatus', adIdOf);

/** A message to the owner of a long-term rental, those who wrote one, and the owner's taking it offline. */
export const ClassifiedRentalSlice = createSlice({
  name: 'ClassifiedRental',
  initialState,
  reducers: {
    createClassifiedContact: contactRequest.pending<ContactMessage>((entry, { content }) => {
      entry.conversationId = undefined;
      entry.content = content;
    }),
    createClassifiedContactSuccess: contactRequest.resolved((entry, payload: AdKey & { conversationId: string }) => {
      entry.conversationId = payload.conversationId;
    }),
    createClassifiedContactFailure: contactRequest.rejected(),

    requestClassifiedContacts: contactsRequest.pending<AdKey>((entry) => {
      entry.contacts = [];
    }),
    requestClassifiedContactsSuccess: contactsRequest.resolved(
      (entry, payload: AdKey & { contacts: ClassifiedContact[] }) => {
        entry.contacts = payload.contacts;
      },
    ),
    requestClassifiedContactsFailure: contactsRequest.rejected(),

    updateClassifiedStatus: unpublishRequest.pending(
      (entry, payload: AdKey & { unpublishPayload: UnpublishPayload }) => {
        entry.unpublishPayload = payload.unpublishPayload;
      },
    ),
    updateClassifiedStatusSuccess: unpublishRequest.resolved(),
    updateClassifiedStatusFailure: unpublishRequest.rejected(),
    updateClassifiedStatusReset: unpublishRequest.reset,
  },
  selectors: {
    createContactStatus: (state, ad?: string) => findEntry(state.createClassifiedContact, ad)?.status,
    /** What was last written. */
    contactContent: (state, ad?: string) => findEntry(state.createClassifiedContact, ad)?.content,
    requestClassifiedContactsStatus: (state, ad?: string) =>
      contactsRequest.statusFor(state.requestClassifiedContacts, ad),
    requestClassifiedContactsItems: (state) => state.requestClassifiedContacts.contacts,
    updateClassifiedStatusStatus: (state, ad?: string) => unpublishRequest.statusFor(state.updateClassifiedStatus, ad),
    /** What was last sent. */
    unpublishPayload: (state) => state.updateClassifiedStatus.unpublishPayload,
  },
});

export const ClassifiedRentalSelectors = ClassifiedRentalSlice.selectors;
