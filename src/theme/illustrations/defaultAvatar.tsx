import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { COLORS } from '../tokens';

export type DefaultAvatarProps = { size?: number; color?: string; style?: StyleProp<ViewStyle> };

// The disc's lower edge runs over the shoulders and the collar, so no coloured fringe shows beneath them.
const DISC =
  'M16 72A40 40 0 1 1 64 72C62 64 57 61.5 49.5 59.5C48 64 44.5 66 40 66S32 64 30.5 59.5C23 61.5 18 64 16 72Z';
const NECK = 'M35 54Q40 57 45 54Q44.8 58 47.8 59C46.5 62.6 43.7 64.3 40 64.3S33.5 62.6 32.2 59Q35.2 58 35 54Z';
const RAYS = [-90, -60, -30, 0, 30, 60, 90].map(rayPath).join('');

function rayPath(degrees: number) {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  const at = (out: number, side: number) =>
    `${(40 + out * sin + side * cos).toFixed(1)} ${(36 - out * cos + side * sin).toFixed(1)}`;
  return `M${at(24, -1)}L${at(28.5, -1)}A1 1 0 0 1 ${at(28.5, 1)}L${at(24, 1)}A1 1 0 0 1 ${at(24, -1)}Z`;
}

/** A white figure cut out of a coloured disc. `head` holds the face and the hair, as shapes that don't overlap. */
export const defaultAvatar = (head: string) =>
  memo(function DefaultAvatar({ size = 80, color = COLORS.PAPER_2, style }: DefaultAvatarProps) {
    return (
      <Svg width={size} height={size} viewBox="0 0 80 80" fill="none" style={style}>
        <G>
          <Circle cx={40} cy={40} r={40} fill={COLORS.WHITE} />
          <Path d={DISC + NECK + RAYS + head} fill={color} fillRule="evenodd" />
        </G>
      </Svg>
    );
  });
