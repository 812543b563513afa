import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { typedConnect } from '@/core/typedConnect';
import type { RootState } from '@/core/storeAccess';
import type { NavigationAction } from '@/navigation/actions';
import { navigateToDevConfig } from '@/navigation/destinations/application';
import { NavigatorView } from '@/navigation/view/NavigatorView';

export const ConnectedNavigatorView = typedConnect(
  (state: RootState) => ({
    isNotUsingProdAPI: DevConfigSelectors.isNotUsingProdAPI(state),
    language: CurrentUserSelectors.locale(state),
    isPseudoLocaleUsed: DevConfigSelectors.isPseudoLocaleUsed(state),
  }),
  { onHandleNavigationAction: (action: NavigationAction) => action, onNavigateToDevConfig: navigateToDevConfig },
)(NavigatorView);
