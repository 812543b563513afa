import type { OwnerTypes } from '@/core/classified/OwnerTypes';
import type { User } from '@/core/member/User';
import type { PlatformMember } from '@/domain/members/model/normalizeUser';
import type { ClassifiedAttributes } from '../attributes/ClassifiedAttributes';
import type { AdsVisibility, Audience } from '../statuses/AdsVisibility';
import type { ClassifiedStatusType } from '../statuses/ClassifiedStatusType';
import type { ClassifiedKeys, PlainFields, RecordFields, TenantPack, WireFields, WireFlags } from './sharedFields';

interface ClassifiedImage {
  id: number;
  original: string;
  thumb: string;
  mini: string;
}

/** An attribute that the service has made ready to be shown. */
export interface ExtraField {
  /** In snake case: "nb_square_meters". */
  id?: string;
  label?: string;
  value?: unknown;
  valueText?: string;
}

export type ExtraFieldResponse = Omit<ExtraField, 'valueText'> & { value_text?: string };

export interface RentalProposalResponse {
  notEnoughReferrersMessage?: string;
  workflowStep?: { steps?: string[]; current?: number };
  priceInfo?: { title?: string; guarantee?: string; rentTotal?: string };
}

export interface RentalProposal extends RentalProposalResponse {
  workflowSteps?: string[];
  workflowCurrentStep?: number;
  priceInfoTitle?: string;
  priceInfoGuarantee?: string;
  priceInfoRentTotal?: string;
}

/** What the older record keeps as it came. Times are in Unix seconds, amounts in whole units. */
interface OlderFields extends Omit<PlainFields, keyof ClassifiedKeys>, ClassifiedKeys {
  id?: number;
  owner?: PlatformMember;
  owner_type?: OwnerTypes;
  displayDate?: number;
  images?: ClassifiedImage[];
  nbImages?: number;

  address?: string;
  /** An ISO code. */
  country?: string;
  latitude?: number;
  longitude?: number;

  price?: number;
  /** The price as the service writes it: "792 €". */
  priceCurrency?: string;
  /** False for a starting price. */
  isFixedPrice?: boolean;
  hasDiscount?: boolean;
  /** Before the discount. */
  initialPrice?: number;
  rentalCharge?: number;

  /** In lists a text to show, and not the state. */
  status?: string | null;
  statusDetails?: { type?: ClassifiedStatusType; label?: string };
  visibility?: Audience[] | AdsVisibility;
  soldOut?: boolean;
  /** False when the member refuses the calls of professionals. */
  agencyOK?: boolean;
  reviews?: { averageRating: number; count: number };
  tenantPack?: TenantPack<number>;
  adRentalProposal?: RentalProposalResponse | null;
}

/** The service's older form: that of lists, and of an ad asked for by its slug. */
export interface ClassifiedResponse extends OlderFields, WireFields {
  extraFields?: (ExtraFieldResponse | null)[] | null;
}

/** The ad of lists and cards. */
export interface Classified extends OlderFields, WireFlags, RecordFields {
  /** The owner. */
  user?: User;
  thumbnail?: string;
  /** The signed-in member has bookmarked the ad. */
  isStarred?: boolean;
  isInvestorEligible?: boolean;
  proProfileId?: string;
  rentalProposal?: RentalProposal;
  /** This and `extraFields` are missing from a record that `toClassified` made. */
  attributes?: ClassifiedAttributes;
  extraFields?: ExtraField[];
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getClassified: ClassifiedResponse;
    listClassifieds: ClassifiedResponse[];
    getClassifiedSuggestion: ClassifiedResponse[];
  }
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    Classified: Partial<Classified>;
  }
}
