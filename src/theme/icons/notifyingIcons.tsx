import { memo } from 'react';
import { Circle } from 'react-native-svg';
import { COLORS } from '../tokens';
import { Drawing } from './Drawing';
import { DRAWINGS } from './drawings';
import type { IconProps } from './icon';

interface Props extends IconProps {
  hasNotification?: boolean;
}

/** `backgroundColor` is what lies behind the icon: a ring of it cuts the dot out of the glyph. */
const withDot = (name: keyof typeof DRAWINGS) =>
  memo(function NotifyingIcon({ hasNotification = false, backgroundColor = COLORS.WHITE, ...props }: Props) {
    return (
      <Drawing row={DRAWINGS[name]()} {...props}>
        {hasNotification && (
          <Circle cx={19} cy={5} r={5} fill={COLORS.ERROR} stroke={backgroundColor} strokeWidth={1.5} />
        )}
      </Drawing>
    );
  });

export const IconBottomBarMembersOutline = withDot('BottomBarMembersOutline');
export const IconBottomBarMessageOutline = withDot('BottomBarMessageOutline');
