import { Keyboard as Phone } from 'react-native';

type KeyboardEventName = `keyboard${'Will' | 'Did'}${'Show' | 'Hide'}`;
type Listener = (event: { endCoordinates: { height: number } }) => void;

export const Keyboard = {
  addListener: (event: KeyboardEventName, listener: Listener): { remove(): void } => Phone.addListener(event, listener),
  isVisible: () => Phone.isVisible(),
  getHeight: () => Phone.metrics()?.height ?? 0,
  dismiss: () => Phone.dismiss(),
};
