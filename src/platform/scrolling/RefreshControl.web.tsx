import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';
import type * as phone from './RefreshControl';
import { watchPull } from './watchPull';

const DISC_SIZE = 40;
/** The drag that asks for a refresh, and how far the disc has come down by then. */
const PULL_DISTANCE = 110;
const REST_OFFSET = 56;

/** The browser's scroll view has none. This one is Android's: a disc that follows a finger, or a mouse. */
function PullToRefresh(props: RefreshControlProps) {
  const { refreshing, enabled = true, onRefresh, colors, progressBackgroundColor, progressViewOffset = 0 } = props;
  const host = useRef<View>(null);
  const [pullDistance, setPullDistance] = useState(0);

  // Read at the release: a render in the middle of a pull must not start the watch again.
  const refreshRef = useRef(onRefresh);
  useEffect(() => {
    refreshRef.current = refreshing ? undefined : onRefresh;
  });

  useEffect(() => {
    if (!enabled) return;
    return watchPull(host.current as unknown as HTMLElement, {
      onMove: setPullDistance,
      onRelease(distance) {
        setPullDistance(0);
        if (distance >= PULL_DISTANCE) refreshRef.current?.();
      },
    });
  }, [enabled]);

  const progress = refreshing ? 1 : Math.min(pullDistance / PULL_DISTANCE, 1.4);
  const discStyle = {
    top: progressViewOffset - DISC_SIZE,
    opacity: Math.min(progress, 1),
    backgroundColor: progressBackgroundColor,
    transform: [{ translateY: progress * REST_OFFSET }],
  };

  return (
    <View ref={host} style={styles.host}>
      {progress > 0 && (
        <View testID="refresh-indicator" style={[styles.disc, discStyle]}>
          <ActivityIndicator color={colors?.[0]} animating={progress >= 1} hidesWhenStopped={false} />
        </View>
      )}
      {props.children}
    </View>
  );
}

export const RefreshControl: typeof phone.RefreshControl = PullToRefresh;

const styles = StyleSheet.create({
  host: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
