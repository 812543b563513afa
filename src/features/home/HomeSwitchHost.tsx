import {
  createContext,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useMemo,
  useRef,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';

interface HomeSwitch {
  /** The scroll views of the tabs, for the header to send back to their top. */
  scrollViewRefs: Map<string, ScrollView>;
  /** How far the list in front is scrolled. Only that list writes it. */
  headerScrollAnimatedValue: SharedValue<number>;
  /** The header's height with the top inset; 0 until it has measured itself. */
  headerHeightAnimatedValue: SharedValue<number>;
}

const HomeSwitchContext = createContext<HomeSwitch | undefined>(undefined);

/** Lies around the home page's header and its tabs, and ties them together. */
export function HomeSwitchHost({ children }: { children: ReactNode }) {
  const headerScrollAnimatedValue = useSharedValue(0);
  const headerHeightAnimatedValue = useSharedValue(0);
  const value = useMemo(
    () => ({ scrollViewRefs: new Map(), headerScrollAnimatedValue, headerHeightAnimatedValue }),
    [headerScrollAnimatedValue, headerHeightAnimatedValue],
  );
  return <HomeSwitchContext value={value}>{children}</HomeSwitchContext>;
}

/** Nothing for a list that is opened outside the home page. */
export const useHomeSwitch = () => use(HomeSwitchContext);

/** The `renderScrollComponent` of a tab's list. */
export function HomeSwitchAwareScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const views = useHomeSwitch()?.scrollViewRefs;
  const id = useId();
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  useEffect(() => {
    views?.set(id, view.current!);
    return () => void views?.delete(id);
  }, [views, id]);

  return <ScrollView {...props} ref={view} />;
}
