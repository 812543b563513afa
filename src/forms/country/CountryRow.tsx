import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { HorizontalSplitter } from '@/ui/layout/HorizontalSplitter';

export function CountryRow({ flag, text }: { flag: number; text: string }) {
  return (
    <>
      <View style={styles.line}>
        <AppImage source={flag} style={styles.flag} />
        <Text style={styles.text}>{text}</Text>
      </View>
      <HorizontalSplitter style={styles.splitter} />
    </>
  );
}

const { SPACING_8, SPACING_16 } = METRICS.SCALED;

const styles = StyleSheet.create({
  line: { minHeight: METRICS.GRID_56, flexDirection: 'row', alignItems: 'center' },
  // The edge shows where a white flag ends.
  flag: { width: 28, height: 20, marginHorizontal: SPACING_16, boxShadow: `0 0 1px ${COLORS.GREY_3}` },
  text: { flex: 1, marginVertical: SPACING_8, marginRight: SPACING_16, color: COLORS.BLACK },
  splitter: { marginVertical: 0, marginHorizontal: SPACING_16 },
});
