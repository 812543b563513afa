import { StyleSheet } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TopTabs } from '@/navigation/tabs/TopTabs';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Header, TITLE_FONT } from '@/ui/header/Header';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { onInviteUser } from './onInviteUser';
import { sponsorCenterT as t } from './texts';

function InviteAction() {
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  return (
    <TrackedTouchableOpacity
      label={TOUCH.SHARE_INVITE_CONTACT}
      onPress={() => onInviteUser(member?.firstName, member?.vanity)}
      style={styles.invite}
    >
      <Text fontWeight={600} maxFontSizeMultiplier={TITLE_FONT.maxFontSizeMultiplier} style={styles.inviteText}>
        {t('invite')}
      </Text>
    </TrackedTouchableOpacity>
  );
}

/** The "Members" tab: sponsorships on one side, the directory on the other. */
export default function SponsorCenterFlow() {
  return (
    <ScreenFrame>
      <Header title={t('title')} right={<InviteAction />} />
      <TopTabs
        look="equal"
        tabs={[
          { route: 'POTENTIAL_REFEREES_SCREEN', label: t('sponsoring') },
          { route: 'FIND_MEMBER_SCREEN', label: t('findSponsor') },
        ]}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  invite: { padding: METRICS.SPACING_12 },
  inviteText: { color: COLORS.BRAND },
});
