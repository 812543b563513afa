import { by, latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { AdvertisingSlice } from './store/AdvertisingSlice';
import { AppsAvailabilitySlice } from './store/AppsAvailabilitySlice';
import { BannerSlice } from './store/BannerSlice';
import { checkAppsAvailability } from './tasks/checkAppsAvailability';
import { getBanner } from './tasks/getBanner';
import { requestAdvertisings } from './tasks/requestAdvertisings';

const advertising = AdvertisingSlice.actions;
const apps = AppsAvailabilitySlice.actions;

export const promotions = feature({
  slices: [AdvertisingSlice, BannerSlice, AppsAvailabilitySlice],
  bindings: [
    latestFor(advertising.requestAdvertisings, by('resourceUuid'), requestAdvertisings, 'platform'),
    latest(BannerSlice.actions.requestGetBanner, getBanner, 'platform'),
    latest(apps.checkAppsAvailability, checkAppsAvailability),
  ],
  requestsAfterSignIn: () => [apps.checkAppsAvailability()],
});
