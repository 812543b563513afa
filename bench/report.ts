export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1];
export const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

const verdict = (figure: number, most?: number) =>
  most === undefined ? '' : `; aim: at most ${most}${figure <= most ? '' : ', MISSED'}`;

export const print = (title: string, figure: string, detail = '') =>
  console.log(title.padEnd(54) + figure.padEnd(10) + detail);

export const printCount = (title: string, count: number, detail: string, most?: number) =>
  print(title, String(count), detail + verdict(count, most));

export const printRatio = (title: string, ours: number, theirs: number, unit: string, most?: number) =>
  print(
    title,
    `${(ours / theirs).toFixed(2)} ×`,
    `${ours.toFixed(1)} over ${theirs.toFixed(1)} ${unit}${verdict(ours / theirs, most)}`,
  );

/** The median of each measure. They take turns, so that neither warming up nor a busy moment favours one. */
export async function inTurns(rounds: number, measures: (() => Promise<number>)[]) {
  const figures = measures.map((): number[] => []);
  for (let round = 0; round < rounds; round++) {
    for (const [index, measure] of measures.entries()) figures[index].push(await measure());
  }
  return figures.map(median);
}
