import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, METRICS } from '@/theme/tokens';
import { ATHComponents } from '../header/ATHComponents';
import { AppImage } from '../image/AppImage';
import { AnimatedListItem } from '../list/AnimatedListItem';
import { Screen } from '../screen/Screen';
import { BackgroundRippleColor } from '../touch/BackgroundRippleColor';
import { RipplePressable } from '../touch/RipplePressable';
import { boardRows, type Picture } from './boardRows';
import { t } from './texts';

const TRANSFORM = { resizeMax: 500 };

interface Props {
  images?: readonly Picture[];
  onImagePress(index: number): void;
}

/** All the pictures as a grid. */
export function ImagesBoardScreen({ images, onImagePress }: Props) {
  const rows = useMemo(() => boardRows(images ?? []), [images]);

  return (
    <Screen scrolls={false}>
      <ATHComponents.FlatList
        data={rows}
        keyExtractor={([{ index, uri }]) => `${index} ${uri}`}
        contentContainerStyle={styles.board}
        renderItem={({ item: row, index: rowIndex }) => (
          <AnimatedListItem index={rowIndex} style={styles.row}>
            {row.map(({ uri, index }) => (
              <RipplePressable
                key={index}
                aria-label={t('picture', { position: index + 1, total: images?.length ?? 0 })}
                backgroundRippleColor={BackgroundRippleColor.WHITE}
                android_ripple={{ foreground: true }}
                onPress={() => onImagePress(index)}
                style={styles.cell}
              >
                <AppImage source={{ uri }} transform={TRANSFORM} style={styles.picture} />
              </RipplePressable>
            ))}
          </AnimatedListItem>
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  board: { paddingBottom: METRICS.SPACING_32 - METRICS.SPACING_12 },
  row: { height: 200, flexDirection: 'row', gap: METRICS.GRID_12, marginBottom: METRICS.SPACING_12 },
  cell: { flex: 1 },
  picture: { width: '100%', height: '100%', backgroundColor: COLORS.GREY_1 },
});
