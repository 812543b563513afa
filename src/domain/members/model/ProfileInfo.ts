/*
 * Turns the service's summary of a member into the `ProfileInfo` that cards display.
 * `normalizeProfileInfo` copies the standing as it is, keeps only known labels, rescales the
 * rating and passes each common relation through `normalizePerson`.
 */
import { fromHundredths } from '@/core/hundredths';
import { normalizePerson, type Person } from '@/core/member/normalizePerson';

export const ProfileInfoTags = { SUPERHOST: 'SUPERHOST' } as const;
export type ProfileInfoTags = keyof typeof ProfileInfoTags;

interface Standing {
  sponsorsCount: number;
  yearOfRegistration: number;
  isProfileVerified: boolean;
}

export interface ProfileInfoResponse extends Standing {
  booking?: { labels?: string[] };
  /**
   * In hundredths: 437 becomes 4.37. With null or no value the whole `reviews` result is
   * undefined, and `totalCount` is dropped too.
   */
  reviews?: { averageRating100?: number | null; totalCount: number };
  commonRelations?: {
    commonRelationMembers?: (Omit<Person, 'gender'> & { gender?: string; isDefaultPicture?: boolean })[];
    totalItemsCount: number;
    nextPageToken?: string;
    /**
     * Stands in for the gender of a listed member who has none; a member's own is spread after it
     * and wins.
     */
    gender?: string;
  };
}

/** The short account of a member that cards show beside a name. */
export interface ProfileInfo extends Standing {
  /**
   * Duplicates are kept, in the order received.
   */
  tags: ProfileInfoTags[];
  /** Absent for a member without a rating. */
  reviews?: { total: number; averageRating: number };
  /** Those whom the viewer knows too; `items` may be only the first of them. */
  commonRelations?: { items: Person[]; total: number; nextPageToken?: string };
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    ProfileInfo: ProfileInfo;
  }
}

/**
 * `Object.hasOwn` looks at own keys only; the `in` operator would also accept an inherited name
 * such as `constructor`.
 */
const isTag = (label: string): label is ProfileInfoTags => Object.hasOwn(ProfileInfoTags, label);

export function normalizeProfileInfo(summary: ProfileInfoResponse): ProfileInfo {
  const { booking, sponsorsCount, yearOfRegistration, isProfileVerified, reviews, commonRelations: common } = summary;
  return {
    tags: booking?.labels?.filter(isTag) ?? [],
    sponsorsCount,
    yearOfRegistration,
    isProfileVerified,
    reviews:
      typeof reviews?.averageRating100 === 'number'
        ? { total: reviews.totalCount, averageRating: fromHundredths(reviews.averageRating100) }
        : undefined,
    commonRelations: common && {
      items: (common.commonRelationMembers ?? []).map((member) =>
        normalizePerson({ member: { gender: common.gender, ...member } }),
      ),
      total: common.totalItemsCount,
      nextPageToken: common.nextPageToken,
    },
  };
}
