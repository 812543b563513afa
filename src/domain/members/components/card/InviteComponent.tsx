import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import {
  navigateToConfirmSponsorshipAction,
  navigateToReferralRequestAction,
} from '@/navigation/destinations/sponsorship';
import { IconEmailOutline, IconPlus } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { t } from './texts';
import { UserCardViewContext } from './UserCardViewContext';

interface Props {
  /** The button then asks the member for their sponsorship instead of offering it. */
  currentUserIsPending?: boolean;
  /** Called before the screen opens; not for the button that writes to a sponsee. */
  onPress?(): unknown;
}

export function InviteComponent({ currentUserIsPending = false, onPress }: Props) {
  const dispatch = useDispatch();
  const { user, isAnonymous, isCurrentUser } = use(UserCardViewContext);
  if (!user || isAnonymous || isCurrentUser) return null;
  const { uuid = '', vanity = '', firstName = '', fullName: name = firstName } = user;

  if (user.isMySponsee) {
    return (
      <Button
        type="secondary"
        aria-label={t('accessibility.contact', { name })}
        icon={<IconEmailOutline size={16} color={COLORS.BLACK} />}
        buttonStyle={styles.square}
        onPress={() => dispatch(navigateToContactWebviewAction({ firstName, vanity }))}
      />
    );
  }

  const invite = () => {
    onPress?.();
    dispatch(
      currentUserIsPending
        ? navigateToReferralRequestAction(user)
        : navigateToConfirmSponsorshipAction({ relatedMemberId: uuid }),
    );
  };
  return (
    <Button
      aria-label={t(currentUserIsPending ? 'accessibility.askSponsorship' : 'accessibility.sponsor', { name })}
      icon={<IconPlus color={COLORS.WHITE} />}
      buttonStyle={styles.square}
      onPress={invite}
    />
  );
}

const styles = StyleSheet.create({ square: { width: METRICS.GRID_48, height: METRICS.GRID_48, paddingHorizontal: 0 } });
