import { createContext, use, useState, type ContextType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { COLORS, METRICS } from '@/theme/tokens';
import { EscapeContext } from '../focus/escape';
import { FocusedStatusBar } from '../header/FocusedStatusBar';
import { useOfflineCardHeight } from '../offline/offlineCardHeight';
import { useDoubleTapGuard } from '../overlay/doubleTapGuard';
import { Footer } from '../overlay/Footer';
import { TargetViewPortal } from '../overlay/TargetViewPortal';
import { useBottomInsets } from './useBottomInsets';

const KEYBOARD_TIMING = { duration: 220 };

export const IsFramedContext = createContext(false);

export interface ScreenFrameProps {
  /** What the bottom bar holds. `footer={isValid && <FullWidthButton … />}` slides it open and shut. */
  footer?: ReactNode;
  /** The one in sight, where one screen shows several in turn. */
  step?: string;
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
 * children and footer clear of the keyboard and of the system's bottom bar, and keeps toasts above all three. The card
 * that tells of a lost network gets a strip of its own.
 */
export function ScreenFrame({ footer, step, dock, over, statusBar = 'dark', children }: ScreenFrameProps) {
  const { keyboard, inset, measureProps } = useBottomInsets();
  const offlineCardHeight = useOfflineCardHeight();
  const isFramed = use(IsFramedContext);
  const keyboardSpaceStyle = useAnimatedStyle(() => ({ height: withTiming(keyboard, KEYBOARD_TIMING) }));

  const guardStyle = useDoubleTapGuard(step);
  const [escapeRef] = useState<ContextType<typeof EscapeContext>>({});

  return (
    <View
      {...measureProps}
      collapsable={false}
      onAccessibilityEscape={() => escapeRef.current?.()}
      style={[styles.frame, guardStyle]}
    >
      {statusBar && <FocusedStatusBar barStyle={`${statusBar}-content`} />}
      <View style={[styles.body, !footer && !dock && { marginBottom: inset }]}>
        <IsFramedContext value>
          <EscapeContext value={escapeRef}>
            <View style={[styles.body, { marginBottom: isFramed ? 0 : offlineCardHeight }]}>{children}</View>
          </EscapeContext>
        </IsFramedContext>
        <TargetViewPortal />
      </View>
      {!!dock && <View style={{ marginBottom: inset }}>{dock}</View>}
      {footer !== undefined && <SlidingFooter content={footer} inset={inset} />}
      <Animated.View testID="keyboard-room" style={keyboardSpaceStyle} />
      {over}
    </View>
  );
}

/** Keeps its last content while it shuts. */
function SlidingFooter({ content, inset }: { content: ReactNode; inset: number }) {
  const [lastContent, setLastContent] = useState(content);
  if (content && content !== lastContent) setLastContent(content);
  return (
    <Footer isOpen={!!content} style={[styles.footer, { paddingBottom: Math.max(inset, METRICS.SPACING_16) }]}>
      {content || lastContent}
    </Footer>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.WHITE },
  body: { flex: 1 },
  footer: { gap: METRICS.SPACING_12 },
});
