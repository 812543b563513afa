import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Notification } from '@/domain/notifications/model/Notification';
import {
  NotificationCenterSelectors,
  NotificationCenterSlice,
} from '@/domain/notifications/store/NotificationCenterSlice';
import { formatFromNow } from '@/i18n/dates/relativeTime';
import { useLanguage } from '@/i18n/useLanguage';
import { useListUnderTabBar } from '@/navigation/tabs/SlidingTabBar';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { IconNotificationBell } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { PagedList } from '@/ui/list/PagedList';
import { NotificationItem } from './NotificationItem';
import { t } from './texts';
import { useAgeTicks } from './useAgeTicks';

const { requestNotifications, refreshNotifications, requestUpdateNotificationUser, setIsViewed } =
  NotificationCenterSlice.actions;

const FAILURE_TOAST = { toast: 'notifications', field: 'detail' } as const;

const keyOf = ({ id }: Notification) => id;
const ageOf = ({ createdAt }: Notification) => (createdAt ? capitalizeSentence(formatFromNow(createdAt)) : '');

export default function NotificationCenterScreen() {
  useLanguage();
  const dispatch = useDispatch();
  const items = useTypedSelector(NotificationCenterSelectors.notifications);
  const status = useTypedSelector(NotificationCenterSelectors.listStatus);
  const problem = useTypedSelector(NotificationCenterSelectors.error);
  const isViewed = useTypedSelector(NotificationCenterSelectors.isViewed);
  const isOutdated = useTypedSelector(NotificationCenterSelectors.isOutdated);
  const list = useMemo(() => ({ items, status }), [items, status]);
  const underTabBar = useListUnderTabBar();
  const isInFront = useIsInFront();
  useAgeTicks(isInFront ? items[0] : undefined);

  // What arrives while the member is looking stays unread until their next visit.
  const [idsAtFocus, setIdsAtFocus] = useState<string[]>([]);
  useDidFocus(() => {
    if (!isViewed) dispatch(setIsViewed(true));
    trackQvlEvent('page viewed - notifications list', {
      nb_notifications: items.length,
      has_unseen_notifications: !isViewed,
    });
    dispatch(requestUpdateNotificationUser());
    // The service now takes for seen what a reading that failed has missed, and held rows hide such a failure.
    if (isOutdated || (items.length && status === 'REJECTED')) dispatch(refreshNotifications());
    setIdsAtFocus(items.map(keyOf));
  });

  // Without rows the list itself shows the failure, and nobody asked for the load that follows a sign-in.
  const shouldTellFailure = useRef(false);
  function refresh() {
    shouldTellFailure.current = items.length > 0;
    dispatch(withdrawFailure(FAILURE_TOAST));
    dispatch(requestUpdateNotificationUser());
    dispatch(requestNotifications());
  }
  useOutcome(status, {
    resolved: () => (shouldTellFailure.current = false),
    rejected() {
      if (shouldTellFailure.current) dispatch(tellFailure(FAILURE_TOAST, problem));
    },
  });

  return (
    <View style={styles.page}>
      <PagedList
        {...underTabBar}
        testID="notifications"
        list={list}
        load={refresh}
        keyOf={keyOf}
        row={(item) => (
          <NotificationItem
            item={item}
            fromNowText={ageOf(item)}
            isBeingRead={isInFront && !item.isViewed && idsAtFocus.includes(item.id)}
          />
        )}
        empty={
          <View style={styles.empty}>
            <EmptyContent icon={<IconNotificationBell />} subtitle={t('emptyTitle')} description={t('emptyText')} />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  empty: { ...PAGE_COLUMN, paddingTop: 180, paddingHorizontal: METRICS.SPACING_24 },
});
