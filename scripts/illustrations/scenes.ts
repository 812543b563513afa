import type { Scene } from './Scene';
import { belongings } from './scenes/belongings';
import { feelings } from './scenes/feelings';
import { gauges } from './scenes/gauges';
import { hands } from './scenes/hands';
import { papers } from './scenes/papers';
import { places } from './scenes/places';
import { tales } from './scenes/tales';
import { village } from './scenes/village';

/** By the name of the component that shows it. */
export const scenes: Record<string, Scene> = {
  ...belongings,
  ...feelings,
  ...gauges,
  ...hands,
  ...papers,
  ...places,
  ...tales,
  ...village,
};
