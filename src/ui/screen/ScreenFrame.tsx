import { createContext, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { COLORS, METRICS } from '@/theme/tokens';
import { FocusedStatusBar } from '../header/FocusedStatusBar';
import { Footer } from '../overlay/Footer';
import { TargetViewPortal } from '../overlay/TargetViewPortal';
import { useBottomRoom } from './useBottomRoom';

const WITH_KEYBOARD = { duration: 220 };

export const IsFramedContext = createContext(false);

export interface ScreenFrameProps {
  /** What the bottom bar holds. `footer={isValid && <FullWidthButton … />}` slides it open and shut. */
  footer?: ReactNode;
  /** In place of a footer, a bar that always stands under the body and brings its own look and height. */
  dock?: ReactNode;
  /** Drawn last, over all the rest: sheets. */
  over?: ReactNode;
  /** The colour of the clock and icons. `null` when a header sets it itself. */
  statusBar?: 'dark' | 'light' | null;
  children: ReactNode;
}

/**
 * `Screen` without its header and scroll view, for a screen that brings its own. It sets the status bar, keeps its
 * children and footer clear of the keyboard and of the system's bottom bar, and keeps toasts above all three.
 */
export function ScreenFrame({ footer, dock, over, statusBar = 'dark', children }: ScreenFrameProps) {
  const { keyboard, inset, measured } = useBottomRoom();
  const keyboardRoom = useAnimatedStyle(() => ({ height: withTiming(keyboard, WITH_KEYBOARD) }));

  return (
    <View {...measured} collapsable={false} style={styles.frame}>
      {statusBar && <FocusedStatusBar barStyle={`${statusBar}-content`} />}
      <View style={[styles.body, !footer && !dock && { marginBottom: inset }]}>
        <IsFramedContext value>{children}</IsFramedContext>
        <TargetViewPortal />
      </View>
      {!!dock && <View style={{ marginBottom: inset }}>{dock}</View>}
      {footer !== undefined && <SlidingFooter content={footer} inset={inset} />}
      <Animated.View testID="keyboard-room" style={keyboardRoom} />
      {over}
    </View>
  );
}

/** Keeps its last content while it shuts. */
function SlidingFooter({ content, inset }: { content: ReactNode; inset: number }) {
  const [kept, setKept] = useState(content);
  if (content && content !== kept) setKept(content);
  return (
    <Footer isOpen={!!content} style={[styles.footer, { paddingBottom: Math.max(inset, METRICS.SPACING_16) }]}>
      {content || kept}
    </Footer>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.WHITE },
  body: { flex: 1 },
  footer: { gap: METRICS.SPACING_12 },
});
