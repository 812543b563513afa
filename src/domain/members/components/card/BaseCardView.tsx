import { useMemo, type ReactNode } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { MAX_FONT_SCALE } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { TrackedPressable, type TrackedPressableProps } from '@/ui/touch/TrackedPressable';
import { AvatarWithBadge } from '../AvatarWithBadge';
import { UserCardViewContext, type CardUser } from './UserCardViewContext';

interface Props<Member> extends Omit<TrackedPressableProps, 'onPress'> {
  user?: Member | null;
  /** The lines hide or mask themselves, and a tap does nothing. */
  isAnonymous?: boolean;
  /** A tap does nothing either: the profile would give the whole name away. */
  isNameTruncated?: boolean;
  hideGamificationStatus?: boolean;
  imageSize?: number;
  /** The lines take all the width that is left. */
  fullWidth?: boolean;
  /** In place of opening the member's profile. */
  onPress?(): unknown;
  renderRightComponent?(user: Member): ReactNode;
}

/** A member in a row. Its children are lines of `UserCardViews`. It has no side margins: give them by `style`. */
export function BaseCardView<Member extends CardUser>({
  user,
  isAnonymous = false,
  isNameTruncated = false,
  hideGamificationStatus = false,
  imageSize = 56,
  fullWidth = true,
  disabled,
  onPress,
  renderRightComponent,
  style,
  children,
  ...rest
}: Props<Member>) {
  const dispatch = useDispatch();
  const ownVanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const isCurrentUser = !!ownVanity && ownVanity === user?.vanity;
  const person = useMemo(() => normalizePerson({ user: user ?? {} }), [user]);
  const card = useMemo(
    () => ({ user: user ?? undefined, isAnonymous, isCurrentUser, isNameTruncated }),
    [user, isAnonymous, isCurrentUser, isNameTruncated],
  );
  if (!user) return null;

  const isConcealed = isAnonymous || isNameTruncated;
  const isDisabled = disabled ?? isConcealed;

  const press = () => {
    if (isConcealed) return;
    if (onPress) onPress();
    else dispatch(navigateToUserProfileAction(user));
  };

  return (
    <UserCardViewContext value={card}>
      <TrackedPressable
        label={TOUCH.USER_CARD_CONTAINER}
        // One that leads nowhere is read as its lines, not as a dimmed link.
        role={isDisabled ? 'none' : 'link'}
        accessible={!isDisabled}
        {...rest}
        disabled={isDisabled}
        onPress={press}
        style={[styles.row, !!renderRightComponent && styles.wrapping, style]}
      >
        <View style={imageSize <= 24 ? styles.smallAvatar : styles.avatar}>
          <AvatarWithBadge
            person={person}
            size={imageSize}
            gamificationStatus={hideGamificationStatus ? undefined : user.memberStatus}
          />
        </View>
        <View style={[styles.lines, fullWidth && styles.filling]}>{children}</View>
        {renderRightComponent && <View style={styles.right}>{renderRightComponent(user)}</View>}
      </TrackedPressable>
    </UserCardViewContext>
  );
}

/** Of a first name. Where the right end leaves the lines less, in large letters, it goes below them. */
const LINES_WIDTH = 92 * Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: METRICS.SPACING_16 },
  wrapping: { flexWrap: 'wrap', rowGap: METRICS.SPACING_4 },
  avatar: { marginRight: METRICS.SPACING_16 },
  smallAvatar: { marginRight: METRICS.SPACING_8 },
  lines: { flexShrink: 1, alignItems: 'flex-start', justifyContent: 'center', gap: METRICS.SPACING_4 },
  filling: { flexGrow: 1, flexBasis: LINES_WIDTH },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    marginLeft: 'auto',
    paddingLeft: METRICS.SPACING_8,
  },
});
