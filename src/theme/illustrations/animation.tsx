import type { LottieViewProps } from 'lottie-react-native';
import { View } from 'react-native';
import type { AnimationName } from './animationPlayer';
import { useLate } from './useLate';

/** A square that loops by itself, and holds its place until the player has arrived. */
export function animation(name: AnimationName, defaults: Partial<LottieViewProps>) {
  const load = () => import('./animationPlayer').then(({ animationPlayer }) => animationPlayer(name));

  return function Animation(given: Partial<LottieViewProps>) {
    const props = { ...defaults, ...given };
    const arrived = useLate(load);
    if (!arrived) return <View testID={props.testID} style={props.style} />;
    return <arrived.Player source={arrived.source} autoPlay loop {...props} />;
  };
}
