import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/navigation/actions';
import { navigateToProOnboardingInformationScreen } from '@/navigation/destinations/professionals';
import { NestedTopTabs } from '@/navigation/view/NestedTopTabs';
import { COLORS, METRICS } from '@/theme/tokens';
import { Header } from '@/ui/header/Header';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { SharedFormContext } from '../form/useProfileSave';
import { t } from './texts';

const TAB_OPTIONS = { lazy: true, swipeEnabled: false };

/** The short way to a professional profile. Its steps are tabs, so the first keeps its form under the second. */
export default function ProOnboardingScreen() {
  return (
    <SharedFormContext value={useId()}>
      <NestedTopTabs
        screenOptions={TAB_OPTIONS}
        tabBar={({ state }) => (
          <ProOnboardingHeader numberOfSteps={state.routes.length} currentStep={state.index + 1} />
        )}
      />
    </SharedFormContext>
  );
}

function ProOnboardingHeader({ numberOfSteps, currentStep }: { numberOfSteps: number; currentStep: number }) {
  const dispatch = useDispatch();
  const hasPrevious = currentStep > 1;
  const goBack = () => dispatch(hasPrevious ? navigateToProOnboardingInformationScreen() : NavigationActions.back());

  useAndroidBackButton(() => {
    if (hasPrevious) goBack();
    return hasPrevious;
  });

  return (
    <View style={styles.header}>
      <Header title={t('header', { currentStep, numberOfSteps })} left={<TrackedBackButton onBackAction={goBack} />} />
      <View style={styles.progress}>
        {Array.from({ length: numberOfSteps }, (_, index) => (
          <View key={index} style={[styles.segment, index < currentStep && styles.reached]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: COLORS.WHITE },
  progress: { ...PAGE_COLUMN, flexDirection: 'row', gap: METRICS.SPACING_4, paddingHorizontal: METRICS.SPACING_24 },
  segment: { flex: 1, height: METRICS.GRID_4, borderRadius: 2, backgroundColor: COLORS.GREY_2 },
  reached: { backgroundColor: COLORS.BRAND },
});
