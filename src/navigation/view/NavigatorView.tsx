import { useEffect, useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { COLORS, METRICS } from '@/theme/tokens';
import type { NavigationAction } from '../actions';
import { navigationRef } from '../navigationRef';
import { t } from '../texts';
import { AppContainer } from './AppContainer';
import { ScreenPropsContext, ScreenRowsContext, type ScreenRows } from './ScreenRows';
import { watchNavigator } from './watchNavigator';

interface Props {
  rows: ScreenRows;
  isNotUsingProdAPI?: boolean;
  language?: string;
  isPseudoLocaleUsed?: boolean;
  onHandleNavigationAction(action: NavigationAction): void;
  onNavigateToDevConfig(): void;
}

/** Turns changes of route into breadcrumbs and traces. */
const routingInstrumentation = {
  /** For the navigator view, once its container has mounted: an empty ref registers nothing. */
  registerAppContainer: (navigationRef: object) => errorReporting.registerNavigationContainer(navigationRef),
};

/** Every screen, and above them what they send through a portal. */
export function NavigatorView({
  rows,
  isNotUsingProdAPI = false,
  language = 'fr',
  isPseudoLocaleUsed = false,
  onHandleNavigationAction,
  onNavigateToDevConfig,
}: Props) {
  useEffect(() => {
    routingInstrumentation.registerAppContainer(navigationRef);
  }, []);
  useEffect(() => watchNavigator(onHandleNavigationAction), [onHandleNavigationAction]);
  const screenProps = useMemo(() => ({ language, isPseudoLocaleUsed }), [language, isPseudoLocaleUsed]);

  return (
    <View style={styles.wrapper}>
      <ScreenRowsContext value={rows}>
        <ScreenPropsContext value={screenProps}>
          <AppContainer />
        </ScreenPropsContext>
      </ScreenRowsContext>
      {isNotUsingProdAPI && (
        <Pressable
          role="button"
          aria-label={t('devConfig')}
          onPress={() => onNavigateToDevConfig()}
          style={styles.devModeIndicator}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flex: 1, backgroundColor: COLORS.WHITE },
  devModeIndicator: {
    position: 'absolute',
    bottom: 0,
    left: 42,
    width: METRICS.GRID_16,
    aspectRatio: 1,
    margin: METRICS.SCALED.SPACING_4,
    borderRadius: METRICS.GRID_16,
    backgroundColor: COLORS.DEV_MODE,
  },
});
