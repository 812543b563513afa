import type { ProProfile } from '@/domain/members/model/pro/ProProfile';

/** Where a professional works, and at what: all that some events say of their profile. */
export const proTradeTracking = ({ location, jobs }: ProProfile = {}) => ({
  city_pro: location?.city ?? '',
  postal_code_pro: location?.postalCode ?? '',
  jobs_pro: jobs?.map(({ label }) => label) ?? [],
});

/** What the events about a professional say of their profile. */
export const proTracking = (proProfile?: ProProfile) => ({
  id_pro: proProfile?.id,
  activity_category: proProfile?.activityCategory,
  ...proTradeTracking(proProfile),
});
