import { use, useMemo } from 'react';
import { shallowEqual, useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { useAdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { CLASSIFIEDS_COUNT_TO_LOAD } from '@/domain/pro-ads/model/pageSizes';
import {
  ProProfileClassifiedsByStatusSelector as byStatus,
  ProProfileClassifiedsByStatusSlice,
} from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import { useNavigation } from '@/navigation/useNavigation';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { LargeCardsList } from './LargeCardsList';
import { OwnProfileContext, trackAdsPageViewed } from './ownProfile';
import { STATUS_TABS } from './statusTabs';

const { getProClassifiedsListByStatus } = ProProfileClassifiedsByStatusSlice.actions;

/** The ads of the status that its route stands for. It starts again from the first page at each focus. */
export default function MyClassifiedsTabView() {
  const dispatch = useDispatch();
  const { proProfileId, proProfile } = use(OwnProfileContext);
  const { routeName } = useNavigation().state;
  const classifiedsStatus = STATUS_TABS.find(({ route }) => route === routeName)?.status;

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
  const items = useMemo(() => storedPages.items?.map(toClassified), [storedPages.items]);
  const pages = useAdPages({ ...storedPages, items }, (page) => {
    const pagination = { itemsPerPage: CLASSIFIEDS_COUNT_TO_LOAD, page };
    dispatch(getProClassifiedsListByStatus({ pagination, proProfileId, classifiedsStatus, onlyProAds: true }));
  });

  useDidFocus(() => {
    if (!proProfileId) return;
    trackAdsPageViewed(proProfile);
    pages.load('first');
  });

  useSubscriptionWhileFocus(onLongAbsence, () => proProfileId && pages.refresh());

  return <LargeCardsList pages={pages} />;
}
