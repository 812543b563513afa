import {
  useNavigation as useOwnNavigator,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { use, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { useFocusEvents } from '@/ui/focus/FocusEvents';
import { NavigationActions } from './actions';
import type { RouteName } from './RouteName';
import type { Params, ParamsOf } from './RouteParams';
import { BranchContext } from './view/BranchContext';

/** The calling screen's own place in the navigator. To open another screen, dispatch its destination. */
export function useNavigation<Name extends RouteName = RouteName>() {
  const navigator = useOwnNavigator<NavigationProp<ParamListBase>>();
  const route = useRoute();
  const { hostKey } = use(BranchContext);
  const { addListener } = useFocusEvents();
  const dispatch = useDispatch();

  return useMemo(() => {
    const params = route.params as ParamsOf<Name> | undefined;
    return {
      state: { routeName: route.name as Name, key: route.key, params },
      getParam: <Key extends keyof ParamsOf<Name>>(key: Key) => params?.[key],
      setParams: (fields: Partial<ParamsOf<Name>>) => navigator.setParams(fields as Params),
      navigate<To extends RouteName>(routeName: To, to?: ParamsOf<To>) {
        dispatch(NavigationActions.navigate({ routeName, params: to }));
      },
      goBack() {
        if (navigator.canGoBack()) navigator.goBack();
      },
      addListener,
      /** The enclosing navigator. Its key is the one that a reset of that stack takes. */
      getParent: () => ({ state: { key: hostKey } }),
    };
  }, [navigator, route, hostKey, addListener, dispatch]);
}
