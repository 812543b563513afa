import { ProProfileClassifiedsStatusEnum as Status } from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import type { RouteName } from '@/navigation/RouteName';

/** The first, without a status, holds all the ads, and bears the name of the screen itself. */
export const STATUS_TABS: { route: RouteName; status?: Status }[] = [
  { route: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST' },
  { route: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST_SEARCHABLE', status: Status.Searchable },
  { route: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST_WAITING', status: Status.Waiting },
  { route: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST_REMOVED', status: Status.Removed },
];
