import type { ScrollViewProps } from 'react-native';
import { Keyboard } from '../input/Keyboard.web';
import type * as phone from './dragDismissal';

const onDrag = { onWheel: Keyboard.dismiss, onTouchMove: Keyboard.dismiss } as ScrollViewProps;

// The library takes any scroll for a drag. A list also moves as the tab bar leaves for the keyboard, even one behind the
// screen in which the member types: the field would lose its keys.
export const dragDismissal: typeof phone.dragDismissal = (mode) => (mode === 'on-drag' ? onDrag : {});
