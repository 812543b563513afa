import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import { NotificationCenterSelectors } from '@/domain/notifications/store/NotificationCenterSlice';
import { SlidingTabBarContext } from '@/navigation/tabs/SlidingTabBar';
import { DEFAULT_TAB_BAR_HEIGHT } from '@/navigation/tabs/TopTabButton';
import { TopTabs } from '@/navigation/tabs/TopTabs';
import { Header } from '@/ui/header/Header';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { t } from './texts';

/** The "Messages" tab: conversations and notifications, under a bar that their lists slide away. */
export default function ActivitiesScreen() {
  const unreadCount = useTypedSelector(MessagingSelectors.unreadCount);
  const isCenterViewed = useTypedSelector(NotificationCenterSelectors.isViewed);

  const offsetY = useSharedValue(0);
  const slidingBar = useMemo(() => ({ height: DEFAULT_TAB_BAR_HEIGHT, offsetY }), [offsetY]);
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -offsetY.get() }] }));

  return (
    <ScreenFrame>
      <Header title={t('activities')} />
      <View style={styles.tabs}>
        <SlidingTabBarContext value={slidingBar}>
          <TopTabs
            look="equal"
            tabs={[
              { route: 'CONVERSATION_LIST_SCREEN', label: t('messages.title'), count: unreadCount },
              { route: 'NOTIFICATION_CENTER', label: t('notifications.title'), dot: !isCenterViewed },
            ]}
            barStyle={[styles.bar, slideStyle]}
            // The other list may stand at its top, where it keeps room for the bar.
            onTabChange={() => offsetY.set(withTiming(0))}
          />
        </SlidingTabBarContext>
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1, overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
