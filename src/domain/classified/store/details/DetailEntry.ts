import type { Problem } from '@/core/ApiResponse';
import type { StatusType } from '@/core/StatusType';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import type { VacationProblem } from '@/services/vacation/normalizeError';
import type { CalendarDays } from '../../model/details/CalendarDay';
import type { PriceAlert } from '../../model/details/PriceAlert';
import type { RentalSubscription } from '../../model/details/RentalSubscription';
import type { StayPrice } from '../../model/details/StayPrice';
import type { UsedOptions } from '../../model/details/UsedOptions';
import type { Classified } from '../../model/records/Classified';
import type { NewClassified } from '../../model/records/NewClassified';

/** Until it is fetched, only what the card or link that opened the ad knew. */
export type StoredClassified = Partial<Classified> & { slug: string };

/** Conversations belong to messaging, which lies above: an ad only needs to know which one is its own. */
export interface ClassifiedConversation {
  id: string;
  /** From this phone, and not yet told of by the service. */
  isJustBegun?: boolean;
  /** The newest alone, as the service last told. */
  messages?: { text: string }[];
}

interface RequestState<Error> {
  /** Absent until the first request. */
  statusType?: StatusType;
  error?: Error;
}

export interface CalendarDaysSection {
  calendarDays?: CalendarDays;
  /** By the first day of each interval that was asked for. */
  statusType?: Record<string, StatusType>;
  lastUpdated?: string;
  lastUpdatedStatusType?: StatusType;
  calendarNotUpToDate?: boolean;
  priceSummary?: Partial<Pick<StayPrice, 'total' | 'totalStrikethrough'>>;
  /** The days of arrival and departure that the price was last asked for. */
  pricedStay?: string;
  feesAmount?: number;
  totalPriceStatusType?: StatusType;
  /** Shared by the three kinds of request. */
  error?: VacationProblem | Problem;
}

/** One for each slice of the details. All their fields are optional. */
export interface DetailSections {
  /**
   * By slug only. `isGone`: the last failure was the service's own word, and asking again won't help. `loadedAt`: when
   * the record last came, unless it has gone since; absent while only the card's is held.
   */
  LegacyClassifiedDetails: RequestState<string> & { item?: StoredClassified; isGone?: boolean; loadedAt?: number };
  /** The item holds `isFavorite` alone when the heart of an ad that was never fetched has been tapped. */
  NewClassifiedDetails: RequestState<Problem> & {
    item?: NewClassified;
    isGone?: boolean;
    /** Of a rental whose calendar couldn't be read: the item has its own price and minimum stay, which may be others. */
    isCalendarMissing?: boolean;
  };
  ClassifiedPeriods: RequestState<VacationProblem> & { upToDate?: boolean; lastUpdated?: string };
  /** By uuid only. */
  ClassifiedCalendarDays: CalendarDaysSection;
  ClassifiedOwnerProProfile: RequestState<string> & { item?: ProProfile };
  ClassifiedRentalSubscription: RequestState<string> & { rentalSubscription?: RentalSubscription };
  ClassifiedPriceAlert: RequestState<Problem> & { priceAlerts?: PriceAlert[]; statusTypeCreation?: StatusType };
  ClassifiedUsedOptions: RequestState<Problem> & { items?: UsedOptions };
  /** By slug only. */
  ClassifiedSuggestion: RequestState<Problem> & { list?: Classified[] };
  /** By uuid only. */
  ClassifiedConversation: RequestState<string> & { conversation?: ClassifiedConversation };
}

export type DetailEntry = Partial<DetailSections> & { refCount?: number };

/** Entries by slug age out, and take along the record held by uuid. The rest of an entry by uuid stays until the logout. */
export interface ClassifiedDetails {
  bySlug?: Record<string, DetailEntry>;
  byId?: Record<string, DetailEntry>;
}
