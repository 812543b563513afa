import type { ActivityCategory } from './trades';

export interface ProfileLocation {
  address: string;
  latitude: number;
  longitude: number;
  placeId: string;
  /** How far the professional travels, in kilometres. */
  radius: number;
  provider: 'google' | 'locationiq';
  postalCode?: string;
  city?: string;
}

/** What its owner may write. A save replaces all of it. */
export interface ProfileFields {
  status: 'published' | 'unpublished';
  visibilityProSearch: 'visible' | 'hidden' | 'denied';
  title: string;
  activityCategory: ActivityCategory;
  activityCategoryOther?: string;
  activityDescription?: string;
  jobIds: string[];
  companyName?: string;
  legalName?: string;
  siren?: string;
  website?: string;
  companyDescription?: string;
  phoneNumber?: string;
  location?: ProfileLocation;
  areaType?: string;
}

/** How many of each paid option are left. */
export type Options = Record<'booster' | 'real_estate_scouting' | 'unit_job_ad', number>;

/** A professional profile as the sandbox holds it. A member has one at most. */
export interface Profile extends ProfileFields {
  id: string;
  memberId: string;
  creationSource?: string;
  /** Set by the staff, with its logo: its ads then bear the company's name in place of the member's. */
  type?: 'company';
  companyLogo?: string;
  options: Options;
}
