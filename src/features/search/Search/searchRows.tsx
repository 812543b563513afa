import { ActivityIndicator, StyleSheet } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { useTypedSelector } from '@/core/useTypedSelector';
import { savedSearchHasABoundingBox, type ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedSavedSearchHelper } from '@/domain/search/model/saved/ClassifiedSavedSearchHelper';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import type { SavedSearchEntry } from '@/domain/search/store/SavedSearchSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import {
  IconBellCrossedOutline,
  IconBellOutline,
  IconClockOutline,
  IconCross,
  IconOptions,
  IconSearch,
} from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { ListItemSearch } from '@/ui/row/ListItemSearch';
import { RichText } from '@/ui/text/RichText';
import { B, type TagProps } from '@/ui/text/tags';
import { categoryName } from '../model/categoryName';
import { recentT, savedT, suggestedT } from './texts';
import { useSubmitSearch } from './useSubmitSearch';

const useCategoryName = ({ category }: ActiveFilters) =>
  categoryName(category, useTypedSelector(ClassifiedFiltersSelectors.filterConfig));

const selectionTracking = ({ category, type }: ActiveFilters, place?: string) => ({
  search_category: category,
  search_type: type || 'all',
  search_location: place,
});

export function SavedSearchListItem({
  item,
  onOpenOptions,
}: {
  item: SavedSearchEntry;
  onOpenOptions(uuid: string): void;
}) {
  const submit = useSubmitSearch();
  const { uuid, name, search, notificationEnabled, statusType } = item;
  const { location, isNotificationAllowed } = search.ui;
  const category = useCategoryName(search) ?? savedT('allCategories');
  const isMapArea = !location && savedSearchHasABoundingBox(search);
  const place = isMapArea ? savedT('custom') : location?.name || location?.display_name || savedT('anywhere');
  const Bell = notificationEnabled && isNotificationAllowed !== false ? IconBellOutline : IconBellCrossedOutline;

  function runSearch() {
    trackQvlEvent('ad - saved search selected', selectionTracking(search, location?.name));
    submit(ClassifiedSavedSearchHelper.toClassifiedSearchFilters(search), {
      shouldOpenVacationRentalSearchWorkflow: false,
      allowsMap: true,
    });
  }

  return (
    <ListItemSearch
      icon={
        statusType === 'PENDING' ? (
          <ActivityIndicator size="small" color={COLORS.BLACK} />
        ) : (
          <Bell size={16} color={COLORS.BLACK} />
        )
      }
      title={name}
      subtitle={`${category} - ${place}`}
      onPress={runSearch}
      iconAction={<IconOptions size={16} color={COLORS.BLACK} />}
      actionName={savedT('options', { name })}
      onAction={() => onOpenOptions(uuid)}
    />
  );
}

export function RecentSearchListItem({ search, onDelete }: { search: ActiveFilters; onDelete(): void }) {
  const submit = useSubmitSearch();
  const { terms, type, location } = search;
  const category = useCategoryName(search) ?? recentT('allCategories');
  const placeName = location?.locationValue?.name;
  const place = placeName || recentT('anywhere');
  const title = terms || category;

  function runSearch() {
    trackQvlEvent('ad - recent search selected', selectionTracking(search, placeName));
    submit(search, {
      shouldOpenVacationRentalSearchWorkflow: false,
      allowsMap: type === 'offering' || type === 'exchange',
    });
  }

  return (
    <ListItemSearch
      icon={<IconClockOutline size={16} color={COLORS.BLACK} />}
      title={title}
      subtitle={terms ? `${category} - ${place}` : place}
      onPress={runSearch}
      iconAction={<IconCross size={12} color={COLORS.BLACK} />}
      actionName={recentT('delete', { name: title })}
      onAction={onDelete}
    />
  );
}

// No link: the whole row is pressed.
const Category = (props: TagProps) => <B {...props} style={styles.category} />;
const TITLE_MARKUP = { parser: { b: B, a: Category } };

export function SuggestedSearchListItem({ search, searchQuery }: { search: ActiveFilters; searchQuery: string }) {
  const submit = useSubmitSearch();
  const category = useCategoryName(search);
  const isRental = search.category === CategoryEnum.VACATIONS_RENTALS;
  return (
    <ListItemSearch
      icon={<IconSearch size={16} color={COLORS.BLACK} />}
      title={
        <RichText size={16} numberOfLines={2} options={TITLE_MARKUP} style={styles.title}>
          {category ? suggestedT('title', { searchQuery, category }) : escapeMarkup(searchQuery)}
        </RichText>
      }
      onPress={() => submit(search, { shouldOpenVacationRentalSearchWorkflow: isRental, allowsMap: true })}
    />
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: 22, color: COLORS.BLACK },
  category: { color: COLORS.BRAND },
});
