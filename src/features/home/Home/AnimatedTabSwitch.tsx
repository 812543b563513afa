import { useEffect, useId, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type PressableProps } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { tabListProps } from '@/ui/touch/roleProps';

const AnimatedText = Animated.createAnimatedComponent(Text);

const SLIDE_TIMING = { easing: Easing.inOut(Easing.quad) };
const GROW_TIMING = { duration: 1000 };
const APPEAR_TIMING = { duration: 500 };
const RECOLOUR_TIMING = { duration: METRICS.ANIMATE_MEDIUM };

export interface TabButton {
  text: string;
  action(): void;
}

type ButtonPlace = { x: number; width: number };

/** A row of buttons, with a pill that slides behind the current one. */
export function AnimatedTabSwitch({
  buttonsData,
  currentTabIndex,
}: {
  buttonsData: TabButton[];
  currentTabIndex: number;
}) {
  const [places, setPlaces] = useState<Record<number, ButtonPlace>>({});

  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.margins}>
        <View {...tabListProps} style={styles.row}>
          {places[currentTabIndex] && <Pill {...places[currentTabIndex]} />}
          {buttonsData.map(({ text, action }, index) => (
            <AnimatedButtonComponent
              key={`${index}-${text}`}
              text={text}
              isSelected={index === currentTabIndex}
              onPress={action}
              onLayout={({ nativeEvent: { layout } }) =>
                layout.width &&
                setPlaces((previous) => ({ ...previous, [index]: { x: layout.x, width: layout.width } }))
              }
            />
          ))}
        </View>
      </ScrollView>
      <EdgeFade />
    </View>
  );
}

/** Mounted once its button is measured, so that it grows in place. */
function Pill({ x, width }: ButtonPlace) {
  const left = useSharedValue(x);
  const length = useSharedValue(width);
  useEffect(() => {
    left.set(withTiming(x, SLIDE_TIMING));
    length.set(withTiming(width, SLIDE_TIMING));
  }, [left, length, x, width]);

  const scale = useSharedValue(0.5);
  const opacity = useSharedValue(0);
  useEffect(() => {
    scale.set(withTiming(1, GROW_TIMING));
    opacity.set(withTiming(1, APPEAR_TIMING));
  }, [scale, opacity]);

  const movingStyle = useAnimatedStyle(() => ({
    width: length.get(),
    opacity: opacity.get(),
    transform: [{ translateX: left.get() }, { scale: scale.get() }],
  }));
  return <Animated.View testID="home-pill" style={[styles.pill, movingStyle]} />;
}

function AnimatedButtonComponent({
  text,
  isSelected,
  ...pressable
}: PressableProps & { text: string; isSelected: boolean }) {
  const color = isSelected ? COLORS.WHITE : COLORS.BRAND;
  const colorStyle = useAnimatedStyle(() => ({ color: withTiming(color, RECOLOUR_TIMING) }));
  return (
    <Pressable role="tab" aria-selected={isSelected} hitSlop={METRICS.SPACING_2} {...pressable} style={styles.button}>
      <AnimatedText size="small" fontWeight={700} style={colorStyle}>
        {text}
      </AnimatedText>
    </Pressable>
  );
}

/** Hints that the row goes on. */
function EdgeFade() {
  const id = useId();
  return (
    <View aria-hidden style={styles.edge}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id}>
            <Stop offset={0} stopColor={COLORS.WHITE} stopOpacity={0.1} />
            <Stop offset={1} stopColor={COLORS.WHITE} stopOpacity={0.8} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  margins: { paddingHorizontal: METRICS.SPACING_24 },
  row: { flexDirection: 'row' },
  button: {
    justifyContent: 'center',
    minHeight: METRICS.GRID_40,
    paddingHorizontal: METRICS.SPACING_16,
    borderRadius: METRICS.GRID_20,
    outlineOffset: -2,
  },
  pill: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: METRICS.GRID_20,
    backgroundColor: COLORS.BRAND,
  },
  edge: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '20%', pointerEvents: 'none' },
});
