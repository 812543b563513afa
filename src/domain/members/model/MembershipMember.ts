/** A member as the membership service describes them. */
export interface MemberResponse {
  id: string;
  vanity?: string;
  firstName: string;
  /** Some members have none. */
  lastName: string | null;
  gender?: 'female' | 'male';
  description?: string;
  pictureUrl: string;
  isDefaultPicture: boolean;
  location?: {
    country: string;
    address?: string;
    city?: string;
    zipcode?: string;
    latitude?: string;
    longitude?: string;
  };
  refereesCount: number;
  referrersCount: number;
  signedupAt: string;
  /** Absent for a pending member. */
  verifiedAt?: string;
  /** The name of the member's badge. */
  gamificationStatus?: string;

  // In the member's own record only.
  birthdate?: string;
  phoneNumber?: string;
  isSponsorsListPrivate?: boolean;
  analyticsId?: string;
}

export interface MembershipMember extends MemberResponse {
  status: 'verified' | 'pending';
}

export const normalizeMember = (member: MemberResponse): MembershipMember => ({
  ...member,
  gamificationStatus: member.gamificationStatus,
  status: member.verifiedAt ? 'verified' : 'pending',
});
