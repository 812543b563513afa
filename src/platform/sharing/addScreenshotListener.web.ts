import type * as phone from './addScreenshotListener';

/** A page only learns of a screenshot by the Print Screen key. */
export const addScreenshotListener: typeof phone.addScreenshotListener = (listener) => {
  const onKeyUp = ({ key }: KeyboardEvent) => key === 'PrintScreen' && listener();
  window.addEventListener('keyup', onKeyUp);
  return { remove: () => window.removeEventListener('keyup', onKeyUp) };
};
