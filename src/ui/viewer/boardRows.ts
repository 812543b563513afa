export type Picture = { uri: string };
type BoardRow = (Picture & { index: number })[];

/** One picture, one picture, then two and one in turn. */
export function boardRows(images: readonly Picture[]) {
  const rows: BoardRow[] = [];
  images.forEach(({ uri }, index) => {
    if (index === 0 || index % 3 !== 0) rows.push([]);
    rows[rows.length - 1].push({ uri, index });
  });
  return rows;
}
