import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { SlidingPage } from '@/ui/sheet/engine/SlidingPage';

interface Props {
  isVisible: boolean;
  /** The system's back. */
  onClose(): void;
  'aria-label'?: string;
  children: ReactNode;
}

/** A page that slides up over the screen and its sheets. */
export function FullScreenModal({ onClose, children, ...page }: Props) {
  return (
    <SlidingPage {...page} from="bottom" onDismiss={onClose}>
      <Frame>{children}</Frame>
    </SlidingPage>
  );
}

function Frame({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <ScreenFrame>{children}</ScreenFrame>
    </View>
  );
}
