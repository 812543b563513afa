import { connect, type Connect } from 'react-redux';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import type { NavigationAction } from '@/navigation/actions';
import { navigateToDevConfig } from '@/navigation/destinations/application';
import { NavigatorView } from '@/navigation/view/NavigatorView';

/** Binds a view that takes plain props to the store. A screen that selects for itself uses `useTypedSelector`. */
const typedConnect: Connect<RootState> = connect;

export const ConnectedNavigatorView = typedConnect(
  (state: RootState) => ({
    isNotUsingProdAPI: DevConfigSelectors.isNotUsingProdAPI(state),
    language: CurrentUserSelectors.locale(state),
    isPseudoLocaleUsed: DevConfigSelectors.isPseudoLocaleUsed(state),
  }),
  { onHandleNavigationAction: (action: NavigationAction) => action, onNavigateToDevConfig: navigateToDevConfig },
)(NavigatorView);
