import type { Scene } from './Scene';
import { belongings } from './scenes/belongings';
import { cheers } from './scenes/cheers';
import { emptiness } from './scenes/emptiness';
import { feelings } from './scenes/feelings';
import { gauges } from './scenes/gauges';
import { hands } from './scenes/hands';
import { papers } from './scenes/papers';
import { places } from './scenes/places';
import { promises } from './scenes/promises';
import { tales } from './scenes/tales';
import { village } from './scenes/village';

/** By the name of the component that shows it. */
export const scenes: Record<string, Scene> = {
  ...belongings,
  ...cheers,
  ...emptiness,
  ...feelings,
  ...gauges,
  ...hands,
  ...papers,
  ...places,
  ...promises,
  ...tales,
  ...village,
};
