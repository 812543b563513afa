import { AccessibilityInfo, type View, type ViewProps, type ViewStyle } from 'react-native';

/** What a view needs of the system to behave as a dialog, or as what lies behind one. */
export const dialogs = {
  /** Props of a view that neither fingers, keys nor screen readers may reach. */
  unreachableProps: { 'aria-hidden': true, pointerEvents: 'none' } as ViewProps,
  /** Style of a view that keeps its layout but isn't drawn. */
  hiddenStyle: { opacity: 0 } as ViewStyle,
  /** Style of a view that cuts off what lies outside it. */
  clippingStyle: { overflow: 'hidden' } as ViewStyle,
  /** What has the focus. It is read before a dialog mounts, whose own field may take it at once. */
  getFocusedElement: (): unknown => undefined,
  /** Moves the focus into the view. The result gives it back to the opener, where the system doesn't do so itself. */
  takeFocus(view: View, _opener: unknown): () => void {
    AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
    return () => {};
  },
};
