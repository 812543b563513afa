import {
  CommonActions,
  type NavigationAction,
  type ParamListBase,
  type TabNavigationState,
} from '@react-navigation/native';

interface Tabs {
  state: TabNavigationState<ParamListBase>;
  navigation: {
    emit(event: { type: 'tabPress'; target: string; canPreventDefault: true }): { defaultPrevented: boolean };
    dispatch(action: NavigationAction): void;
  };
}

/** Shows the tab at this place. On the one that shows already, the event takes its stack back to the first screen. */
export function pressTab({ state, navigation }: Tabs, index: number) {
  const { key, name, params } = state.routes[index];
  const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
  if (defaultPrevented || index === state.index) return;
  navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
}
