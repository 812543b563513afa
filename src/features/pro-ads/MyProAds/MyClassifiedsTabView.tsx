/*
 * Draws the professional's own ads for one tab and links the store to the paged list. The route
 * name picks a status, and with the profile id from `OwnProfileContext` that status selects the
 * stored pages. `useAdPages` wraps them and calls back with the page to request, and the slice's
 * action fetches it. The answer returns through the same selectors to `LargeCardsList`.
 */
import { use, useMemo } from 'react';
import { shallowEqual, useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { useAdChanges } from '@/domain/pro-ads/hooks/useAdChanges';
import { useAdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { CLASSIFIEDS_COUNT_TO_LOAD } from '@/domain/pro-ads/model/pageSizes';
import {
  ProProfileClassifiedsByStatusSelector as byStatus,
  ProProfileClassifiedsByStatusSlice,
} from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { getNavigationType } from '@/ui/focus/navigationType';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { LargeCardsList } from './LargeCardsList';
import { OwnProfileContext, trackAdsPageViewed } from './ownProfile';
import { STATUS_TABS } from './statusTabs';

const { getProClassifiedsListByStatus } = ProProfileClassifiedsByStatusSlice.actions;

/**
 * The ads of the status that its route stands for. They are read again at each focus, and whoever has merely looked at
 * something else keeps their place.
 */
export default function MyClassifiedsTabView() {
  const dispatch = useDispatch();
  const { proProfileId, proProfile } = use(OwnProfileContext);
  const { routeName } = useNavigation().state;
  // A route that isn't in the table gives undefined, which reads the same as the tab of all ads.
  const classifiedsStatus = STATUS_TABS.find(({ route }) => route === routeName)?.status;

  // The selector builds a new object at each run, so without `shallowEqual` the tab would render
  // again after every store change.
  const storedPages = useTypedSelector((state) => {
    const tab = [state, proProfileId, classifiedsStatus] as const;
    return {
      items: byStatus.getProClassifiedsListByStatus(...tab),
      status: byStatus.getStatus(...tab),
      nextStatus: byStatus.getNextPageStatus(...tab),
      page: byStatus.getProClassifiedsListByStatusPage(...tab),
      nextPage: byStatus.getProClassifiedsListByStatusNextPage(...tab),
    };
  }, shallowEqual);
  // Mapping makes a new array, so it is memoized to keep its identity until the stored items
  // change. Items not yet stored stay undefined, which differs from an empty list.
  const items = useMemo(() => storedPages.items?.map(toClassified), [storedPages.items]);
  // Without a profile id nothing is sent.
  const pages = useAdPages({ ...storedPages, items }, (page, keepsPlace) => {
    const pagination = { itemsPerPage: CLASSIFIEDS_COUNT_TO_LOAD, page, keepsPlace };
    if (proProfileId)
      dispatch(getProClassifiedsListByStatus({ pagination, proProfileId, classifiedsStatus, onlyProAds: true }));
  });

  // Both callbacks ask for the first page. After BACK, `refresh('again')` lets the pages already
  // read stand; any other arrival starts over.
  useAdChanges(
    () => pages.load('first'),
    () => (getNavigationType() === NavigationActions.BACK ? pages.refresh('again') : pages.load('first')),
  );
  useDidFocus(() => {
    if (proProfileId) trackAdsPageViewed(proProfile);
  });

  useSubscriptionWhileFocus(onLongAbsence, () => pages.refresh());

  return <LargeCardsList pages={pages} />;
}
