import type { RouteProp, ParamListBase } from '@react-navigation/native';
import { use, useMemo, type ReactNode } from 'react';
import { useLanguage } from '@/i18n/useLanguage';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { FocusEvents } from '@/ui/focus/FocusEvents';
import { useLoadedView, type LoadView } from '@/ui/useLoadedView';
import type { HostRoute, ScreenRoute } from '../tree/appTree';
import type { Tree } from '../tree/Tree';
import { BranchContext, NestedBranchContext } from './BranchContext';
import { LoadFailedView } from './LoadFailedView';
import { NestedStack } from './NestedStack';
import { ScreenPropsContext, ScreenRowsContext, type ScreenRows } from './ScreenRows';

const bareStack: LoadView = () => ({ default: NestedStack });

/** `app/features.ts` doesn't compile unless each route has its row, but for the stacks that need no screen around them. */
function viewOf({ screens, hosts }: ScreenRows, tree: Tree, name: string) {
  if (!tree.nested?.[name]) return screens[name as ScreenRoute]!;
  // A main tab shares its name with the first route of its stack: the host is meant for that route.
  const host = tree.kind === 'tabs' ? undefined : hosts[name as HostRoute];
  return host ?? bareStack;
}

/** Draws any route: the screen that a feature handed over for it, else its bare stack. */
export function RouteView({ route }: { route: RouteProp<ParamListBase> }): ReactNode {
  const { tree } = use(BranchContext);
  const screenProps = use(ScreenPropsContext);
  const { View, retry } = useLoadedView(viewOf(use(ScreenRowsContext), tree, route.name));
  const nestedBranch = useMemo(
    () => ({ tree: tree.nested?.[route.name] ?? tree, hostKey: route.key }),
    [tree, route.name, route.key],
  );
  useLanguage();

  if (!View) return retry ? <LoadFailedView onRetry={retry} /> : null;
  return (
    <NestedBranchContext value={nestedBranch}>
      <FocusEvents>
        <ErrorBoundary fallback={(draw) => <LoadFailedView onRetry={draw} />}>
          <View screenProps={screenProps} />
        </ErrorBoundary>
      </FocusEvents>
    </NestedBranchContext>
  );
}
