import type { LocationSelection } from '@/domain/location/model/LocationValue';

/** Whether the directory lists a profile. "hidden" makes it a light profile; "denied" is the service's decision. */
export const VISIBILITY_PRO_SEARCH_ENUM = { VISIBLE: 'visible', HIDDEN: 'hidden', DENIED: 'denied' } as const;
export type VISIBILITY_PRO_SEARCH_ENUM = (typeof VISIBILITY_PRO_SEARCH_ENUM)[keyof typeof VISIBILITY_PRO_SEARCH_ENUM];

export const CREATION_SOURCE = { LANDING: 'landing', CLASSIFIED_FUNNEL_JOB: 'classified_funnel:job' } as const;
export type CREATION_SOURCE = (typeof CREATION_SOURCE)[keyof typeof CREATION_SOURCE];

export interface ProJob {
  id: string;
  label: string;
}

/** `radius` is the area of operation. The added fields are only read: a place that was just picked has none. */
export interface ProProfileLocation extends LocationSelection {
  provider?: 'google';
  placeId?: string;
  postalCode?: string;
  city?: string;
}

/** A member's professional profile. One that is being created has no `id` yet. */
export interface ProProfile {
  id?: string;
  memberId?: string;
  type?: string;
  status?: 'published' | 'unpublished';
  visibilityProSearch?: VISIBILITY_PRO_SEARCH_ENUM;
  creationSource?: CREATION_SOURCE;
  activeSubscriptionId?: string;
  reviewStats?: { averageRating?: number; total: number };

  title?: string;
  activityCategory?: string;
  /** In the professional's own words, for the category "other". */
  activityCategoryOther?: string;
  activityDescription?: string;
  jobs?: ProJob[];

  companyName?: string;
  /** Only read: an ad shows it for a profile of type "company". */
  companyLogo?: string;
  legalName?: string;
  siren?: string;
  website?: string;
  companyDescription?: string;
  /** The code has its "+"; both are empty for a profile without a phone. */
  phoneNumber?: { countryCode?: string; number?: string };
  location?: ProProfileLocation;
  areaType?: 'local';
}

export const isProProfileLight = (proProfile?: Pick<ProProfile, 'visibilityProSearch'> | null) =>
  proProfile?.visibilityProSearch === VISIBILITY_PRO_SEARCH_ENUM.HIDDEN;

/** The form's switch holds the record's own value until it is touched. */
export function getVisibilityProSearchFromFormData(value?: boolean | VISIBILITY_PRO_SEARCH_ENUM) {
  if (typeof value !== 'boolean') return value;
  return value ? VISIBILITY_PRO_SEARCH_ENUM.VISIBLE : VISIBILITY_PRO_SEARCH_ENUM.HIDDEN;
}
