import { Dimensions } from 'react-native';

type Size = { width: number; height: number };

let measured: Size | undefined;

/** The size of the root view: on Android the window's own leaves out the system bars. */
export const ScreenSize = {
  set({ width, height }: Size) {
    measured = { width, height };
  },
  get: (): Size => measured ?? Dimensions.get('window'),
};
