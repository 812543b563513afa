import { readFileSync } from 'node:fs';
import { move } from './geometry';

export const TABLER = 'node_modules/@tabler/icons';

type Nodes = Record<string, [tag: string, attributes: { d: string }][] | undefined>;

function reader(set: string) {
  const nodes: Nodes = JSON.parse(readFileSync(`${TABLER}/tabler-nodes-${set}.json`, 'utf8'));
  /** The path of an icon on its grid of 24: all its pieces, or the chosen ones. */
  return (name: string, ...pieces: number[]) => {
    const paths = nodes[name]?.map(([, { d }]) => move(d, {}));
    if (!paths) throw new Error(`There is no ${set} icon "${name}".`);
    return paths.filter((_, index) => !pieces.length || pieces.includes(index)).join('');
  };
}

export const outline = reader('outline');
export const filled = reader('filled');
