import type { LottieViewProps } from 'lottie-react-native';
import { View } from 'react-native';
import type { AnimationName } from './animationPlayer';
import { useLazyImport } from './useLazyImport';

/** A square that loops by itself, and holds its place until the player has arrived. */
export function animation(name: AnimationName, defaults: Partial<LottieViewProps>) {
  const load = () => import('./animationPlayer').then(({ animationPlayer }) => animationPlayer(name));

  return function Animation(ownProps: Partial<LottieViewProps>) {
    const props = { ...defaults, ...ownProps };
    const loaded = useLazyImport(load);
    if (!loaded) return <View testID={props.testID} style={props.style} />;
    return <loaded.Player source={loaded.source} autoPlay loop {...props} />;
  };
}
