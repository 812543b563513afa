/*
 * Actions of the ads, their figures and the boosters are tied here to the tasks that carry them
 * out, and the four slices of this feature are registered with them. Each binding also settles
 * what happens when the same action comes again while its task still runs, and the keyed ones
 * settle it per profile, member, tab or ad. The success of either list leads to
 * `requestFiguresOfPage`, so figures follow a page without the screens asking for them.
 */
import { by, every, firstFor, latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ProProfileClassifiedsByStatusSlice } from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import { ProProfileClassifiedsSlice } from '@/domain/pros/store/profile/ProProfileClassifiedsSlice';
import { ProBoosterPacksSlice } from './store/ProBoosterPacksSlice';
import { ProClassifiedsStatsSlice } from './store/ProClassifiedsStatsSlice';
import { ProContactsSlice } from './store/ProContactsSlice';
import { ProViewsStatsSlice } from './store/ProViewsStatsSlice';
import { getProClassifiedsListByStatus, requestFiguresOfPage } from './tasks/adsByStatus';
import { getClassifiedsBoosterHistory, getProBoosterPacks, proPushUpClassified } from './tasks/boosters';
import { getImportedProClassifiedsList, getProClassifiedsList } from './tasks/profileAds';
import { getProClassifiedsStats, getProContacts, getProViewsStats } from './tasks/statistics';

const boosters = ProBoosterPacksSlice.actions;
const ads = ProProfileClassifiedsSlice.actions;
const byStatus = ProProfileClassifiedsByStatusSlice.actions;

/**
 * The key holds both profile and status, so that loading one tab doesn't end the loading of
 * another tab of the same profile. Profile `p1` with status `x` gives `p1 x`.
 */
const byTab = ({ payload }: ReturnType<typeof byStatus.getProClassifiedsListByStatus>) =>
  `${payload.proProfileId} ${payload.classifiedsStatus}`;

/**
 * Visits are bound with `every` because a screen asks for two periods of one profile back to back:
 * keeping only the latest per profile would lose the first. Contacts come as one list per profile,
 * so there the latest request is enough.
 */
export const proAds = feature({
  slices: [ProViewsStatsSlice, ProClassifiedsStatsSlice, ProContactsSlice, ProBoosterPacksSlice],
  bindings: [
    latestFor(ads.getProClassifiedsList, by('proProfileId'), getProClassifiedsList, 'platform'),
    every(ads.getProClassifiedsListSuccess, requestFiguresOfPage),
    latestFor(ads.getImportedProClassifiedsList, by('memberId'), getImportedProClassifiedsList, 'platform'),

    latestFor(byStatus.getProClassifiedsListByStatus, byTab, getProClassifiedsListByStatus, 'platform'),
    every(byStatus.getProClassifiedsListByStatusSuccess, requestFiguresOfPage),

    every(ProViewsStatsSlice.actions.getProViewsStatsRequest, getProViewsStats, 'platform'),
    every(ProClassifiedsStatsSlice.actions.getProClassifiedsStatsRequest, getProClassifiedsStats, 'platform'),
    latestFor(ProContactsSlice.actions.getProContactsRequest, by('proProfileId'), getProContacts, 'platform'),

    latest(boosters.getProBoosterPacksRequest, getProBoosterPacks, 'platform'),
    // Boosters are paid for: a second press spends none.
    firstFor(
      boosters.boostClassifiedPost,
      ({ payload }) => payload.pushUp.classifiedUuid,
      proPushUpClassified,
      'platform',
    ),
    every(boosters.boostHistoryClassifiedRequest, getClassifiedsBoosterHistory, 'platform'),
  ],
});
