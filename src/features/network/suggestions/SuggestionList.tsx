/*
 * Shows suggested members in rows of two, under sections given by the caller, and loads further
 * pages as the list asks for them. The flat list is first stripped of duplicates, then cut into
 * pairs that keep their identity between renders. An effect asks for the next page when those
 * loaded hold nobody, since an empty list can't be scrolled. The caller supplies the card, so the
 * entries need no more than a member with a vanity.
 */
import { useEffect, useMemo, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Paged } from '@/core/paging';
import { useEffectEvent } from '@/core/useEffectEvent';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { PauseAfterRemoval } from '@/ui/list/PauseAfterRemoval';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { TAB_MARGINS, TabSection } from '../TabSection';
import { USER_CARD_HEIGHT } from './UserCard';

/**
 * The two cells are always drawn, so a lone last card keeps half the width.
 */
const COLUMNS = [0, 1];

export type SuggestionProps<Entry> = { entry: Entry; position: number };

interface Props<Entry extends Suggestion> extends Pick<PagedListProps<Entry>, 'list' | 'load'> {
  Card: ComponentType<SuggestionProps<Entry>>;
  title: string;
  emptyText: string;
  /** The sections above the suggestions. */
  children: ReactNode;
}

type Suggestion = { member: { vanity: string } };

/**
 * Weak keys let a pair go once its first entry is no longer held elsewhere.
 */
const pairsByFirst = new WeakMap<Suggestion, Suggestion[]>();

/** The same pair again for the same two: a list tells by its rows whether a page has brought anything new. */
function pairOf<Entry extends Suggestion>(first: Entry, second?: Entry) {
  const known = pairsByFirst.get(first) as Entry[] | undefined;
  // A lone entry matches while it has no partner; once a new page brings one, a new pair is made
  // and the row changes.
  if (known && known[1] === second) return known;
  const pair = second ? [first, second] : [first];
  pairsByFirst.set(first, pair);
  return pair;
}

function inPairs<Entry extends Suggestion>({ items, ...paging }: Paged<Entry>): Paged<Entry[]> {
  // Pages may overlap.
  const seen = new Set<string>();
  // `add` returns the set, which is truthy, so the first entry with a vanity is kept and noted in
  // one go.
  const members = items?.filter(({ member: { vanity } }) => !seen.has(vanity) && seen.add(vanity));
  // Even indexes open a pair: five members give [0, 1], [2, 3] and [4]. Removing one shifts the
  // pairs after it.
  const pairs = members?.flatMap((first, index) => (index % 2 ? [] : [pairOf(first, members[index + 1])]));
  return { ...paging, items: pairs };
}

const Loading = () => (
  <Skeleton style={styles.row}>
    {COLUMNS.map((column) => (
      <View key={column} style={styles.cell}>
        <Bone height={USER_CARD_HEIGHT} radius={8} />
      </View>
    ))}
  </Skeleton>
);

/** The body of the centre's first tab: a few sections, then suggested members, two to a row and page by page. */
export function SuggestionList<Entry extends Suggestion>(props: Props<Entry>) {
  const { list, load, Card, title, emptyText, children } = props;
  // The paging fields pass through untouched, so the list still sees the status and `hasNext` of
  // the original.
  const rows = useMemo(() => inPairs(list), [list]);

  // A whole page may hold nobody to show, and then there is no end to scroll to.
  const needsNextPage =
    !list.items?.length && list.hasNext && list.status === 'RESOLVED' && list.nextStatus === 'RESOLVED';
  const loadNext = useEffectEvent(() => void load('next'));
  // Runs when the flag turns true, so a run of empty pages goes on as long as the flag drops
  // during each load. A failed page leaves the status other than `RESOLVED`, which stops it.
  useEffect(() => {
    if (needsNextPage) loadNext();
  }, [needsNextPage]);

  // The removal pause gets the ids of the flat list, not of the pairs. A card's position counts
  // members: row 3, column 1 is 7. While more pages remain, an empty list shows the skeleton, so
  // the empty text waits until there is nothing left to load.
  return (
    <PauseAfterRemoval ids={list.items?.map(({ member }) => member.vanity)} status={list.status}>
      <PagedList
        testID="suggestion_list"
        list={rows}
        load={load}
        keyOf={([{ member }]) => member.vanity}
        row={(pair, index) => (
          <View style={styles.row}>
            {COLUMNS.map((column) => (
              <View key={column} style={styles.cell}>
                {pair[column] && <Card entry={pair[column]} position={index * 2 + column} />}
              </View>
            ))}
          </View>
        )}
        header={
          <View style={styles.sections}>
            {children}
            <TabSection title={title} />
          </View>
        }
        skeleton={<Loading />}
        empty={list.hasNext ? <Loading /> : <Text style={styles.empty}>{emptyText}</Text>}
        style={PAGE_COLUMN}
        contentContainerStyle={styles.content}
      />
    </PauseAfterRemoval>
  );
}

/**
 * `minWidth: 0` lets a cell shrink below its content, which keeps the two columns equal.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: METRICS.SPACING_24 },
  sections: { gap: METRICS.SPACING_24, paddingTop: METRICS.SPACING_24 },
  row: { ...TAB_MARGINS, flexDirection: 'row', gap: METRICS.SPACING_12, paddingBottom: METRICS.SPACING_12 },
  cell: { flex: 1, minWidth: 0 },
  empty: { ...TAB_MARGINS, paddingVertical: METRICS.SPACING_16, textAlign: 'center', color: COLORS.PAPER_1 },
});
