import { Dimensions } from 'react-native';

type Size = { width: number; height: number };

let rootSize: Size | undefined;

/** The size of the root view: on Android the window's own leaves out the system bars. */
export const ScreenSize = {
  set({ width, height }: Size) {
    rootSize = { width, height };
  },
  get: (): Size => rootSize ?? Dimensions.get('window'),
};
