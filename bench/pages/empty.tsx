// The least that a React Native page can be: what start-up is measured against.
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text role="heading">Empty</Text>);
