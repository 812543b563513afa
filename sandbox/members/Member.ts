/** A member as the sandbox holds them; each server derives its own form of it. */
export interface Member {
  uuid: string;
  id: number;
  vanity: string;
  firstName: string;
  lastName: string;
  /** A sign-up doesn't ask for it. */
  gender?: 'female' | 'male';
  birthdate: string;
  description?: string;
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
