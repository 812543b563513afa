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
type RegisterControl = (control: Control) => () => void;

const RegisterControlContext = createContext<RegisterControl | undefined>(undefined);

type Touchable = Pick<
  TouchableOpacityProps,
  'role' | 'accessible' | 'aria-label' | 'accessibilityState' | 'children'
> & { disabled?: boolean | null };

interface InnerControlsResult {
  /** For the touchable. */
  props?: Pick<AccessibilityProps, 'aria-hidden' | 'accessibilityActions' | 'onAccessibilityAction'>;
  /** Gives what to draw in the touchable's place. */
  wrap(touchable: ReactElement): ReactNode;
}

/** What VoiceOver would read of the children, as far as they say it themselves. */
const spokenTextOf = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) =>
      isValidElement<Touchable>(child) ? (child.props['aria-label'] ?? spokenTextOf(child.props.children)) : child,
    )
    .filter(Boolean)
    .join(' ');

function useInnerControlsOnIos(touchable: Touchable, press: Control['press']): InnerControlsResult {
  const registerOutside = use(RegisterControlContext);
  const [controls, setControls] = useState<readonly Control[]>([]);
  const [register] = useState(() => (control: Control) => {
    setControls((current) => [...current, control]);
    return () => setControls((current) => current.filter((one) => one !== control));
  });

  if (registerOutside) {
    const { 'aria-label': name, accessibilityState } = touchable;
    const label = name ?? spokenTextOf(touchable.children);
    return {
      // The link is read with all that it holds. The name of an icon would only tell there that it is on.
      props: { 'aria-hidden': !!name && !accessibilityState?.selected },
      wrap: (drawn) => (
        <>
          {drawn}
          {!!label && !touchable.disabled && <InnerControl register={registerOutside} label={label} press={press} />}
        </>
      ),
    };
  }
  const holdsControls = touchable.role === 'link' && touchable.accessible !== false;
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
    // It wraps any: a recycled row that turns into a link, or back, isn't mounted anew.
    wrap: (drawn) => (
      <RegisterControlContext value={holdsControls ? register : undefined}>{drawn}</RegisterControlContext>
    ),
  };
}

function InnerControl({ register, label, press }: Control & { register: RegisterControl }) {
  const pressLatest = useEffectEvent(press);
  useLayoutEffect(() => register({ label, press: pressLatest }), [register, label]);
  return null;
}

const NO_INNER_CONTROLS: InnerControlsResult = { wrap: (touchable) => touchable };

/**
 * For VoiceOver a touchable is one element, and what it holds is out of reach. A link, which alone may hold other
 * controls, therefore offers them as its own actions, under their labels. TalkBack and browsers reach them by themselves.
 */
export const useInnerControls: typeof useInnerControlsOnIos =
  Platform.OS === 'ios' ? useInnerControlsOnIos : () => NO_INNER_CONTROLS;
