/*
 * Draws a horizontal strip of category tiles, each leading to the results for its category. One
 * table gives every category its icon, text key and tracking label, and the strip maps over it.
 * The first render draws about a screenful of tiles, and a deferred one adds the rest. A press
 * writes the category into the search filters, then navigates to the list or, for vacation rentals
 * with the map flag on, to the map.
 */
import { memo, useDeferredValue } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToClassifiedMapScreen, navigateToSearchClassifiedListAction } from '@/navigation/destinations/search';
import {
  IconCategoryAnimals,
  IconCategoryClothing,
  IconCategoryHomeFurnitures,
  IconCategoryJobs,
  IconCategoryRealestateBuy,
  IconCategoryRealestateRent,
  IconCategoryServiceBabysitting,
  IconCategoryServiceOnetime,
  IconCategoryVacations,
} from '@/theme/icons/icons';
import { MAX_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { shortcutT as t } from './texts';

// prettier-ignore
const SHORTCUTS = [
  [CategoryEnum.VACATIONS_RENTALS, IconCategoryVacations, 'category.vacations', TOUCH.VACATIONS],
  [CategoryEnum.REALESTATE_RENT, IconCategoryRealestateRent, 'category.realestate_rent', TOUCH.REALESTATE_RENT],
  [CategoryEnum.REALESTATE_BUY, IconCategoryRealestateBuy, 'category.realestate_buy', TOUCH.REALESTATE_BUY],
  [CategoryEnum.HOME_FURNITURES, IconCategoryHomeFurnitures, 'category.home_furnitures', TOUCH.HOME_FURNITURES],
  [CategoryEnum.JOB, IconCategoryJobs, 'category.job', TOUCH.JOB],
  [CategoryEnum.SERVICE_BABYSITTING, IconCategoryServiceBabysitting, 'category.babysitting', TOUCH.CATEGORY_SHORTCUT_BABYSITTING],
  [CategoryEnum.SERVICE_ONE_TIME, IconCategoryServiceOnetime, 'category.service_one_time', TOUCH.SERVICE_ONE_TIME],
  [CategoryEnum.CLOTHING, IconCategoryClothing, 'category.clothing', TOUCH.CLOTHING],
  [CategoryEnum.ANIMALS, IconCategoryAnimals, 'category.animals', TOUCH.ANIMALS],
] as const;

/** The longest word's, which grows with the system's letters. */
const SHORTCUT_WIDTH = 82;
/**
 * Used both by the strip's style and by the count of tiles that fit, so the two stay in step.
 */
const GAP = 6;

/** A strip of categories, each of which starts a new search. */
export const CategoryShortcutView = memo(function CategoryShortcutView() {
  const window = useWindowDimensions();
  // The scale is capped, so very large system letters stop widening the tiles. At a scale of 1 the
  // width is 82, and a window 390 wide starts with ceil(390 / 88) = 5 tiles.
  const width = SHORTCUT_WIDTH * Math.min(window.fontScale, MAX_FONT_SCALE);
  // Those out of sight wait until the home stands.
  const count = useDeferredValue(SHORTCUTS.length, Math.ceil(window.width / (width + GAP)));

  // On a wide window the count can pass the length of the table, as 1024 / 88 gives 12; slice then
  // stops at the last entry.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {SHORTCUTS.slice(0, count).map((shortcut) => (
        <Shortcut key={shortcut[0]} shortcut={shortcut} width={width} />
      ))}
    </ScrollView>
  );
});

interface ShortcutProps {
  /**
   * One row of the table, typed from its constant tuples, so that its text stays a literal key for
   * t.
   */
  shortcut: (typeof SHORTCUTS)[number];
  /**
   * Worked out once by the strip, so that no tile has to measure the window.
   */
  width: number;
}

/**
 * The rows are constants of the module and the width is a number, so memo holds: the tiles already
 * drawn are not rendered again when the deferred ones join them.
 */
const Shortcut = memo(function Shortcut({ shortcut: [category, Icon, text, label], width }: ShortcutProps) {
  // The value is not used: the call is there for the re-render, as memo could otherwise keep the
  // words of the former language on the tile.
  useLanguage();
  const dispatch = useDispatch();
  // Undefined when there is no such flag, which counts as no map.
  const hasMap = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY)?.isUsed;

  function openResults() {
    // This has to go out before the navigation, so that the filters are in the store when the
    // results open.
    dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters({ category, type: 'offering' }));
    // Both conditions are needed: with the flag on, VACATIONS_RENTALS opens the map, while JOB
    // still opens the list.
    const isOnMap = hasMap && category === CategoryEnum.VACATIONS_RENTALS;
    const navigateToResults = isOnMap ? navigateToClassifiedMapScreen : navigateToSearchClassifiedListAction;
    // Both destinations take the same parameters, whichever category was pressed.
    dispatch(navigateToResults({ shouldOpenVacationRentalSearchWorkflow: true, originTopCategory: category }));
  }

  return (
    <TrackedTouchableOpacity label={label} onPress={openResults} style={[styles.shortcut, { width }]}>
      <View style={styles.tile}>
        <Icon size={METRICS.GRID_40} />
      </View>
      <Text size="tiny" fontWeight={700} style={styles.text}>
        {t(text)}
      </Text>
    </TrackedTouchableOpacity>
  );
});

/**
 * The negative outlineOffset draws a focus outline inside the shortcut's box, where the scroll
 * view doesn't clip it.
 */
const styles = StyleSheet.create({
  // The first tile lines up with the page's margin, and on a phone the fifth peeps in.
  strip: { gap: GAP, paddingHorizontal: 15 },
  shortcut: { alignItems: 'center', gap: METRICS.SPACING_8, outlineOffset: -2 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: METRICS.GRID_64,
    height: METRICS.GRID_64,
    borderRadius: METRICS.GRID_20,
    backgroundColor: COLORS.PAPER_3,
  },
  text: { lineHeight: 15, textAlign: 'center', color: COLORS.BLACK },
});
