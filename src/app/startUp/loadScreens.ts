import type { HostRoute, ScreenRoute } from '@/navigation/tree/appTree';
import { preloadView } from '@/ui/useLoadedView';
import { rowsOfFeatures } from './rowsOfFeatures';

/** Has the screens that start-up leads to ready in time: their code loads while it waits for fonts and answers. */
export function* loadScreens(...routes: (HostRoute | ScreenRoute)[]) {
  const tables = [...(yield* rowsOfFeatures('hosts')), ...(yield* rowsOfFeatures('screens'))];
  for (const [route, load] of tables.flatMap((rows) => Object.entries(rows))) {
    if (routes.some((one) => one === route)) preloadView(load);
  }
}
