import { Provider } from 'react-redux';
import { AppView } from './AppView';
import store from './store';

export function QvlApp() {
  return (
    <Provider store={store}>
      <AppView />
    </Provider>
  );
}
