import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useMemo, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { NestedBranchContext } from '../view/BranchContext';
import { RouteViewContext } from '../view/nestedNavigator';
import type { TopTab } from './TopTabButton';
import { TopTabs } from './TopTabs';

const MESSAGING: TopTab[] = [
  { route: 'CONVERSATION_LIST_SCREEN', label: 'Messages', count: 3 },
  { route: 'NOTIFICATION_CENTER', label: 'Notifications', count: 0, dot: true },
];

const BOOKINGS: TopTab[] = [
  { route: 'BOOKING_LIST_INVITE', label: 'Invitations', count: 0 },
  { route: 'BOOKING_LIST_SENT', label: 'En attente', count: 2 },
  { route: 'BOOKING_LIST_UPCOMING', label: 'À venir', count: 1 },
  { route: 'BOOKING_LIST_IN_PROGRESS', label: 'En cours', count: 0 },
  { route: 'BOOKING_LIST_FINISHED', label: 'Terminées', count: 14 },
  { route: 'BOOKING_LIST_CANCELED', label: 'Annulées', count: 3 },
];

export default function TopTabsGallery() {
  return (
    <GalleryPage title="Top tabs">
      <Sample look="equal" tabs={MESSAGING} />
      <Sample look="scrolling" tabs={BOOKINGS} />
    </GalleryPage>
  );
}

/** In a navigator of its own, since the gallery's route holds none. */
function Sample({ look, tabs }: ComponentProps<typeof TopTabs>) {
  const branch = useMemo(
    () => ({ tree: { kind: 'topTabs' as const, routes: tabs.map(({ route }) => route) } }),
    [tabs],
  );
  return (
    <Specimen name={look}>
      <View style={styles.sample}>
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <NestedBranchContext value={branch}>
              <RouteViewContext value={Page}>
                <TopTabs look={look} tabs={tabs} />
              </RouteViewContext>
            </NestedBranchContext>
          </NavigationContainer>
        </NavigationIndependentTree>
      </View>
    </Specimen>
  );
}

const Page = ({ route }: { route: { name: string } }) => (
  <View style={styles.page}>
    <Text size="small">{route.name}</Text>
  </View>
);

const styles = StyleSheet.create({
  sample: { height: 200 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.GREY_4 },
});
