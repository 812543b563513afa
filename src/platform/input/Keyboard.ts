import { Platform, Keyboard as SystemKeyboard } from 'react-native';

type KeyboardEventName = `keyboard${'Will' | 'Did'}${'Show' | 'Hide'}`;
type Listener = (event: { endCoordinates: { height: number } }) => void;

/** An iPhone tells of a move as it begins, Android only once it is made. */
function onHeight(onChange: (height: number) => void) {
  const moment = Platform.OS === 'ios' ? 'Will' : 'Did';
  const subscriptions = [
    SystemKeyboard.addListener(`keyboard${moment}Show`, ({ endCoordinates }) => onChange(endCoordinates.height)),
    SystemKeyboard.addListener(`keyboard${moment}Hide`, () => onChange(0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

// The library's `metrics` keep an iPhone's height until the keyboard is out of sight, and a screen may open meanwhile.
let height = 0;
onHeight((next) => void (height = next));

export const Keyboard = {
  addListener: (event: KeyboardEventName, listener: Listener): { remove(): void } =>
    SystemKeyboard.addListener(event, listener),
  isVisible: () => SystemKeyboard.isVisible(),
  getHeight: () => height,
  onHeight,
  dismiss: () => SystemKeyboard.dismiss(),
};
