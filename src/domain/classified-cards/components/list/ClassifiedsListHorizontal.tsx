import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { CARD_HEIGHT } from '../card/cardSizes';
import { ClassifiedCard } from '../ClassifiedCard';
import { EmptyClassifiedCardView } from '../EmptyClassifiedCardView';

interface Props {
  classifieds?: readonly Classified[];
  /** A skeleton stands in for each of the ads. */
  isFetching?: boolean;
  /** Only as high as its fullest card: for a strip that never shows skeletons, whose height the cards must keep. */
  isSnug?: boolean;
}

const keyOf = ({ uuid }: Classified) => uuid;
const Gap = () => <View style={styles.gap} />;

/** A strip of cards, two in sight. It has its own side margins: give it the whole width of the page. */
export function ClassifiedsListHorizontal({ classifieds, isFetching = false, isSnug = false }: Props) {
  // Until it is measured, the strip is taken to be as wide as a page.
  const [width, setWidth] = useState(() => Math.min(METRICS.WIDTH, PAGE_COLUMN.maxWidth));
  const size = { width: width / 2 - METRICS.GRID_28, minHeight: isSnug ? 0 : CARD_HEIGHT };

  return (
    <FlatList
      horizontal
      data={classifieds}
      keyExtractor={keyOf}
      renderItem={({ item }) =>
        isFetching ? <EmptyClassifiedCardView style={size} /> : <ClassifiedCard classified={item} style={size} />
      }
      ItemSeparatorComponent={Gap}
      initialNumToRender={3}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      // A screen that is hidden measures 0 in a browser.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
      style={styles.strip}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { paddingHorizontal: METRICS.SPACING_24 },
  gap: { width: METRICS.SPACING_8 },
});
