import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { createLayoutStack, type Placement } from './createLayoutStack';
import { overlayAreaOf, DEFAULT_INSETS, type Edges, type Insets } from './TargetLayout';
import { TargetViewContext } from './TargetViewContext';
import { HostViewContext } from './useMeasureInHost';

const MOVE_TIMING = { duration: 300 };

interface Props {
  /** The edges of the winning rectangle that the overlay follows. */
  edges?: Edges;
  content?(): ReactNode;
  children: ReactNode;
}

// Apart, so that the library for animations loads with the first overlay, and not with the application's first frame.
function OverlayArea({ insets: { top, right, bottom, left }, children }: { insets: Insets; children: ReactNode }) {
  const areaStyle = useAnimatedStyle(() => ({
    top: withTiming(top, MOVE_TIMING),
    right: withTiming(right, MOVE_TIMING),
    bottom: withTiming(bottom, MOVE_TIMING),
    left: withTiming(left, MOVE_TIMING),
  }));

  // As a prop: an animated view's style is inlined in the browser, where "box-none" means nothing.
  return (
    <Animated.View pointerEvents="box-none" style={[styles.area, areaStyle]}>
      {children}
    </Animated.View>
  );
}

/** Draws `content` over the application, in the part of the window that the screen in front leaves free. */
export function TargetViewHost({ edges = 'all', content, children }: Props) {
  const view = useRef<View>(null);
  const [placement, setPlacement] = useState<Placement>({
    appliedInsets: DEFAULT_INSETS,
    defaultInsets: DEFAULT_INSETS,
  });
  const [stack] = useState(() => createLayoutStack(setPlacement));
  useEffect(() => stack.cancel, [stack]);

  return (
    <TargetViewContext value={stack}>
      <View ref={view} collapsable={false} style={styles.host}>
        <HostViewContext value={view}>{children}</HostViewContext>
        {content && (
          <OverlayArea insets={overlayAreaOf(edges, placement.appliedInsets, placement.defaultInsets)}>
            {content()}
          </OverlayArea>
        )}
      </View>
    </TargetViewContext>
  );
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  area: { position: 'absolute' },
});
