/*
 * Shows the ads of the current search, with room for the filter bar, the tenant pack banner and
 * the number of results above them. The search, the pages and the total come from the store; the
 * parent passes only the scroll props and, when there is something to save, the save callback. A
 * new search object sends the list back to its top. The category of the search decides the number
 * of columns and whether the banner is offered, while price labels go by the category of each ad.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn, VacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedViewedSelectors } from '@/domain/classified/store/ClassifiedViewedSlice';
import {
  SearchClassifiedsSelectors,
  SearchClassifiedsSlice,
} from '@/domain/classified/store/lists/classifiedListSlices';
import { ClassifiedsList, type ClassifiedsListProps } from '@/domain/classified-cards/components/list/ClassifiedsList';
import { useListPages } from '@/domain/classified-cards/components/list/useListPages';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { useTenantPack } from '@/domain/tenancy/components/useTenantPack';
import { NavigateToBuyTenantPackSource } from '@/navigation/destinations/longTermRentals';
import { navigateToSearchClassifiedsAction } from '@/navigation/destinations/search';
import { IconBell } from '@/theme/icons/icons';
import { CoeurMibble } from '@/theme/illustrations/CoeurMibble';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import type { ListHandle } from '@/ui/list/List';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { ClassifiedsRelevancyMention } from '../components/ClassifiedsRelevancyMention';
import { usePriceLabels } from '../hooks/usePriceLabels';
import { resultCount } from '../model/resultCount';
import { resultsT as t } from '../texts';
import { FILTER_BAR_HEIGHT } from './CollapsibleFilterBar';
import { TenantPackBanner } from './TenantPackBanner';

/**
 * The satisfies clause checks the entries against CategoryEnum, while the wider element type lets
 * a search without a category be looked up too.
 */
const ONE_COLUMN_CATEGORIES = new Set<string | undefined>([
  'vacations',
  'vacations__rentals',
  'vacations__guest_rooms',
  'realestate__sale',
  'realestate__rent',
  'realestate__share',
  'vehicles',
  'vehicles__accessories',
  'vehicles__bikes',
  'vehicles__boats',
  'vehicles__cars',
  'vehicles__classic',
] satisfies CategoryEnum[]);

/**
 * Matches whole names only: vehicles__cars gives 1 column, home or no category gives 2. A
 * subcategory doesn't follow its parent, and needs an entry of its own.
 */
const getNumColumns = (category?: string) => (ONE_COLUMN_CATEGORIES.has(category) ? 1 : 2);
/**
 * Kept outside the component, so that the list gets the same function at each render.
 */
const rankTracking = (_ad: unknown, index: number) => ({ search_ranking: index, origin: 'search' });

interface Props extends Pick<ClassifiedsListProps, 'onScroll' | 'contentContainerStyle'> {
  /** While the search can be saved. */
  onSave?(): void;
}

export function ResultList({ onSave, ...scrollProps }: Props) {
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const viewedSlugs = useTypedSelector(ClassifiedViewedSelectors.classifiedsViewedSlugRecord);
  // Undefined when there is no current user, so a visitor is offered the pack as well; only a
  // pending member isn't.
  const isPending = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const { list, load } = useListPages(SearchClassifiedsSlice);
  const { stayPriceLabel, nightPriceLabel } = usePriceLabels();
  const { category } = search;
  const offersPack = !isPending && category === CategoryEnum.REALESTATE_RENT;
  // Called for every category, since a hook can't be called conditionally; offersPack tells it
  // whether the banner is shown.
  const tenantPack = useTenantPack(NavigateToBuyTenantPackSource.SearchPage, offersPack);

  const total = useTypedSelector(SearchClassifiedsSelectors.totalItems);
  const isInFront = useIsInFront();
  // The value is false until the list has resolved with this screen in front, so a total that
  // arrives behind another screen isn't read out over it.
  useAnnouncement(isInFront && list.status === 'RESOLVED' && resultCount(total));

  const listRef = useRef<ListHandle>(null);
  // Jumps without animation, as the ads on the way belong to the former search.
  useUpdate(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), [search]);

  // Drawn in this order above the ads. The first section is an empty view, which holds the first
  // content clear of the bar floating over the list.
  const sections = [
    { key: 'Filters', isDisplayed: true, render: () => <View style={styles.underFilters} /> },
    {
      key: 'Tenant pack',
      isDisplayed: offersPack,
      render: () => (
        <TenantPackBanner
          isPriorityTenant={tenantPack.isPriorityTenant}
          isWaiting={tenantPack.isWaiting}
          onPressLink={tenantPack.buy}
        />
      ),
    },
    {
      key: 'Classified count',
      // Its room is kept over the skeletons, so that the cards come where these stood.
      isDisplayed: !!list.items?.length || list.status === 'PENDING',
      render: () => <Count category={category} />,
    },
  ];
  // Undefined when there is nothing to save, which leaves the empty list with its texts alone.
  const saveButton = onSave && (
    <FullWidthButton
      text={t('saveSearch')}
      icon={<IconBell size={16} color={COLORS.WHITE} backgroundColor={COLORS.WHITE} />}
      onPress={onSave}
      style={styles.saveButton}
    />
  );

  // The price of the whole stay comes before the price per night. For a fixed price of 90 with a
  // charge of 5, a search from 10 to 13 July shows 95 € for 3 nights; without dates the same ad
  // shows 95 € per night. An ad outside the vacation categories gets undefined. The scroll props
  // are spread first, so the props written after them win.
  return (
    <ClassifiedsList
      {...scrollProps}
      ref={listRef}
      testID="results"
      list={list}
      load={load}
      numColumns={getNumColumns(category)}
      sections={sections}
      emptyContent={{ subtitle: t('emptySubtitle'), description: t('emptyDescription'), children: saveButton }}
      endList={() => <EndOfResults />}
      classifiedsViewedSlugRecord={viewedSlugs}
      disableIsViewedIfAuthor
      adClickedTrackerOptions={rankTracking}
      renderPriceLabel={(ad) =>
        isCategoryIn(VacationArray, ad.category) ? (stayPriceLabel(ad) ?? nightPriceLabel(ad)) : undefined
      }
      progressViewOffset={FILTER_BAR_HEIGHT}
    />
  );
}

/**
 * Only an undefined total draws the skeleton: zero is a known total, and gets its text.
 */
function Count({ category }: { category?: string }) {
  const total = useTypedSelector(SearchClassifiedsSelectors.totalItems);
  return (
    <View style={styles.count}>
      {total === undefined ? (
        <Skeleton>
          <Bone width={112} height={METRICS.GRID_16} />
        </Skeleton>
      ) : (
        <>
          <Text role="heading" fontWeight={600} style={styles.countText}>
            {resultCount(total)}
          </Text>
          <ClassifiedsRelevancyMention category={category} />
        </>
      )}
    </View>
  );
}

/**
 * Leads back to the search screen, where another search can be started; it doesn't touch the
 * current filters itself.
 */
function EndOfResults() {
  const dispatch = useDispatch();
  return (
    <View style={styles.end}>
      <CoeurMibble style={styles.heart} />
      <Text style={styles.endText}>{t('endList')}</Text>
      <FullWidthButton text={t('newSearch')} onPress={() => dispatch(navigateToSearchClassifiedsAction())} />
    </View>
  );
}

/**
 * The count row has a minimum height, so that swapping the bone for the text doesn't pull the
 * cards up. It may wrap, which lets the relevancy mention go under a long count.
 */
const styles = StyleSheet.create({
  underFilters: { height: METRICS.GRID_48 },
  count: {
    minHeight: METRICS.GRID_24,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: METRICS.SPACING_12,
    paddingHorizontal: METRICS.SPACING_24,
  },
  countText: { lineHeight: 24, color: COLORS.BLACK },
  saveButton: { ...PAGE_COLUMN, marginTop: METRICS.SPACING_24 },
  end: { ...PAGE_COLUMN, alignItems: 'center', gap: METRICS.SPACING_16, paddingTop: METRICS.SPACING_8 },
  heart: { width: METRICS.GRID_64, height: METRICS.GRID_64 },
  endText: { marginBottom: METRICS.SPACING_8, lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
});
