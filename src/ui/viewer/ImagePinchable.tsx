import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AppImage, type AppImageProps } from '../image/AppImage';

// Only here: an animated view costs far more to mount, and lists are full of pictures.
const AnimatedAppImage = Animated.createAnimatedComponent(AppImage);
const BLACK_PICTURE = { blurhash: '000000' };

interface Props extends AppImageProps {
  /** Its width and height, unless `style` says otherwise. The window's width by default. */
  size?: number;
  /** The gestures that go on during a pinch. */
  simultaneousHandlers?: GestureType[];
}

/** A picture that grows under two fingers, and comes back to size when they let go. */
export function ImagePinchable({ size, simultaneousHandlers = [], style, onLayout, ...rest }: Props) {
  const window = useWindowDimensions();
  const pictureSize = size ?? window.width;
  const scale = useSharedValue(1);
  const focalPoint = useSharedValue({ x: 0, y: 0 });
  const centre = useSharedValue({ x: pictureSize / 2, y: pictureSize / 2 });

  const pinch = Gesture.Pinch()
    .simultaneousWithExternalGesture(...simultaneousHandlers)
    .onUpdate((event) => {
      // As one finger lifts, the focal point jumps to the other.
      if (event.numberOfPointers < 2) return;
      scale.set(event.scale);
      focalPoint.set({ x: event.focalX, y: event.focalY });
    })
    .onFinalize(() => scale.set(withTiming(1)));

  // A view grows around its middle: this moves the point between the fingers back under them.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: (focalPoint.value.x - centre.value.x) * (1 - scale.value) },
      { translateY: (focalPoint.value.y - centre.value.y) * (1 - scale.value) },
      { scale: scale.value },
    ],
  }));

  return (
    <GestureDetector gesture={pinch} touchAction="pan-x">
      <View collapsable={false} style={styles.wrapper}>
        <AnimatedAppImage
          placeholder={BLACK_PICTURE}
          {...rest}
          onLayout={(event) => {
            const { x, y, width, height } = event.nativeEvent.layout;
            centre.set({ x: x + width / 2, y: y + height / 2 });
            onLayout?.(event);
          }}
          style={[{ width: pictureSize, height: pictureSize }, style, zoomStyle]}
        />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ wrapper: { flex: 1 } });
