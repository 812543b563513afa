import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isJobSubCategory } from '@/domain/classified/model/categories/categoryGroups';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { RadioItem } from '@/forms/select/RadioItem';
import { TextInput } from '@/forms/text/TextInput';
import { translate } from '@/i18n/translate';
import {
  IconAdd,
  IconAsso,
  IconCar,
  IconCategoryHouse,
  IconCategoryTicket,
  IconCloth,
  IconEntertainment,
  IconJob,
  IconPet,
  IconRealestate,
  IconService,
  IconVacation,
} from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AdCreationModal } from '@/ui/sheet/AdCreationModal';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { getTopCategory, getTranslationFromCategories } from '../categories/categoryLookups';
import { categoriesWithoutAll } from '../categories/categoryTree';
import { categoryT as t } from './texts';

const ICONS = {
  asso: IconAsso,
  car: IconCar,
  cloth: IconCloth,
  service: IconService,
  entertainment: IconEntertainment,
  home: IconCategoryHouse,
  job: IconJob,
  pet: IconPet,
  realestate: IconRealestate,
  ticket: IconCategoryTicket,
  vacation: IconVacation,
};

interface Props {
  value?: CategoryEnum;
  onChange(category: CategoryEnum): void;
  suggestedCategories: readonly CategoryEnum[];
}

/** The category of a new ad. Its sheet offers what the title suggests, and the whole tree on demand. */
export function CategoryCardInput({ value, onChange, suggestedCategories }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const areJobsMerged = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__JOB_CATEGORY_MIGRATION)?.isUsed;
  const suggestions = useMemo(
    () => [
      ...new Set(suggestedCategories.map((id) => (areJobsMerged && isJobSubCategory(id) ? CategoryEnum.JOB : id))),
    ],
    [suggestedCategories, areJobsMerged],
  );
  // New suggestions fold the tree again.
  const [treeOpenedFor, setTreeOpenedFor] = useState<CategoryEnum[]>();
  const isFullListToggled = !suggestions.length || treeOpenedFor === suggestions;

  function selectCategory(id: CategoryEnum) {
    onChange(id);
    sheet.current?.close();
  }

  return (
    <>
      <TextInput
        label={t('label')}
        placeholder={t('placeholder')}
        value={value ? getTranslationFromCategories(value) : ''}
        onPress={() => sheet.current?.open()}
      />
      <AdCreationModal ref={sheet} title={translate('categorymodal:title')} showsScrollIndicator={false}>
        <BottomSheetBody style={styles.body}>
          {suggestions.length > 0 && (
            <View role="radiogroup">
              {suggestions.map((id) => (
                <RadioItem
                  key={id}
                  isEditable
                  icon={<CategoryIcon id={id} />}
                  label={getTranslationFromCategories(id)}
                  isActive={id === value && !isFullListToggled}
                  onPress={() => {
                    selectCategory(id);
                    setTreeOpenedFor(undefined);
                  }}
                />
              ))}
              <RadioItem
                isEditable
                icon={
                  <View style={[styles.icon, styles.plus]}>
                    <IconAdd size={32} />
                  </View>
                }
                label={translate('categorymodal:another')}
                isActive={isFullListToggled}
                onPress={() => setTreeOpenedFor(suggestions)}
              />
            </View>
          )}
          {isFullListToggled && <CategoryTree areJobsMerged={areJobsMerged} onSelect={selectCategory} />}
        </BottomSheetBody>
      </AdCreationModal>
    </>
  );
}

function CategoryIcon({ id }: { id: CategoryEnum }) {
  const name = getTopCategory(id)?.iconName;
  const Icon = name && ICONS[name];
  return <View style={styles.icon}>{Icon && <Icon size={GRID_40} />}</View>;
}

/** A top category can be chosen only when it has nothing under it. */
function CategoryTree({ areJobsMerged, onSelect }: { areJobsMerged: boolean; onSelect(id: CategoryEnum): void }) {
  return categoriesWithoutAll.map(({ value, i18nKey, subFilters }) => {
    const items = areJobsMerged && value === CategoryEnum.JOB ? [] : subFilters;
    const heading = (
      <View style={styles.heading}>
        <CategoryIcon id={value} />
        <Text size="h5" fontWeight={600} style={styles.label}>
          {translate(i18nKey)}
        </Text>
      </View>
    );

    return items.length ? (
      <View key={value} role="group" aria-label={translate(i18nKey)}>
        {heading}
        {items.map((item) => (
          <TrackedTouchableOpacity key={item.value} onPress={() => onSelect(item.value)} style={styles.item}>
            <Text style={styles.label}>{translate(item.i18nKey)}</Text>
          </TrackedTouchableOpacity>
        ))}
      </View>
    ) : (
      <TrackedTouchableOpacity key={value} onPress={() => onSelect(value)}>
        {heading}
      </TrackedTouchableOpacity>
    );
  });
}

const { GRID_40, GRID_44, GRID_48, SPACING_8, SPACING_16 } = METRICS;

const styles = StyleSheet.create({
  body: { gap: SPACING_16, paddingTop: SPACING_8 },
  icon: { width: GRID_40, height: GRID_40, alignItems: 'center', justifyContent: 'center' },
  plus: { borderRadius: GRID_40 / 2, backgroundColor: COLORS.GREY_1 },
  heading: { minHeight: GRID_48, flexDirection: 'row', alignItems: 'center', gap: SPACING_16 },
  item: { minHeight: GRID_44, justifyContent: 'center', paddingLeft: GRID_40 + SPACING_16 },
  label: { flexShrink: 1, color: COLORS.BLACK },
});
