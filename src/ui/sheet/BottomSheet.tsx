import { Sheet, type SheetProps } from './engine/Sheet';

export interface BottomSheetProps extends Omit<SheetProps, 'onClosing' | 'onClosed'> {
  /** Once the sheet has gone, whatever closed it. */
  onClose?(): void;
  /** The same moment. When given, it is called in place of `onClose`. */
  onDismiss?(): void;
}

/**
 * As tall as the window, or resting at `snapPoints`: what scrolls in it does so in a `SheetListScrollView`.
 * With `enableDynamicSizing` it is as tall as its children, which are plain views: it scrolls them when they don't fit.
 * It opens above any sheet that is open, and waits out of sight while another screen covers its own.
 */
export function BottomSheet({ onClose, onDismiss, ...rest }: BottomSheetProps) {
  return <Sheet {...rest} onClosed={onDismiss ?? onClose} />;
}
