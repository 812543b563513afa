import type * as phone from './followLayout';

// A browser tells of a new size only: a view that those above it pushed down must be asked.
export const followLayout: typeof phone.followLayout = ({ nativeEvent }) => {
  const view = (nativeEvent as unknown as { target: HTMLElement }).target;
  return () => ({ y: view.offsetTop, height: view.offsetHeight });
};
