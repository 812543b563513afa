import { StyleSheet, View } from 'react-native';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { COLORS } from '../tokens';
import type { ColorProp, Paint, Row } from './shapes';

export interface DrawingProps
  extends
    Partial<Record<ColorProp, string>>,
    Pick<SvgProps, 'width' | 'height' | 'viewBox' | 'fill' | 'style' | 'testID'> {
  /** Width and height, in points. */
  size?: number;
  /** In units of the view box, on the icons whose line can change. */
  strokeWidth?: number;
  fillOpacity?: number;
  /** Without a label an icon is decoration, which assistive technology skips. */
  'aria-label'?: string;
}

/** Draws a row of the icon table, and its children over it. */
export function Drawing({
  row,
  children,
  size = row.size,
  strokeWidth = row.strokeWidth,
  fillOpacity,
  color,
  backgroundColor,
  bgColor,
  circleColor,
  colorFilled,
  style,
  'aria-label': label,
  ...root
}: DrawingProps & Pick<SvgProps, 'children'> & { row: Row }) {
  const colorProps: Record<string, string | undefined> = { color, backgroundColor, bgColor, circleColor, colorFilled };
  const toColor = (name?: Paint): string => {
    if (!name) return 'none';
    if (name in colorProps) return colorProps[name] ?? toColor(row[name as ColorProp]);
    return COLORS[name as keyof typeof COLORS] ?? name;
  };

  const picture = (
    <Svg
      viewBox={row.box}
      fill="none"
      aria-hidden
      style={[styles.picture, style]}
      {...root}
      width={root.width ?? size}
      height={root.height ?? size}
    >
      {row.shapes.map((shape, index) => (
        <Path
          key={index}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
          {...shape}
          fill={toColor(shape.fill)}
          stroke={toColor(shape.stroke)}
          fillOpacity={shape.fillOpacity === 'fillOpacity' ? fillOpacity : shape.fillOpacity}
        />
      ))}
      {children}
    </Svg>
  );
  if (!label) return picture;
  return (
    <View accessible role="img" aria-label={label}>
      {picture}
    </View>
  );
}

const styles = StyleSheet.create({
  // As on the phone: in a browser a long text would squeeze it, and an absolute view before it would cover it.
  picture: { flexShrink: 0, position: 'relative' },
});
