import { memo } from 'react';
import Svg, { Path, type PathProps } from 'react-native-svg';
import { COLORS } from '../tokens';

export interface IconProps {
  size?: number;
  color?: string;
  backgroundColor?: string;
  /** In units of the view box. */
  strokeWidth?: number;
}

/** One path. Its `fill` and `stroke` are a fixed colour, or the name of the prop that gives it. */
interface Shape extends Pick<PathProps, 'd' | 'fillRule'> {
  fill?: Paint;
  stroke?: Paint;
  /** A fixed width; without it the line follows the icon's `strokeWidth`. */
  strokeWidth?: number;
}
type Paint = 'color' | 'backgroundColor' | `#${string}`;

/** A drawing, with the defaults of its props. */
interface IconRow extends IconProps {
  size: number;
  box: [width: number, height: number];
  shapes: Shape[];
}

/** Makes the component of one row of the icon table. */
export const icon = (row: IconRow) =>
  memo(function Icon({
    size = row.size,
    color = row.color ?? COLORS.BLACK,
    backgroundColor = row.backgroundColor,
    strokeWidth = row.strokeWidth,
  }: IconProps) {
    const paint = (name?: Paint) => (name === 'color' ? color : name === 'backgroundColor' ? backgroundColor : name);
    return (
      <Svg width={size} height={size} viewBox={`0 0 ${row.box.join(' ')}`} fill="none">
        {row.shapes.map((shape, index) => (
          <Path
            key={index}
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
            {...shape}
            fill={paint(shape.fill) ?? 'none'}
            stroke={paint(shape.stroke)}
          />
        ))}
      </Svg>
    );
  });
