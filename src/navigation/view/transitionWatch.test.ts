import { setTimeout as wait } from 'node:timers/promises';
import { transitionWatch } from './transitionWatch';

test('the time that a slow phone takes to draw the screen does not count: what was pressed meanwhile comes after it', async () => {
  const onEnd = jest.fn();
  transitionWatch.start(onEnd);
  const drawnAt = Date.now() + 450;
  while (Date.now() < drawnAt);
  await wait(10);
  expect(onEnd).not.toHaveBeenCalled();

  await wait(450);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
