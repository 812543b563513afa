import type { ComponentProps } from 'react';
import { SlidingPage } from '../sheet/engine/SlidingPage';

/**
 * A page without a route, pushed over the screen that owns it. It holds a `Screen`, whose back button calls `onDismiss`
 * as the system's back and a swipe from the edge do. It can hold another. Contexts reach it as they reach a sheet.
 */
export function StackNav(props: Omit<ComponentProps<typeof SlidingPage>, 'from'>) {
  return <SlidingPage {...props} from="side" />;
}
