import type { StackNavigationOptions } from '@react-navigation/stack';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isIos } from '@/core/flavour';
import { COLORS } from '@/theme/tokens';
import { t as headerT } from '@/ui/header/texts';
import type { RouteName } from '../RouteName';
import type { ParamsOf } from '../RouteParams';
import { mainStack } from '../tree/appTree';
import { routesWithoutBackGesture, routesWithSharedHeader } from '../tree/routeTraits';
import type { Tree } from '../tree/Tree';
import { TransitionConfiguration } from './TransitionConfiguration';

const HEADER_HEIGHT = 42;
const topInset = initialWindowMetrics?.insets.top ?? 0;

const sharedHeader: StackNavigationOptions = {
  title: '',
  headerBackButtonDisplayMode: 'minimal',
  headerTintColor: 'white',
  headerStatusBarHeight: topInset,
  headerStyle: { backgroundColor: COLORS.BRAND, height: HEADER_HEIGHT + topInset },
};

/** Drawn at once over the screen below, which stays visible: each pop-up brings its own backdrop. */
const popUp: StackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'none',
  gestureEnabled: false,
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
};

export function stackOptions(tree: Tree, route: { name: string; params?: object }): StackNavigationOptions {
  if (tree.presents === 'popUps') return popUp;

  const name = route.name as RouteName;
  const params = route.params as ParamsOf<RouteName> | undefined;
  const hasNoWayBack = !!params && 'hideBackButton' in params && !!params.hideBackButton;
  return {
    ...sharedHeader,
    headerBackAccessibilityLabel: headerT('back'),
    headerShown: tree === mainStack && routesWithSharedHeader.includes(name),
    // Without `flex` a browser lets the card grow with its content, and no screen scrolls by itself.
    cardStyle: { flex: 1 },
    ...(tree.presents === 'byRoute' && isIos() && TransitionConfiguration(params?.transition)),
    ...((hasNoWayBack || routesWithoutBackGesture.includes(name)) && { gestureEnabled: false }),
  };
}
