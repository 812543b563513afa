import { createContext, memo, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent } from '@/core/useEffectEvent';
import { dialogs } from '@/platform/dialogs/dialogs';
import { BackHandler } from '@/platform/input/BackHandler';
import { ErrorBoundary } from '../../ErrorBoundary';
import type { Layer } from './layers';

/** Whether the layer around the caller is the topmost dialog. */
export const IsOnTopContext = createContext(false);

type Props = Layer & { isOnTop: boolean; isCovered: boolean };

export const LayerView = memo(function LayerView(props: Props) {
  const { children, label, isModal, isClosing, isScreenCovered, isOnTop, isCovered, onBack, onFailure } = props;
  const view = useRef<View>(null);
  const [opener] = useState(dialogs.getFocusedElement);
  const isShown = !isClosing && !isScreenCovered;
  const isReachable = isShown && !isCovered;

  const goBack = useEffectEvent(() => {
    onBack?.();
    return !!onBack;
  });
  // As a layout effect it comes after the handlers of the screen, and before those of the sheet's own content.
  useLayoutEffect(() => {
    if (isOnTop) return BackHandler.addEventListener('hardwareBackPress', goBack).remove;
  }, [isOnTop]);
  useLayoutEffect(() => {
    if (isModal && isShown && view.current) return dialogs.takeFocus(view.current, opener);
  }, [isModal, isShown, opener]);

  return (
    // A leaving dialog still catches touches: the second of a double tap must not reach the screen.
    <View collapsable={false} style={[styles.layer, (!isModal || isScreenCovered) && styles.permeable]}>
      <View
        ref={view}
        collapsable={false}
        testID="sheet"
        role={isModal ? 'dialog' : undefined}
        aria-modal={isOnTop || undefined}
        aria-label={label}
        onAccessibilityEscape={onBack}
        // Never `pointerEvents` as style and prop at once: with the prop, phones forget the style's value too.
        style={[styles.layer, isReachable && styles.permeable, isScreenCovered && dialogs.hiddenStyle]}
        {...(!isReachable && dialogs.unreachableProps)}
      >
        <ErrorBoundary onFailure={onFailure}>
          <IsOnTopContext value={isOnTop}>{children}</IsOnTopContext>
        </ErrorBoundary>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...dialogs.clippingStyle },
  permeable: { pointerEvents: 'box-none' },
});
