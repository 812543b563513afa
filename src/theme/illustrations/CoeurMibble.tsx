import type { LottieViewProps } from 'lottie-react-native';
import { View } from 'react-native';
import { useLate } from './useLate';

const load = () => import('./heartPlayer').then(({ heartPlayer }) => heartPlayer());

/** The heart that bobs and blinks without end. Its `style` gives it a size. */
export function CoeurMibble({ testID = 'CoeurMibble', ...props }: Partial<LottieViewProps>) {
  const heart = useLate(load);
  if (!heart) return <View testID={testID} style={props.style} />;
  return <heart.Player testID={testID} source={heart.source} autoPlay loop speed={2} {...props} />;
}
