/*
 * Draws a single burst of confetti, driven by one clock. The pieces are thrown once, a shared
 * value then counts the seconds until the last of them is out of sight, and each piece derives its
 * place from that value through `placeOf`. A place depends on the time alone, so a dropped frame
 * bends no path.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { IconConfetti } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { PIECE_SIZE, placeOf, secondsToFall, throwPieces, type Piece } from './confettiFlight';

/** One burst over its parent, which still takes the touches. */
export const Confetti = memo(function Confetti() {
  // The initialiser runs once, so later renders keep the same random throw.
  const [pieces] = useState(() => throwPieces(METRICS.WIDTH));
  const seconds = useSharedValue(0);
  useEffect(() => {
    const end = secondsToFall(pieces, METRICS.HEIGHT);
    // The value counts seconds and the duration is in milliseconds, hence the 1000. Linear easing
    // keeps the value in step with real time; another curve would distort the fall.
    seconds.set(withTiming(end, { duration: end * 1000, easing: Easing.linear }));
  }, [pieces, seconds]);

  return (
    <View aria-hidden testID="confetti" style={[StyleSheet.absoluteFill, styles.overlay]}>
      {pieces.map((piece, index) => (
        <FallingPiece key={index} piece={piece} seconds={seconds} />
      ))}
    </View>
  );
});

function FallingPiece({ piece, seconds }: { piece: Piece; seconds: SharedValue<number> }) {
  const width = METRICS.WIDTH;
  // The clock is read inside the worklet, so the pieces move without React rendering again.
  const flight = useAnimatedStyle(() => {
    const { x, y, angle } = placeOf(piece, seconds.get(), width);
    const turn = `${angle.toFixed(3)}rad`;
    return {
      transform: [{ translateX: x }, { translateY: y }, { rotate: turn }, { rotateX: turn }, { rotateY: turn }],
    };
  });
  return (
    <Animated.View style={[styles.piece, flight]}>
      <IconConfetti size={PIECE_SIZE} color={piece.color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, left: 0 },
});
