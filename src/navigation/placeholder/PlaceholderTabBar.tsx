import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

interface TabBarProps {
  state: { index: number; routes: { key: string; name: string }[] };
  navigation: { navigate(name: string): void };
}

/** The bar of top tabs whose host no feature has handed over: their route names. */
export const placeholderTabBar = ({ state, navigation }: TabBarProps) => (
  <SafeAreaView edges={['top']} style={styles.bar}>
    <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {state.routes.map(({ key, name }, index) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={index === state.index}
          onPress={() => navigation.navigate(name)}
          style={styles.tab}
        >
          <Text size="tiny" fontWeight={700} style={index === state.index ? styles.selected : styles.label}>
            {name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.WHITE },
  row: { flexGrow: 1, justifyContent: 'space-around', paddingHorizontal: METRICS.SPACING_4 },
  tab: { justifyContent: 'center', height: METRICS.GRID_48, paddingHorizontal: METRICS.SPACING_12 },
  label: { color: COLORS.NEUTRAL_400 },
  selected: { color: COLORS.BRAND_DARKER },
});
