import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { BONE_COLOR, Skeleton } from './Skeleton';

type Length = number | `${number}%`;

/** A bar, of the whole width and with corners of 4 unless told otherwise, or a disc. */
export type SkeletonShape =
  | { x?: Length; y?: number; width?: Length; height: number; radius?: number }
  | { cx: Length; cy: number; r: number };

interface Props {
  shapes: readonly SkeletonShape[];
  height: number;
  /** Width and height of the shapes' own coordinates, which are then scaled to fit. Without it they are points. */
  box?: readonly [width: number, height: number];
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A skeleton out of a table of shapes. */
export function SkeletonDrawing({ shapes, height, box, color = BONE_COLOR, style }: Props) {
  return (
    <Skeleton style={style}>
      <Svg aria-hidden width="100%" height={height} viewBox={box && `0 0 ${box.join(' ')}`}>
        {shapes.map((shape, index) => {
          if ('r' in shape) return <Circle key={index} {...shape} fill={color} />;
          const { radius = 4, ...bar } = shape;
          return <Rect key={index} width="100%" {...bar} rx={radius} fill={color} />;
        })}
      </Svg>
    </Skeleton>
  );
}
