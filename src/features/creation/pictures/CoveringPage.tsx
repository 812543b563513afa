import { createContext, use, useImperativeHandle, useRef, type ReactNode, type RefObject } from 'react';
import { SlidingPage } from '@/ui/sheet/engine/SlidingPage';

const BackContext = createContext<RefObject<(() => void) | null> | null>(null);

interface Props {
  isVisible: boolean;
  'aria-label': string;
  duration?: number;
  /** Mounted at each opening. While the page slides away they keep the properties that they had. */
  children: ReactNode;
}

/** A page that rises over the step, and whose content decides what the system's back does. */
export function CoveringPage({ children, ...page }: Props) {
  const back = useRef<() => void>(null);
  return (
    <SlidingPage {...page} from="bottom" onDismiss={() => page.isVisible && back.current?.()}>
      <BackContext value={back}>{children}</BackContext>
    </SlidingPage>
  );
}

export function useSystemBack(handler: () => void) {
  useImperativeHandle(use(BackContext), () => handler);
}
