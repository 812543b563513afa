// These load in this order, for what they set up: random numbers before anything can ask for one.
import 'react-native-get-random-values';
import 'react-native-gesture-handler';
import '@/i18n/i18n';
import '@/features/developer/bugReportSetup';
import '@/app/store';

import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { QvlApp } from '@/app/QvlApp';
import { setUpProcess } from '@/app/setUpProcess';
import { errorReporting } from './src/platform/reporting/errorReporting';

setUpProcess();

const Root = errorReporting.wrap(QvlApp);
AppRegistry.registerComponent('QvlApp', () => Root); // The name that our native shells ask for.
registerRootComponent(Root); // Starts it in a browser.
