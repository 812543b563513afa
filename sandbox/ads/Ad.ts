/** An ad as the sandbox holds it: the service's current form, less what depends on who asks. */
export interface Ad {
  uuid: string;
  /** The identifier of the older endpoints. */
  id: number;
  slug: string;
  owner: { uuid: string };
  ownerType: 'individual' | 'pro' | 'asso';
  pro: boolean;
  profileId?: string;

  category: string;
  type: 'offering' | 'looking_for' | 'give' | 'lending' | 'exchange' | 'question';
  title: string;
  description: string;
  /** The language that it was written in: French unless said. */
  rootLocale?: 'fr' | 'en';
  photos: string[];
  /** In whole units of `currency`. */
  price?: number;
  currency: string;
  /** Null is the owner's "none". A draft whose owner hasn't been asked yet has neither. */
  advantage?: 'discount' | 'exclusivity' | 'priority' | null;
  /** The fields that belong to the category. */
  attributes: Record<string, unknown>;

  city?: string;
  zip?: string;
  location?: {
    address: string;
    latitude: number;
    longitude: number;
    countryCode?: string;
    placeId?: string;
    osmId?: number;
    osmType?: string;
  };

  status: 'draft' | 'submitted' | 'waiting_for_payment' | 'published' | 'unpublished' | 'deleted';
  publicationStatus: { type: 'draft' | 'pending' | 'published' | 'unpublished'; context?: object };
  moderationStatus: { type: 'pending' | 'approved' | 'rejected' };
  paymentStatus?: { type: 'pending' | 'paid' | 'unpaid' };
  visibility: ('public' | 'members' | 'friends')[];
  displayDate: string;
  tenantPack?: { startDate: string; endDate: string };

  anonymous: boolean;
  urgent: boolean;
  phoneNumberHidden: boolean;
  /** Absent from a draft until its owner has been asked. */
  secureBookingActivated?: boolean;
  hasSuperHost?: boolean;
  nbVisits: number;
  nbMessages: number;
  phoneNumber?: string;
  smsNotificationEnabled?: boolean;
  mustHaveSecureBooking?: boolean;
  /** The seconds that a host has to answer a booking request. */
  approvalTime?: number;
  isBlockedUntilMessagesAnswered?: boolean;
  handledBy?: 'pro';
  tenantFeeApplicable?: boolean;
  tenantFeePayableBy?: 'landlord' | 'tenant' | 'shared';
  /** The member to whom it was let, who still sees it offline. Never sent. */
  tenantUuid?: string;

  /** What only the older form tells. `statusDetails` replaces those that follow from the statuses above. */
  older?: {
    statusDetails?: { type: string; label?: string };
    soldOut?: boolean;
    /** The price before a discount. */
    initialPrice?: number;
    reviews?: { averageRating: number; count: number };
    adRentalProposal?: { notEnoughReferrersMessage?: string };
  };

  /** Members' uuids. Never sent: each reader gets `favorite` instead. */
  bookmarkedBy: string[];
}
