import { routeInFront } from './routeInFront';

/**
 * For a worker that leads on: called before its first `yield`, it gives a question for later, whether the member still
 * stands on the screen where they asked. Whoever has left it meanwhile stays where they are:
 * `const isStillHere = fromThisScreen();`, then `isStillHere() && navigateToNext()`.
 */
export function fromThisScreen() {
  const startKey = routeInFront()?.key;
  return () => routeInFront()?.key === startKey;
}
