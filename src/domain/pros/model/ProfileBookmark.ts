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
