import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { CloseButton } from '../header/CloseButton';
import { FocusedStatusBar } from '../header/FocusedStatusBar';
import { Header } from '../header/Header';
import type { Picture } from './boardRows';
import { PicturePager } from './PicturePager';

interface Props {
  images?: readonly Picture[];
  initialIndex?: number;
  onClose(): void;
}

/** One picture at a time on black, under its position. */
export function ImagesViewerScreen({ images = [], initialIndex = 0, onClose }: Props) {
  const { width } = useWindowDimensions();
  const [reachedIndex, setReachedIndex] = useState(initialIndex);
  const position = Math.max(Math.min(reachedIndex, images.length - 1), 0);

  return (
    <View style={styles.screen}>
      <FocusedStatusBar hidden />
      <Header
        title={images.length ? `${position + 1} / ${images.length}` : undefined}
        titleColor={COLORS.WHITE}
        right={<CloseButton iconColor={COLORS.WHITE} onClose={onClose} />}
        style={styles.black}
      />
      {/* A window of another width starts afresh, on the same picture. */}
      <PicturePager key={width} images={images} width={width} startAt={position} onPosition={setReachedIndex} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  black: { backgroundColor: 'black' },
});
