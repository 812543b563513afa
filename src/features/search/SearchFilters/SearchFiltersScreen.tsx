import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { LayoutAnimationConfig } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedMapScreen, navigateToSearchClassifiedListAction } from '@/navigation/destinations/search';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BackButton } from '@/ui/header/BackButton';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { GLIDE, useLayoutTransition } from '@/ui/layout/useLayoutTransition';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { FieldWrapper } from './FieldWrapper';
import { t } from './texts';
import { useFiltersForm } from './useFiltersForm';

const isShownOnMap = ({ category, type }: ActiveFilters) =>
  category === CategoryEnum.VACATIONS_RENTALS && (type === 'offering' || type === 'exchange');

/** Every filter of a search on one form. Nothing reaches the store before its button. */
export default function SearchFiltersScreen() {
  const dispatch = useDispatch();
  const form = useFiltersForm(useNavigationParam('SEARCH_FILTERS_SCREEN', 'filters'));
  const [hasMap] = useState(useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY)?.isUsed);
  const layoutTransition = useLayoutTransition(GLIDE);
  useTrackShown('search - filters page viewed', {});

  function goBack() {
    trackQvlEvent('general - action canceled', { page: 'filters' });
    dispatch(NavigationActions.back());
  }

  function submit() {
    dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters(form.values));
    if (hasMap && isShownOnMap(form.values)) {
      // Left under the map, this form would come back with its old values, and close the map as it does.
      dispatch(NavigationActions.back());
      dispatch(navigateToClassifiedMapScreen());
    } else dispatch(navigateToSearchClassifiedListAction());
  }

  return (
    <Screen
      title={t('title')}
      left={<BackButton onBackAction={goBack} />}
      right={
        <TrackedPressable
          label={TOUCH.RESET_FILTERS}
          haptic="impactLight"
          android_ripple={null}
          onPress={form.reset}
          style={styles.reset}
        >
          <Text size={16} fontWeight={600} style={styles.resetText}>
            {t('reset')}
          </Text>
        </TrackedPressable>
      }
      scrolls={false}
      footer={<FullWidthButton text={t('submit')} onPress={submit} />}
    >
      <ScreenScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.content}>
        <LayoutAnimationConfig skipEntering skipExiting>
          <Animated.View>
            {form.fields.map(({ filter, key }) => (
              <FieldWrapper key={key} filterConfig={filter} values={form.values} onChange={form.change} />
            ))}
            {!form.isExpanded && (
              <Animated.View layout={layoutTransition}>
                <FullWidthButton type="secondary" text={t('moreFilters')} onPress={form.expand} />
              </Animated.View>
            )}
          </Animated.View>
        </LayoutAnimationConfig>
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: METRICS.SPACING_36 },
  reset: { flexGrow: 1, justifyContent: 'center' },
  resetText: { color: COLORS.BLACK },
});
