import { createContext, use, useMemo, type ComponentProps, type ComponentType, type ReactNode } from 'react';
import type { Tree } from '../tree/Tree';
import { BranchContext, NestedBranchContext } from './BranchContext';

/** What draws each route. It comes by context because it draws navigators in turn. */
export const RouteViewContext = createContext<ComponentType<any>>(() => null);

interface Library {
  Navigator: ComponentType<any>;
  Screen: ComponentType<any>;
}

/** Makes a navigator of the library that takes its routes from the tree; a host may lay its own props over `defaults`. */
export function nestedNavigator<Kit extends Library>(
  kit: Kit,
  defaults: (tree: Tree) => Partial<ComponentProps<Kit['Navigator']>> = () => ({}),
): (props: Partial<ComponentProps<Kit['Navigator']>>) => ReactNode {
  const { Navigator, Screen }: Library = kit;

  return function NestedNavigator(props) {
    const branch = use(NestedBranchContext);
    const RouteView = use(RouteViewContext);
    const { tree } = branch;
    const treeProps = useMemo(
      () => ({
        ...defaults(tree),
        children: tree.routes.map((name) => <Screen key={name} name={name} component={RouteView} />),
      }),
      [tree, RouteView],
    );

    return (
      <BranchContext value={branch}>
        <Navigator {...treeProps} {...props} />
      </BranchContext>
    );
  };
}
