/*
 * Gives the profile inside a bookmark the key `profileId`, so that the service's two ids, the
 * bookmark's and the profile's, don't share a name. The single normalizer reads into the profile
 * at once and needs one to be there, which is why the list filters first.
 */
import type { ProJob } from '@/domain/members/model/pro/ProProfile';

/** A professional whom the member has bookmarked. */
export interface ProfileBookmark {
  id: string;
  profile: {
    profileId: string;
    title: string;
    avatarUrl?: string;
    firstName: string;
    lastName: string;
    jobs?: ProJob[];
  };
}

interface ProfileBookmarkResponse {
  id: string;
  profile: Omit<ProfileBookmark['profile'], 'profileId'> & { id: string };
}

export function normalizeProfileBookmarkResponse({ id, profile }: ProfileBookmarkResponse): ProfileBookmark {
  // A field that isn't named here is dropped from the result.
  const { id: profileId, title, avatarUrl, firstName, lastName, jobs } = profile;
  return { id, profile: { profileId, title, avatarUrl, firstName, lastName, jobs } };
}

/** The profile may be gone since it was bookmarked. */
export const normalizeProfileBookmarkList = ({ items }: { items: ProfileBookmarkResponse[] }) =>
  items.filter(({ profile }) => profile).map(normalizeProfileBookmarkResponse);

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProfileBookmarks: { items: ProfileBookmarkResponse[]; nbItems: number };
    createProfileBookmark: ProfileBookmarkResponse;
  }
}
