import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, type RefObject } from 'react';
import { useDispatch } from 'react-redux';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { ClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { renewFeed } from '@/domain/search/tasks/classifiedLists';
import { NavigationActions } from '@/navigation/actions';
import { getNavigationType } from '@/ui/focus/navigationType';
import { useIsInFrontNow } from '@/ui/focus/useIsInFront';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import type { ListHandle } from '@/ui/list/List';

type Navigator = NavigationProp<ParamListBase>;
type Tab = BottomTabNavigationProp<ParamListBase>;

const OLD_MS = 4 * 3_600_000;

/** The latest ads of this morning aren't those of tonight: the feed starts again, as in an application that was closed. */
export function useFeedRenewal(feed: RefObject<ListHandle | null>) {
  const dispatch = useDispatch();

  function renewOldAds(isReadingOn: boolean) {
    const state = storeAccess.getState();
    const { status, nextStatus } = ClassifiedsSelectors.paged(state);
    if (status === 'PENDING' || nextStatus === 'PENDING') return;

    // "@" and seconds, the same for all pages. A request for a later page makes no ad younger.
    const listedAt = 1000 * Number(ClassifiedsSelectors.lastDateTo(state).slice(1));
    if (!listedAt || Date.now() - listedAt < OLD_MS) return;

    if (ClassifiedsSelectors.currentPage(state) > 1) {
      // Only the first page comes back: whoever looked at an ad far down would lose their place.
      if (isReadingOn) return;
      feed.current?.scrollToOffset({ offset: 0, animated: false });
    }
    dispatch(renewFeed());
  }

  useSubscriptionWhileFocus(onLongAbsence, () => renewOldAds(false));
  useDidFocus(() => renewOldAds(getNavigationType() === NavigationActions.BACK));

  // A press on the tab that shows already brings no focus. The feed lies in a stack of that tab.
  const isInFrontNow = useIsInFrontNow();
  const tab = useNavigation<Navigator>().getParent()?.getParent<Tab | undefined>();
  const onPress = useEffectEvent(() => isInFrontNow() && renewOldAds(false));
  useEffect(() => tab?.addListener('tabPress', () => void onPress()), [tab]);
}
