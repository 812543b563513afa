import type { Role } from './roles';

/** A member as the application holds them. It lives here because the signed-in member is one. */
export interface User {
  uuid: string;
  id: number;
  /** The public handle. */
  vanity: string;
  firstName: string;
  lastName: string;
  fullName: string;
  gender?: 'female' | 'male';
  civility?: string | null;
  greetings?: string;
  birthdate?: string;
  description?: string;
  email?: string;
  isEmailVerified: boolean;
  phone?: { countryCode?: string; number?: string };
  locale: 'fr' | 'en_GB' | 'en_US';

  street?: string;
  city?: string;
  zip?: string;
  country?: string;
  fullAddress: string;
  latitude?: number;
  longitude?: number;

  hasPicture?: boolean;
  picture?: string;
  face?: string;
  url?: string;
  facebookId?: string;
  webpage?: string;
  viadeo?: string;
  twitter?: string;

  status: 'pending' | 'verified' | 'unknown';
  role: Role;
  /** Staff roles only. */
  roles?: Role[];
  category?: 'PRO' | 'ASSO' | 'INDIVIDUAL' | 'REALESTATE_DEVELOPER';
  /** The name of the member's badge. */
  memberStatus?: string;
  isPending: boolean;
  isAdmin: boolean;
  isModerator: boolean;
  isOnline: boolean;
  isDonor: boolean;
  verified: boolean;
  verifiedAt?: string;
  /** In seconds. */
  signedUp?: number;

  relationship?: string;
  isMySponsor: boolean;
  isMySponsee: boolean;
  hasReceivedSponsorshipRequestFromMe?: boolean;
  nbCommonFriends?: number;
  nbSponsors: number;
  nbSponsees: number;
  nbClassifieds?: number;

  analyticsId?: string;
  isPriorityTenant?: boolean;
}
