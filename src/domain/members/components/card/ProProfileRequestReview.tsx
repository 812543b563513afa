import { use, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { IconCheck, IconEmailOutline } from '@/theme/icons/icons';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { ICON_ONLY_WIDTH } from '@/ui/button/Button';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { t } from './texts';
import { UserCardViewContext, type CardUser } from './UserCardViewContext';

const duration = METRICS.ANIMATE_SHORT;

/** Draws one of two states. The one that leaves has shrunk away before the other grows in. */
function Swap({ state, children }: { state: boolean; children(shown: boolean): ReactNode }) {
  const [shownState, setShownState] = useState(state);
  const isLeaving = shownState !== state;
  const presence = useSharedValue(0);

  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, { duration }));
    if (!isLeaving) return;
    const timer = setTimeout(() => setShownState(state), duration);
    return () => clearTimeout(timer);
  }, [isLeaving, state, presence]);
  const growStyle = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ scale: (1 + presence.get()) / 2 }],
  }));

  return (
    <Animated.View style={[styles.box, isLeaving && styles.leaving, growStyle]}>{children(shownState)}</Animated.View>
  );
}

interface Props {
  hasPendingReviewRequest?: boolean;
  hasRightButtonTransparentBackground?: boolean;
  onPress(user: CardUser): unknown;
}

/** The button that asks the card's member for a review, or a check mark once they have been asked. */
export function ProProfileRequestReview({
  hasPendingReviewRequest = false,
  hasRightButtonTransparentBackground: isTransparent = false,
  onPress,
}: Props) {
  const { user = {}, isAnonymous } = use(UserCardViewContext);
  const name = isAnonymous ? t('anonymous') : (user.firstName ?? '');

  return (
    // A recycled row starts afresh, rather than with the state of the member it showed before.
    <Swap key={user.vanity} state={hasPendingReviewRequest}>
      {(isAsked) =>
        isAsked ? (
          <View style={styles.check}>
            <IconCheck size={scale(18)} color={COLORS.BRAND} aria-label={t('accessibility.reviewAsked', { name })} />
          </View>
        ) : (
          <FullWidthButton
            type={isTransparent ? 'tertiary' : 'primary'}
            label="USER_CARD_PROPROFILE_REQUEST_REVIEW"
            aria-label={t('accessibility.askReview', { name })}
            icon={<IconEmailOutline size={22} color={isTransparent ? COLORS.BRAND : COLORS.WHITE} />}
            onPress={() => onPress(user)}
          />
        )
      }
    </Swap>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', minWidth: ICON_ONLY_WIDTH },
  leaving: { pointerEvents: 'none' },
  check: { padding: METRICS.SPACING_16 },
});
