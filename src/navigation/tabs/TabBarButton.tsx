import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { METRICS } from '@/theme/tokens';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { ScreenRowsContext } from '../view/ScreenRows';
import type { MainTab } from './MAIN_TABS';
import { TabBarIcon } from './TabBarIcon';
import { TabBarLabel } from './TabBarLabel';
import { t } from './texts';

interface Props {
  tab: MainTab;
  focused: boolean;
  onShow(): void;
}

export function TabBarButton({ tab, focused, onShow }: Props) {
  const store = useStore<RootState>();
  const rows = use(ScreenRowsContext).tabBar;
  const hasDot = useTypedSelector((state) => tab.hasDot?.(state, rows));
  const label = t(tab.label);

  function press() {
    for (const action of tab.onPress(store.getState(), rows)) store.dispatch(action);
    if (!tab.isButton) onShow();
  }

  return (
    <RipplePressable
      role="tab"
      aria-label={label}
      aria-selected={focused}
      // Its letters never grow: an iPhone that is set to large ones shows them big under a long press.
      accessibilityShowsLargeContentViewer
      accessibilityLargeContentTitle={label}
      android_ripple={null}
      activeOpacity={1}
      onPress={press}
      style={styles.button}
    >
      <TabBarIcon type={tab.icon} focused={focused} hasDot={hasDot} />
      <TabBarLabel text={label} focused={focused} />
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: METRICS.SPACING_8 },
});
