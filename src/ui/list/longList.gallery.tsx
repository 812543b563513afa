import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { SampleRow } from '../gallery/SampleRow';
import { COLORS } from '@/theme/tokens';
import { FullWidthButton } from '../button/FullWidthButton';
import { Screen } from '../screen/Screen';
import { List, type ListHandle } from './List';

const TITLES = Array.from({ length: 1000 }, (_, index) => `Annonce ${index + 1}`);
const renderRow = (title: string) => <SampleRow title={title} />;

export default function LongListGallery() {
  const list = useRef<ListHandle>(null);
  const progress = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    progress.set(contentOffset.y / (contentSize.height - layoutMeasurement.height));
  });
  const barStyle = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  const toTopButton = <FullWidthButton text="En haut" onPress={() => list.current?.scrollToTop()} />;

  return (
    <Screen title="1 000 annonces" scrolls={false} footer={toTopButton}>
      <List ref={list} data={TITLES} keyExtractor={String} renderRow={renderRow} onScroll={onScroll} />
      <Animated.View testID="progress" style={[styles.bar, barStyle]} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { height: 4, backgroundColor: COLORS.BRAND },
});
