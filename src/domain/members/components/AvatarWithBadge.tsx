import { memo, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { isValidBadgeType } from '../model/Badge';
import { NewBadges } from '../model/NewBadges';

const [RING, GAP] = [2, 3];
const ICON_SIZE = 40;
// The icon's centre stays this far above the ring's lower edge, whatever its size.
const ICON_LIFT = 4;

interface Props extends Omit<ComponentProps<typeof Avatar>, 'size'> {
  /** Of the plain avatar. The ring makes it 4 wider. */
  size?: number;
  /** What names no badge gives the plain avatar. */
  gamificationStatus?: string;
}

export const AvatarWithBadge = memo(function AvatarWithBadge({
  size = 200,
  gamificationStatus,
  style,
  ...rest
}: Props) {
  if (!isValidBadgeType(gamificationStatus)) return <Avatar {...rest} size={size} style={style} />;

  const { color, iconBadge: Icon } = NewBadges[gamificationStatus];
  const diameter = size + 2 * RING;
  const iconSize = ICON_SIZE * size * 0.012;
  return (
    <View testID={`badge_${gamificationStatus}`} style={[styles.wrapper, { width: diameter, height: diameter }, style]}>
      <View style={[styles.ring, { borderColor: color, borderRadius: diameter / 2 }]}>
        <Avatar {...rest} size={size - 2 * GAP} />
      </View>
      <View style={[styles.icon, { bottom: ICON_LIFT - iconSize / 2 }]}>
        <Icon size={iconSize} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  wrapper: { alignItems: 'center' },
  ring: { padding: GAP, borderWidth: RING, backgroundColor: COLORS.WHITE },
  icon: { position: 'absolute' },
});
