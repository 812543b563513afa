import type { ProProfile } from '@/domain/members/model/pro/ProProfile';

/** What the events about a professional say of their profile. */
export const proTracking = ({ id, activityCategory, location, jobs }: ProProfile = {}) => ({
  id_pro: id,
  activity_category: activityCategory,
  city_pro: location?.city ?? '',
  postal_code_pro: location?.postalCode ?? '',
  jobs_pro: jobs?.map(({ label }) => label) ?? [],
});
