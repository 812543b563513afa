import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { METRICS } from '@/theme/tokens';
import { Sheet } from '@/ui/sheet/engine/Sheet';
import { CustomWebview, type CustomWebviewProps } from './CustomWebview';

interface Props extends CustomWebviewProps {
  isVisible: boolean;
  'aria-label': string;
  /** Called with false as the sheet starts to close, and never with true. */
  onVisibilityChange?(isVisible: boolean): void;
}

/** A web page in a tall sheet. The page scrolls, so only the handle drags the sheet. */
export function WebviewModal({ isVisible, onVisibilityChange, 'aria-label': label, ...webView }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Sheet
      aria-label={label}
      isVisible={isVisible}
      onClosing={() => onVisibilityChange?.(false)}
      topInset={top + METRICS.SPACING_16}
      enableContentPanningGesture={false}
      cornerRadius={16}
    >
      <CustomWebview {...webView} />
    </Sheet>
  );
}
