import { PortalProvider } from '@gorhom/portal';
import { useMemo } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { joinRows, type Feature } from '@/core/feature';
import { ScreenSize } from '@/ui/layout/ScreenSize';
import { SheetHost } from '@/ui/sheet/SheetHost';
import { ConnectedNavigatorView } from './ConnectedNavigatorView';
import { Overlays } from './Overlays';

/** From bottom to top: the screens, their sheets, the overlays. */
export function AppLayers({ features, hasOverlays = true }: { features: readonly Feature[]; hasOverlays?: boolean }) {
  const rows = useMemo(
    () => ({
      screens: joinRows(features, ({ screens }) => screens),
      hosts: joinRows(features, ({ hosts }) => hosts),
      tabBar: joinRows<unknown>(features, ({ tabBar }) => ({ ...tabBar })),
      overlays: joinRows(features, ({ overlays }) => overlays),
    }),
    [features],
  );

  return (
    <GestureHandlerRootView style={styles.wrapper} onLayout={({ nativeEvent }) => ScreenSize.set(nativeEvent.layout)}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? defaultMetrics()}>
        <Overlays rows={rows.overlays} isShown={hasOverlays}>
          <PortalProvider shouldAddRootHost={false}>
            <SheetHost>
              <ConnectedNavigatorView rows={rows} />
            </SheetHost>
          </PortalProvider>
        </Overlays>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** Without first metrics the provider draws nothing for a frame, and start-up would find no navigator to talk to. */
const defaultMetrics = () => ({
  frame: { x: 0, y: 0, ...ScreenSize.get() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
});

const styles = StyleSheet.create({ wrapper: { flex: 1 } });
