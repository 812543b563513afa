import Svg, { Path, type SvgProps } from 'react-native-svg';
import type { Drawing } from './Drawing';

/** Takes its space with or without a drawing, so that nothing moves when one arrives. */
export function Canvas({ drawing, ...props }: SvgProps & { drawing?: Drawing }) {
  return (
    <Svg fill="none" viewBox={drawing?.viewBox} {...props}>
      {drawing?.paths.map((path, index) => (
        <Path key={index} {...path} />
      ))}
    </Svg>
  );
}
