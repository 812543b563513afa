import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { BackHandler } from '@/platform/input/BackHandler';
import { COLORS } from '@/theme/tokens';
import { navigationRef } from '../navigationRef';
import { AppNavigator } from './AppNavigator';
import { RouteViewContext } from './nestedNavigator';
import { RouteView } from './RouteView';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, primary: COLORS.BRAND, background: COLORS.WHITE } };

function goBack() {
  const canGoBack = navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** Owns the navigation state. */
export const AppContainer = memo(function AppContainer() {
  // The library only hears the phone's own back button, not the browser's stand-in for it.
  useEffect(() => BackHandler.addEventListener('hardwareBackPress', goBack).remove, []);

  return (
    <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
      <RouteViewContext value={RouteView}>
        <AppNavigator />
      </RouteViewContext>
    </NavigationContainer>
  );
});
