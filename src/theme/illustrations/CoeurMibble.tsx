import { animation } from './animation';

/** The heart that bobs and blinks without end. Its `style` gives it a size. */
export const CoeurMibble = animation('heart', { testID: 'CoeurMibble', speed: 2 });
