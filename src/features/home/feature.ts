import { every, latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ProProfileListHomeSlice } from '@/domain/pros/store/proSearchSlices';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { loadFirstAds, onHomeFilterUpdated, restartOvershotProList, wantFirstAds } from './tasks/homeLists';

const { setHomeActiveFilter, updateHomeActiveFilter, clearHomeFilters } = ClassifiedFiltersSlice.actions;

export const homeFeature = feature({
  bindings: [
    every(wantFirstAds, loadFirstAds),
    latest([setHomeActiveFilter, updateHomeActiveFilter, clearHomeFilters], onHomeFilterUpdated),
    latest(ProProfileListHomeSlice.actions.getProProfileSearchSuccess, restartOvershotProList),
  ],
  // Not after it: that waits for the push service, and with it for a server or for the member's permission.
  onSignIn: loadFirstAds,
  hosts: { CLASSIFIEDS: () => import('./Home/HomeScreen') },
  screens: {
    HOME_CLASSIFIEDS_LIST: () => import('./Feed/HomeClassifiedsList'),
    HOME_PRO_LIST: () => import('./ProList/HomeProList'),
  },
});
