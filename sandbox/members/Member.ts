/** A member as the sandbox holds them; each server derives its own form of it. */
export interface Member {
  uuid: string;
  id: number;
  vanity: string;
  firstName: string;
  /** Empty for the few who have none. */
  lastName: string;
  /** A sign-up doesn't ask for it. */
  gender?: 'female' | 'male';
  birthdate: string;
  /** Follows the gender until the member chooses; empty once they have cleared it. */
  civility?: string;
  greetings?: string;
  description?: string;
  twitter?: string;
  webpage?: string;
  viadeo?: string;
  /** Absent for a member who has none. */
  picture?: string;
  locale: 'fr' | 'en_GB' | 'en_US';

  email: string;
  isEmailVerified: boolean;
  /** International, with its "+". */
  cellphone?: string;
  street?: string;
  city?: string;
  zip?: string;
  country: string;
  latitude?: number;
  longitude?: number;

  category: 'INDIVIDUAL' | 'PRO' | 'ASSO' | 'REALESTATE_DEVELOPER';
  badge: 'APPLICANT' | 'BEGINNER' | 'PRINCE' | 'CONFIRMED' | 'CAPTAIN' | 'AMBASSADOR';
  roles: string[];
  isDonor?: boolean;
  isPriorityTenant?: boolean;
  sponsorUuids: string[];
  signedUpAt: string;
  /** Absent while the member is pending. */
  verifiedAt?: string;
  analyticsId: string;
  /** The record stays for the messages and bookings that name it. */
  isDeleted?: boolean;
  facebookId?: string;

  credentials: {
    password: string;
    isLeaked?: boolean;
    isLocked?: boolean;
    /** The second factor. */
    code?: string;
    /** What installations older than the identity server still hold in place of a session token. */
    appToken?: string;
  };
}
