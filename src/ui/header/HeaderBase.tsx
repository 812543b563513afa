/*
 * Draws an absolutely placed bar as tall as the top inset plus `HEADER_HEIGHT`, with its left,
 * centre and right parts in a row below the inset. In "top" mode an empty view of the same height
 * stands in the flow, so that what follows begins beneath the bar; in "over" mode nothing holds
 * that room.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Without the status bar. */
export const HEADER_HEIGHT = 54;

export interface HeaderBaseProps extends Omit<ComponentProps<typeof Animated.View>, 'children'> {
  leftComponent?: ReactNode;
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** "top" takes its own room, "over" floats over what follows. */
  mode?: 'top' | 'over';
}

/** The bare bar: a band under the status bar, in three parts. */
export function HeaderBase({
  leftComponent,
  centerComponent,
  rightComponent,
  mode = 'top',
  style,
  ...rest
}: HeaderBaseProps) {
  const { top } = useSafeAreaInsets();
  // Comes last in the bar's style list, so a caller's `style` can't change it and the spacer stays
  // equal to the bar: an inset of 24 makes both 78.
  const height = top + HEADER_HEIGHT;
  return (
    <>
      {mode === 'top' && <View style={{ height }} />}
      <Animated.View {...rest} style={[styles.bar, style, { height }]}>
        <View style={[styles.band, { marginTop: top }]}>
          {!!leftComponent && <View style={styles.side}>{leftComponent}</View>}
          {!!centerComponent && <View style={styles.center}>{centerComponent}</View>}
          {!!rightComponent && <View style={styles.side}>{rightComponent}</View>}
        </View>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, width: '100%' },
  band: { flex: 1, flexDirection: 'row' },
  side: { flexShrink: 1, zIndex: 2, justifyContent: 'center' },
  center: { flex: 1 },
});
