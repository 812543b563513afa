import { animation } from './animation';

const squareStyle = (side: number) => ({ width: side, height: side });

/** The mascot jumps out of a cardboard box and goes back in. */
export const HeartBox = animation('heartBox', { testID: 'HeartBox', style: squareStyle(200) });

/** The box waits half a second, opens in three, and stays open. */
export const HeartBoxOpening = animation('heartBoxOpening', {
  testID: 'HeartBoxOpening',
  style: squareStyle(200),
  speed: 0.8,
  loop: false,
});

export const HighFiveAnimation = animation('highFive', { testID: 'HighFiveAnimation', style: squareStyle(144) });
