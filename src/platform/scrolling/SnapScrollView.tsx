import { ScrollView, type ScrollViewProps } from 'react-native';

export interface SnapScrollViewProps extends ScrollViewProps {
  snapToOffsets: number[];
  /** Told the position once a swipe has come to rest. */
  onRest(x: number): void;
}

/** A horizontal scroll view that comes to rest on one of its offsets, or at its end. */
export function SnapScrollView({ onRest, ...props }: SnapScrollViewProps) {
  return (
    <ScrollView
      {...props}
      horizontal
      decelerationRate="fast"
      onMomentumScrollEnd={({ nativeEvent }) => onRest(nativeEvent.contentOffset.x)}
    />
  );
}
