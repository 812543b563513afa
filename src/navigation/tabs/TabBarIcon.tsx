import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  IconBottomBarMembersOutline,
  IconBottomBarMessageOutline,
  IconPublishOutline,
  IconSearchOutline,
} from '@/theme/icons/icons';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { useFocusProgress, useHasHadFocus } from './useFocusProgress';

export const ICON_TYPE = {
  ACTIVITY: 'ACTIVITY',
  ADD_CLASSIFIED: 'ADD_CLASSIFIED',
  EXPLORE: 'EXPLORE',
  FRIENDS: 'FRIENDS',
  SETTINGS: 'SETTINGS',
} as const;
export type ICON_TYPE = keyof typeof ICON_TYPE;

const GROW = { duration: METRICS.ANIMATE_MEDIUM, easing: Easing.ease };
const NOBODY = normalizePerson({ user: {} });

interface Props {
  type: ICON_TYPE;
  focused?: boolean;
  hasDot?: boolean;
}

export function TabBarIcon({ type, focused = false, hasDot = false }: Props) {
  const hasPill = useHasHadFocus(focused);
  const iconProps = { size: METRICS.GRID_24, strokeWidth: 2, color: focused ? COLORS.BRAND : COLORS.GREY_3 };
  const dotProps = { hasNotification: hasDot, backgroundColor: focused ? COLORS.BRAND_LIGHTER : COLORS.WHITE };

  return (
    <View aria-hidden style={styles.place}>
      {hasPill && <Pill focused={focused} />}
      {/* In a view of its own: a browser paints the pill over a bare drawing. */}
      <View>
        {type === 'EXPLORE' && <IconSearchOutline {...iconProps} />}
        {type === 'FRIENDS' && <IconBottomBarMembersOutline {...iconProps} {...dotProps} />}
        {type === 'ADD_CLASSIFIED' && <IconPublishOutline {...iconProps} />}
        {type === 'ACTIVITY' && <IconBottomBarMessageOutline {...iconProps} {...dotProps} />}
        {type === 'SETTINGS' && <MemberIcon {...dotProps} />}
      </View>
    </View>
  );
}

/** Grows behind the icon of the tab in front. */
function Pill({ focused }: { focused: boolean }) {
  const progress = useFocusProgress(focused, GROW);
  const growStyle = useAnimatedStyle(() => ({ transform: [{ scaleX: progress.value }] }));
  return <Animated.View style={[styles.pill, growStyle]} />;
}

function MemberIcon({ hasNotification, backgroundColor }: { hasNotification: boolean; backgroundColor: string }) {
  const person = useTypedSelector(CurrentUserSelectors.currentPerson) ?? NOBODY;
  return (
    <>
      {/* A resized picture that fails leaves nothing, and the tab would have no icon. */}
      <Avatar person={{ gender: person.gender }} size={METRICS.GRID_24} style={styles.behind} />
      <Avatar person={person} size={METRICS.GRID_24} isAutoResizeEnabled />
      {hasNotification && <View style={[styles.dot, { borderColor: backgroundColor }]} />}
    </>
  );
}

const styles = StyleSheet.create({
  place: { width: METRICS.GRID_64, height: METRICS.GRID_32, alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute' },
  pill: {
    position: 'absolute',
    inset: 0,
    marginHorizontal: IS_NARROW ? METRICS.SPACING_4 : 0,
    borderRadius: 50,
    backgroundColor: COLORS.BRAND_LIGHTER,
  },
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 10,
    height: 10,
    borderRadius: 25,
    borderWidth: 1,
    backgroundColor: COLORS.ERROR,
  },
});
