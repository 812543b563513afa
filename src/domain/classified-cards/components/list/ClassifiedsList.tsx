import { useMemo, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isVacationRental } from '@/core/isVacationRental';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { AdsEmptyState } from '@/theme/illustrations/illustrations';
import { COLORS, METRICS } from '@/theme/tokens';
import { EmptyContent, type EmptyContentProps } from '@/ui/card/EmptyContent';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import type { CardProps } from '../card/CardProps';
import { CARD_HEIGHT } from '../card/cardSizes';
import { ClassifiedCard } from '../ClassifiedCard';
import { EmptyClassifiedCardView } from '../EmptyClassifiedCardView';
import { CLASSIFIED_LIST_METRICS, getInsets } from './getInsets';

export interface ListSection {
  key: string;
  isDisplayed: boolean;
  render(): ReactNode;
}

type OwnProps = 'keyOf' | 'row' | 'header' | 'empty' | 'separator' | 'end' | 'endText' | 'getItemType';

export interface ClassifiedsListProps
  extends Omit<PagedListProps<Classified>, OwnProps>, Pick<CardProps, 'renderPriceLabel'> {
  numColumns?: 1 | 2;
  /** False for rows that have a frame of their own. */
  hasRules?: boolean;
  /** Above the ads. They stay while the list loads, and when it is empty or has failed. */
  sections?: readonly ListSection[];
  emptyContent?: EmptyContentProps;
  /** How many cards are drawn as skeletons while the list loads: fewer will do where the list begins low. */
  nbPlaceholders?: number;
  /** Below the last page. */
  endList?(): ReactNode;
  classifiedsViewedSlugRecord?: Record<string, unknown>;
  /** The member's own ads are never dimmed. */
  disableIsViewedIfAuthor?: boolean;
  adClickedTrackerOptions?(classified: Classified, index: number): CardProps['adClickedTrackerOptions'];
  /** In place of the card, with margins of its own (`getInsets`). A `skeleton` then replaces that of the cards. */
  renderItem?(row: { item: Classified; index: number }): ReactElement;
}

const keyOf = ({ uuid }: Classified) => uuid;
// A row is recycled for a card of its own kind: any other would be built anew.
const kindOf = (ad: Classified) => (isVacationRental(ad) ? 'rental' : 'ad');
// A card that leaves serves the next one at once. More that wait out of sight would only fill the memory.
const MAX_SPARE_CARDS = 2;

/** A paged list of ads, as cards in one or two columns. The screen asks for the first page. */
export function ClassifiedsList({
  list,
  numColumns = 1,
  hasRules = true,
  sections = [],
  emptyContent,
  nbPlaceholders = 4,
  endList,
  classifiedsViewedSlugRecord: viewedSlugs,
  disableIsViewedIfAuthor,
  adClickedTrackerOptions,
  renderPriceLabel,
  renderItem,
  skeleton = <Placeholders count={nbPlaceholders} numColumns={numColumns} />,
  ...rest
}: ClassifiedsListProps) {
  const ownId = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.id);
  const isLoading = list.status === 'PENDING';
  // The ads that are held may be those of the search before.
  const shownList = useMemo(() => (isLoading ? { ...list, items: undefined } : list), [list, isLoading]);

  function isViewed({ slug, user }: Classified) {
    if (disableIsViewedIfAuthor && user && user.id === ownId) return false;
    return !!slug && !!viewedSlugs && Object.hasOwn(viewedSlugs, slug) && !!viewedSlugs[slug];
  }

  function row(item: Classified, index: number) {
    const { left, right } = getInsets(index % numColumns, numColumns);
    return (
      <>
        {hasRules && index >= numColumns && <View style={[styles.rule, { marginLeft: left, marginRight: right }]} />}
        {renderItem?.({ item, index }) ?? (
          <ClassifiedCard
            classified={item}
            hasFixedHeight={numColumns === 2}
            isViewed={isViewed(item)}
            adClickedTrackerOptions={adClickedTrackerOptions?.(item, index)}
            renderPriceLabel={renderPriceLabel}
            style={[paddingAt(index, numColumns), numColumns === 2 && styles.evenCard]}
          />
        )}
      </>
    );
  }

  const displayedSections = sections.filter(({ isDisplayed }) => isDisplayed);
  const header = (
    <View style={styles.sections}>
      {displayedSections.map(({ key, render }) => (
        <View key={key} style={styles.section}>
          {render()}
        </View>
      ))}
    </View>
  );
  const empty = (
    <View style={styles.empty}>
      <EmptyContent icon={<AdsEmptyState />} {...emptyContent} />
    </View>
  );

  return (
    <PagedList
      {...rest}
      key={`ClassifiedList_numColumn${numColumns}`}
      list={shownList}
      numColumns={numColumns}
      keyOf={keyOf}
      getItemType={kindOf}
      maxItemsInRecyclePool={MAX_SPARE_CARDS}
      row={row}
      header={displayedSections.length ? header : undefined}
      skeleton={skeleton}
      empty={isLoading ? skeleton : empty}
      end={endList?.()}
      ListFooterComponentStyle={styles.footer}
      onEndReachedThreshold={numColumns === 2 ? 1.5 : 4}
    />
  );
}

function paddingAt(index: number, numColumns: number) {
  const { left, right, top } = getInsets(index % numColumns, numColumns);
  return { paddingLeft: left, paddingRight: right, paddingTop: top };
}

function Placeholders({ count, numColumns }: { count: number; numColumns: number }) {
  const width = CLASSIFIED_LIST_METRICS[numColumns === 2 ? 'CARD_WIDTH_HALF' : 'CARD_WIDTH_FULL'];
  return (
    <View style={styles.placeholders}>
      {Array.from({ length: count }, (_, index) => (
        <EmptyClassifiedCardView key={index} style={[paddingAt(index, numColumns), { width, height: CARD_HEIGHT }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // With large type a card outgrows its height, and its neighbour follows.
  evenCard: { minHeight: CARD_HEIGHT, flexGrow: 1 },
  rule: { height: 1, marginTop: METRICS.SPACING_16, backgroundColor: COLORS.GREY_1 },
  sections: { gap: METRICS.SPACING_12, paddingTop: METRICS.SPACING_4 },
  section: { paddingTop: METRICS.SPACING_8 },
  placeholders: { flexDirection: 'row', flexWrap: 'wrap', rowGap: METRICS.SPACING_16 + 1 },
  empty: { flexGrow: 1, padding: METRICS.SPACING_24 },
  footer: { paddingVertical: METRICS.SPACING_32, paddingHorizontal: METRICS.SPACING_24 },
});
