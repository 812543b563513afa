import type { User } from '@/core/member/User';
import type { FetchedClassified, FetchedClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import type { PlatformMember } from '@/domain/members/model/normalizeUser';
import type { BookingPriceDetails, BookingPriceDetailsResponse } from './BookingPriceDetails';
import type { BookingStatus } from './BookingStatus';
import type { DeclineType } from './DeclineType';

/** The same in the service's form and in the record. Times are ISO 8601; those of steps not yet taken are missing. */
interface BookingFields {
  uuid: string;
  /** The day of arrival: a bare day, unless the service sends a moment, so read it with `parseISO`. */
  startedAt: string;
  createdAt: string;
  /** For a cancelled booking, the time of the cancellation. */
  updatedAt: string;
  sentAt?: string;
  /** The host must answer before it. */
  expiredAt?: string;
  approvedAt?: string;
  declinedAt?: string;
  canceledAt?: string;
  /** When the deposit is due to the host, and when it was transferred. */
  payLandlordAt?: string;
  paidAt?: string;
  /** Only on a booking that began as the host's invitation. */
  inviteExpiresAt?: string;
  /** The host's own words, with the reason "other". */
  declineReason?: string;

  tenantFirstname?: string;
  tenantLastname?: string;
  tenantFullname?: string;
  tenantEmail?: string;
  /** With its calling code. */
  tenantPhoneNumber?: string;
  tenantMessage?: string;
  conversationId?: string;
  receiptUrl?: string;
}

export interface BookingResponse extends BookingFields {
  status: string;
  declineType?: string | null;
  /** The last night. */
  endedAt: string;
  classified?: FetchedClassifiedResponse | null;
  landlord?: PlatformMember | null;
  tenant?: PlatformMember | null;
  paymentSummary?: BookingPriceDetailsResponse | null;
}

/** A stay that a guest (`tenant`) asks of a host (`landlord`). An old one may have lost its ad or its price. */
export interface Booking extends BookingFields {
  status: BookingStatus;
  declineType?: DeclineType;
  /** The day of departure, as a UTC date-time: its first ten characters may name another day. */
  endedAt: string;
  classified?: FetchedClassified;
  landlord?: User;
  tenant?: User;
  paymentSummary?: BookingPriceDetails;
}

/** A link knows the uuid alone, and a form only its own fields. */
export type PartialBooking = Partial<Booking> & { uuid: string };

/** As the service takes them: the first and the last night, "yyyy-MM-dd". */
export interface StayNights {
  startedAt: string;
  endedAt: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    createBooking: BookingResponse;
    getBooking: BookingResponse;
    updateBooking: BookingResponse;
    approveBooking: BookingResponse;
    cancelBooking: BookingResponse;
    declineBooking: BookingResponse;
    listBookings: BookingResponse[];
    getBookingPriceDetails: BookingPriceDetailsResponse[];
  }
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    Booking: Partial<Booking>;
  }
}
