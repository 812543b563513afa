import type * as phone from './createLayoutReader';

// A browser tells of a new size only: a view that those above it pushed down must be asked.
export const createLayoutReader: typeof phone.createLayoutReader = ({ nativeEvent }) => {
  const view = (nativeEvent as unknown as { target: HTMLElement }).target;
  return () => ({ y: view.offsetTop, height: view.offsetHeight });
};
