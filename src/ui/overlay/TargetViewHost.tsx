import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { createLayoutStack, type Placement } from './createLayoutStack';
import { areaOf, DEFAULT_INSETS, layoutOf, type Edges } from './TargetLayout';
import { TargetViewContext } from './TargetViewContext';
import { HostViewContext } from './useMeasureInHost';

const MOVE = { duration: 300 };

interface Props {
  /** The edges of the winning rectangle that the overlay follows. */
  edges?: Edges;
  content?(): ReactNode;
  children: ReactNode;
}

/** Draws `content` over the application, in the part of the window that the screen in front leaves free. */
export function TargetViewHost({ edges = 'all', content, children }: Props) {
  const view = useRef<View>(null);
  const [placement, setPlacement] = useState<Placement>({ applied: DEFAULT_INSETS, byDefault: DEFAULT_INSETS });
  const [stack] = useState(() => createLayoutStack(setPlacement));
  useEffect(() => stack.cancel, [stack]);
  const context = useMemo(() => ({ ...stack, value: layoutOf(placement.applied) }), [stack, placement.applied]);

  const { top, right, bottom, left } = areaOf(edges, placement.applied, placement.byDefault);
  const area = useAnimatedStyle(() => ({
    top: withTiming(top, MOVE),
    right: withTiming(right, MOVE),
    bottom: withTiming(bottom, MOVE),
    left: withTiming(left, MOVE),
  }));

  return (
    <TargetViewContext value={context}>
      <View ref={view} collapsable={false} style={styles.host}>
        <HostViewContext value={view}>{children}</HostViewContext>
        {/* As a prop: an animated view's style is inlined in the browser, where "box-none" means nothing. */}
        <Animated.View pointerEvents="box-none" style={[styles.area, area]}>
          {content?.()}
        </Animated.View>
      </View>
    </TargetViewContext>
  );
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  area: { position: 'absolute' },
});
