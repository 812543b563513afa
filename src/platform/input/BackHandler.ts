import { BackHandler as SystemBackHandler } from 'react-native';

/** Android's back button. The handler added last is asked first; true means that it dealt with the press. */
export const BackHandler = {
  addEventListener(event: 'hardwareBackPress', handler: () => boolean | null | undefined) {
    const subscription = SystemBackHandler.addEventListener(event, handler);
    return { remove: () => subscription.remove() };
  },
};
