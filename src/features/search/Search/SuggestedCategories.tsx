import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedSearchFiltersConfigHelper } from '@/domain/search/model/filters/ClassifiedSearchFiltersConfigHelper';
import { categoryLabel } from '@/domain/search/model/filters/filterValues';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { Chips } from '@/ui/toggle/Chips';
import { CategoryInput } from '../components/inputs/CategoryInput';
import { t } from './texts';
import { useSubmitSearch } from './useSubmitSearch';

/** The tree of all categories, then the usual ones. Each starts a search that keeps nothing of the current one. */
export function SuggestedCategories() {
  const submit = useSubmitSearch();
  const { filters, suggestedCategories } = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const current = useTypedSelector((state) => ClassifiedFiltersSelectors.searchActiveFilters(state).category);

  // The tree slides away before the results come in.
  const [chosenCategory, chooseCategory] = useState<ActiveFilters['category']>();
  useTimeout(
    () => {
      chooseCategory(undefined);
      const search = { category: chosenCategory, type: ClassifiedsTypes.OFFERS_TYPE };
      submit(search, { shouldOpenVacationRentalSearchWorkflow: true, allowsMap: true });
    },
    chosenCategory !== undefined && METRICS.ANIMATE_MEDIUM,
  );

  const filter = ClassifiedSearchFiltersConfigHelper.getConfigByFieldName('category', filters);
  if (filter?.type !== 'category') return null;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      <CategoryInput
        filterConfig={filter}
        value={current}
        onChange={chooseCategory}
        renderInputComponent={(_, open) => (
          <Chips
            type="secondary"
            text={t('allCategories')}
            numberOfLines={1}
            label={TOUCH.SEARCH_TAG}
            onPress={() => open()}
          />
        )}
      />
      {suggestedCategories.map((id) => {
        const text = categoryLabel(filter.values, id);
        return (
          !!text && (
            <Chips key={id} text={text} numberOfLines={1} label={TOUCH.SEARCH_TAG} onPress={() => chooseCategory(id)} />
          )
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_16 },
});
