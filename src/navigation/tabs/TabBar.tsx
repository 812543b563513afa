import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { isAndroid } from '@/core/flavour';
import { useLanguage } from '@/i18n/useLanguage';
import { COLORS, METRICS } from '@/theme/tokens';
import { useKeyboard } from '@/ui/hooks/useKeyboard';
import { useStableId } from '@/ui/hooks/useStableId';
import { useTargetViewContext } from '@/ui/overlay/TargetViewContext';
import { tabListProps } from '@/ui/touch/roleProps';
import { MAIN_TABS } from './MAIN_TABS';
import { pressTab } from './pressTab';
import { TabBarButton } from './TabBarButton';

interface Props extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  bottomInset: number;
}

/** The library draws its tabs again at every move, also at one that takes place above them. */
export const TabBar = memo(function TabBar({ state, navigation, bottomInset }: Props) {
  const [id] = useStableId();
  const { pushLayoutFromEdges, removeLayout } = useTargetViewContext();
  const [mayShow, setMayShow] = useState(true);
  useKeyboard(
    () => setMayShow(!isAndroid()),
    () => setMayShow(true),
  );
  useLanguage();

  function keepToastsAbove({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser gives a covered screen no size.
    if (!layout.height) return;
    pushLayoutFromEdges(id, { bottom: layout.height + METRICS.SCALED.SPACING_12 }, { useAsDefault: true });
    // It stays the default, but no more: laid out again under another screen, it must not win over that one's footer.
    removeLayout(id);
  }

  if (!mayShow) return null;
  return (
    <View testID="tab-bar" onLayout={keepToastsAbove} style={[styles.bar, { paddingBottom: bottomInset }]}>
      <View {...tabListProps} style={styles.row}>
        {state.routes.map(({ key, name }, index) => (
          <TabBarButton
            key={key}
            tab={MAIN_TABS[name]}
            focused={index === state.index}
            onShow={() => pressTab({ state, navigation }, index)}
          />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', height: METRICS.GRID_64, borderTopWidth: 1, borderTopColor: COLORS.GREY_1 },
});
