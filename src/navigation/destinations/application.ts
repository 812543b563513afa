import { NavigationActions } from '../actions';

export const navigateToDevConfig = () => NavigationActions.navigate({ routeName: 'DEV_CONFIG' });
