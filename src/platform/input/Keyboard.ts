import { Keyboard as SystemKeyboard } from 'react-native';

type KeyboardEventName = `keyboard${'Will' | 'Did'}${'Show' | 'Hide'}`;
type Listener = (event: { endCoordinates: { height: number } }) => void;

export const Keyboard = {
  addListener: (event: KeyboardEventName, listener: Listener): { remove(): void } =>
    SystemKeyboard.addListener(event, listener),
  isVisible: () => SystemKeyboard.isVisible(),
  getHeight: () => SystemKeyboard.metrics()?.height ?? 0,
  dismiss: () => SystemKeyboard.dismiss(),
};
