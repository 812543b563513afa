import type { RouteProp, ParamListBase } from '@react-navigation/native';
import { use, useMemo, type ReactNode } from 'react';
import { useLanguage } from '@/i18n/useLanguage';
import { FocusEvents } from '@/ui/focus/FocusEvents';
import { useLoadedView, type LoadView } from '@/ui/useLoadedView';
import { LoadFailedView } from '../placeholder/LoadFailedView';
import type { RouteName } from '../RouteName';
import type { HostRoute } from '../tree/appTree';
import type { Tree } from '../tree/Tree';
import { BranchContext, NestedBranchContext } from './BranchContext';
import { NestedStack } from './NestedStack';
import { ScreenPropsContext, ScreenRowsContext, type ScreenRows } from './ScreenRows';

const placeholder: LoadView = () => import('../placeholder/PlaceholderScreen');

const bareNavigators: Partial<Record<Tree['kind'], LoadView>> = {
  stack: () => ({ default: NestedStack }),
  topTabs: async () => ({ default: (await import('./NestedTopTabs')).NestedTopTabs }),
};

function viewOf({ screens, hosts }: ScreenRows, tree: Tree, name: string) {
  const nested = tree.nested?.[name];
  if (!nested) return screens[name as RouteName] ?? placeholder;
  // A main tab shares its name with the first route of its stack: the host is meant for that route.
  const host = tree.kind === 'tabs' ? undefined : hosts[name as HostRoute];
  return host ?? bareNavigators[nested.kind] ?? placeholder;
}

/** Draws any route: the screen that a feature handed over for it, else its bare navigator or the placeholder. */
export function RouteView({ route }: { route: RouteProp<ParamListBase> }): ReactNode {
  const { tree } = use(BranchContext);
  const screenProps = use(ScreenPropsContext);
  const { View, retry } = useLoadedView(viewOf(use(ScreenRowsContext), tree, route.name));
  const nested = useMemo(
    () => ({ tree: tree.nested?.[route.name] ?? tree, hostKey: route.key }),
    [tree, route.name, route.key],
  );
  useLanguage();

  if (!View) return retry ? <LoadFailedView onRetry={retry} /> : null;
  return (
    <NestedBranchContext value={nested}>
      <FocusEvents>
        <View screenProps={screenProps} />
      </FocusEvents>
    </NestedBranchContext>
  );
}
