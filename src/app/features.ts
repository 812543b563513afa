import type { StateOf } from '@/core/feature';
import { toasts } from '@/core/toast/feature';
import { account } from '@/domain/account/feature';
import { bookings } from '@/domain/bookings/feature';
import { classified } from '@/domain/classified/feature';
import { classifiedCards } from '@/domain/classified-cards/feature';
import { members } from '@/domain/members/feature';
import { messaging } from '@/domain/messaging/feature';
import { network } from '@/domain/network/feature';
import { notifications } from '@/domain/notifications/feature';
import { payments } from '@/domain/payments/feature';
import { proAds } from '@/domain/pro-ads/feature';
import { promotions } from '@/domain/promotions/feature';
import { pros } from '@/domain/pros/feature';
import { reviews } from '@/domain/reviews/feature';
import { search } from '@/domain/search/feature';
import { support } from '@/domain/support/feature';
import { tenancy } from '@/domain/tenancy/feature';
import { accountFeature } from '@/features/account/feature';
import { classifiedDetailFeature } from '@/features/classified-detail/feature';
import { creationFeature } from '@/features/creation/feature';
import { developerFeature } from '@/features/developer/feature';
import { homeFeature } from '@/features/home/feature';
import { membersFeature } from '@/features/members/feature';
import { messagingFeature } from '@/features/messaging/feature';
import { myClassifiedsFeature } from '@/features/my-classifieds/feature';
import { networkFeature } from '@/features/network/feature';
import { notificationsFeature } from '@/features/notifications/feature';
import { paymentsFeature } from '@/features/payments/feature';
import { proAdsFeature } from '@/features/pro-ads/feature';
import { proDashboardFeature } from '@/features/pro-dashboard/feature';
import { prosFeature } from '@/features/pros/feature';
import { rentalsFeature } from '@/features/rentals/feature';
import { reviewsFeature } from '@/features/reviews/feature';
import { searchFeature } from '@/features/search/feature';
import { settingsFeature } from '@/features/settings/feature';
import { tenancyFeature } from '@/features/tenancy/feature';
import { tripsFeature } from '@/features/trips/feature';
import { flags } from '@/flags/feature';
import { links } from '@/links/feature';
import { navigation } from '@/navigation/feature';
import type { HostRoute, ScreenRoute } from '@/navigation/tree/appTree';
import { services } from '@/services/feature';
import { offline } from '@/ui/offline/feature';
import { webview } from '@/webview/feature';
import { core } from './core';

/** All that the application is made of: one line a folder. */
// prettier-ignore
export const features = [
  core,
  toasts,
  flags,
  services,
  offline,
  navigation,
  links,
  webview,

  // domain, from the ground up
  support,
  promotions,
  members,
  reviews,
  classified,
  search,
  classifiedCards,
  bookings,
  payments,
  tenancy,
  pros,
  messaging,
  notifications,
  network,
  account,
  proAds,

  // features, by name
  accountFeature,
  classifiedDetailFeature,
  creationFeature,
  developerFeature,
  homeFeature,
  membersFeature,
  messagingFeature,
  myClassifiedsFeature,
  networkFeature,
  notificationsFeature,
  paymentsFeature,
  proAdsFeature,
  proDashboardFeature,
  prosFeature,
  rentalsFeature,
  reviewsFeature,
  searchFeature,
  settingsFeature,
  tenancyFeature,
  tripsFeature,
] as const;

declare module '@/core/storeAccess' {
  interface RootState extends StateOf<typeof features> {}
}

type DrawnRoutes = NonNullable<(typeof features)[number]['drawn']>;
type MustBeNever<Route extends never> = Route;

/** @public An error here names a route for which no feature has a row in `screens` or `hosts`. */
export type RoutesWithoutRow = MustBeNever<
  Exclude<ScreenRoute, DrawnRoutes['screens']> | Exclude<HostRoute, DrawnRoutes['hosts']>
>;
