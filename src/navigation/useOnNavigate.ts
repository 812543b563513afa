import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { v4 as uuid } from 'uuid';
import { OnNavigateService, type OnNavigate } from './OnNavigateService';
import type { RouteName } from './RouteName';
import type { Params, ParamsOf } from './RouteParams';

type Options = { onMount?: boolean };

/**
 * Calls back at each navigate or push to a route (the screen's own unless named), and at mount with the screen's
 * parameters unless the options say otherwise. The arguments of the first render hold for the screen's life.
 */
export function useOnNavigate(callback: OnNavigate, options?: Options): void;
export function useOnNavigate<Name extends RouteName>(
  routeName: Name,
  callback: (params?: ParamsOf<Name>) => void,
  options?: Options,
): void;
export function useOnNavigate(...args: unknown[]) {
  const route = useRoute();
  const [atMount] = useState(() => ({
    routeName: typeof args[0] === 'string' ? args[0] : route.name,
    callback: args.find((arg): arg is OnNavigate => typeof arg === 'function') ?? (() => {}),
    options: args.find((arg): arg is Options => typeof arg === 'object') ?? { onMount: true },
    params: route.params as Params | undefined,
  }));

  useEffect(() => {
    const { routeName, callback, options, params } = atMount;
    const id = uuid();
    OnNavigateService.subscribe(routeName, id, callback);
    if (options.onMount) callback(params);
    return () => OnNavigateService.clear(routeName, id);
  }, [atMount]);
}
