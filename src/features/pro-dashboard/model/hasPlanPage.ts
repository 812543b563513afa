import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { KnownActivityCategory } from '@/domain/classified/model/attributes/KnownActivityCategory';

/** Plans are sold to estate agents alone, but whoever has one can manage it. */
export const hasPlanPage = ({ activityCategory, activeSubscriptionId }: ProProfile = {}) =>
  activityCategory === KnownActivityCategory.REAL_ESTATE || !!activeSubscriptionId;
