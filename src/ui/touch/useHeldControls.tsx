import {
  Children,
  createContext,
  isValidElement,
  use,
  useLayoutEffect,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import {
  Platform,
  type AccessibilityProps,
  type GestureResponderEvent,
  type TouchableOpacityProps,
} from 'react-native';
import { useEffectEvent } from '@/core/useEffectEvent';

interface Control {
  label: string;
  press(event: GestureResponderEvent): void;
}

/** Takes a control until the result is called. */
type Hold = (control: Control) => () => void;

const HoldContext = createContext<Hold | undefined>(undefined);

type Touchable = Pick<
  TouchableOpacityProps,
  'role' | 'accessible' | 'aria-label' | 'accessibilityState' | 'children'
> & { disabled?: boolean | null };

interface Spoken {
  /** For the touchable. */
  props?: Pick<AccessibilityProps, 'aria-hidden' | 'accessibilityActions' | 'onAccessibilityAction'>;
  /** Gives what to draw in the touchable's place. */
  around(touchable: ReactElement): ReactNode;
}

/** What VoiceOver would read of the children, as far as they say it themselves. */
const wordsOf = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) =>
      isValidElement<Touchable>(child) ? (child.props['aria-label'] ?? wordsOf(child.props.children)) : child,
    )
    .filter(Boolean)
    .join(' ');

function useOnIos(touchable: Touchable, press: Control['press']): Spoken {
  const outer = use(HoldContext);
  const [controls, setControls] = useState<readonly Control[]>([]);
  const [hold] = useState(() => (control: Control) => {
    setControls((held) => [...held, control]);
    return () => setControls((held) => held.filter((one) => one !== control));
  });

  if (outer) {
    const { 'aria-label': name, accessibilityState } = touchable;
    const label = name ?? wordsOf(touchable.children);
    return {
      // The link is read with all that it holds. The name of an icon would only tell there that it is on.
      props: { 'aria-hidden': !!name && !accessibilityState?.selected },
      around: (drawn) => (
        <>
          {drawn}
          {!!label && !touchable.disabled && <Held hold={outer} label={label} press={press} />}
        </>
      ),
    };
  }
  const isHolder = touchable.role === 'link' && touchable.accessible !== false;
  return {
    props: controls.length
      ? {
          accessibilityActions: controls.map(({ label }) => ({ name: label, label })),
          onAccessibilityAction: (event) =>
            controls
              .find(({ label }) => label === event.nativeEvent.actionName)
              // The same kind of event, without a finger's place.
              ?.press(event as unknown as GestureResponderEvent),
        }
      : undefined,
    // Around any: a recycled row that turns into a link, or back, isn't mounted anew.
    around: (drawn) => <HoldContext value={isHolder ? hold : undefined}>{drawn}</HoldContext>,
  };
}

function Held({ hold, label, press }: Control & { hold: Hold }) {
  const latest = useEffectEvent(press);
  useLayoutEffect(() => hold({ label, press: latest }), [hold, label]);
  return null;
}

const ELSEWHERE: Spoken = { around: (touchable) => touchable };

/**
 * For VoiceOver a touchable is one element, and what it holds is out of reach. A link, which alone may hold other
 * controls, therefore offers them as its own actions, under their labels. TalkBack and browsers reach them by themselves.
 */
export const useHeldControls: typeof useOnIos = Platform.OS === 'ios' ? useOnIos : () => ELSEWHERE;
