import { useRoute } from '@react-navigation/native';
import type { RouteName } from './RouteName';
import type { ParamsOf } from './RouteParams';

/** One parameter of the calling screen. The route name only gives the type. */
export function useNavigationParam<Name extends RouteName, Key extends keyof ParamsOf<Name>>(_route: Name, key: Key) {
  return (useRoute().params as ParamsOf<Name> | undefined)?.[key];
}
