import { createSlice } from '@reduxjs/toolkit';
import type { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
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

interface ClassifiedRental {
  createClassifiedContact: Operation & { conversationId?: string };
  requestClassifiedContacts: Operation & { contacts: ClassifiedContact[] };
  updateClassifiedStatus: Operation & { unpublishPayload?: UnpublishPayload };
}

const initialState: ClassifiedRental = {
  createClassifiedContact: { status: 'IDLE' },
  requestClassifiedContacts: { status: 'IDLE', contacts: [] },
  updateClassifiedStatus: { status: 'IDLE' },
};

const operation = operationIn(initialState);
const adOf = ({ classifiedId }: OfAd) => classifiedId;
const contacting = operation('createClassifiedContact', adOf);
const listing = operation('requestClassifiedContacts', adOf);
const unpublishing = operation('updateClassifiedStatus', adOf);

/** A message to the owner of a long-term rental, those who wrote one, and the owner's taking it offline. */
export const ClassifiedRentalSlice = createSlice({
  name: 'ClassifiedRental',
  initialState,
  reducers: {
    createClassifiedContact: contacting.pending<ContactMessage>((entry) => {
      entry.conversationId = undefined;
    }),
    createClassifiedContactSuccess: contacting.resolved((entry, payload: OfAd & { conversationId: string }) => {
      entry.conversationId = payload.conversationId;
    }),
    createClassifiedContactFailure: contacting.rejected(),

    requestClassifiedContacts: listing.pending<OfAd>((entry) => {
      entry.contacts = [];
    }),
    requestClassifiedContactsSuccess: listing.resolved((entry, payload: OfAd & { contacts: ClassifiedContact[] }) => {
      entry.contacts = payload.contacts;
    }),
    requestClassifiedContactsFailure: listing.rejected(),

    updateClassifiedStatus: unpublishing.pending((entry, payload: OfAd & { unpublishPayload: UnpublishPayload }) => {
      entry.unpublishPayload = payload.unpublishPayload;
    }),
    updateClassifiedStatusSuccess: unpublishing.resolved(),
    updateClassifiedStatusFailure: unpublishing.rejected(),
    updateClassifiedStatusReset: unpublishing.reset,
  },
  selectors: {
    createContactStatus: (state, ad?: string) => contacting.statusFor(state.createClassifiedContact, ad),
    requestClassifiedContactsStatus: (state, ad?: string) => listing.statusFor(state.requestClassifiedContacts, ad),
    requestClassifiedContactsItems: (state) => state.requestClassifiedContacts.contacts,
    updateClassifiedStatusStatus: (state, ad?: string) => unpublishing.statusFor(state.updateClassifiedStatus, ad),
    /** What was last sent. */
    unpublishPayload: (state) => state.updateClassifiedStatus.unpublishPayload,
  },
});

export const ClassifiedRentalSelectors = ClassifiedRentalSlice.selectors;
