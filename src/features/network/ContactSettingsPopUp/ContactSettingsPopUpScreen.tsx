import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PotentialSponsorsSelectors } from '@/domain/network/store/PotentialSponsorsSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToFindMemberScreen } from '@/navigation/destinations/sponsorship';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { CloseButton } from '@/ui/header/CloseButton';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { ErrorNotification } from '@/ui/progress/ErrorNotification';
import { Screen } from '@/ui/screen/Screen';
import { useModal } from '@/ui/sheet/useModal';
import {
  DirectoryCard,
  FacebookFriendsCard,
  FindContactAddressBookCard,
  MailBookCard,
} from '../findContacts/contactCards';
import { t } from './texts';

/** All four ways of finding contacts. It closes as soon as fresh suggestions have come. */
export default function ContactSettingsPopUpScreen() {
  const dispatch = useDispatch();
  const leave = useLeave();
  const failure = useTypedSelector(PotentialSponsorsSelectors.statusText) ?? '';
  const errorNotice = useModal();

  useOutcome(useTypedSelector(PotentialSponsorsSelectors.statusType), {
    rejected: errorNotice.open,
    resolved() {
      errorNotice.handleClose();
      leave(NavigationActions.back());
    },
  });

  function goToDirectory() {
    dispatch(CurrentUserSlice.actions.setContactSyncTimestamps('invite'));
    dispatch(navigateToFindMemberScreen());
  }

  return (
    <Screen
      header="bar"
      left={null}
      right={<CloseButton onClose={() => dispatch(NavigationActions.back())} />}
      over={
        <ErrorNotification
          isVisible={errorNotice.isVisible}
          title={t('errortitle')}
          error={failure}
          onClose={errorNotice.handleClose}
        />
      }
    >
      <Text role="heading" size="h3" fontWeight={600} style={styles.title}>
        {t('title')}
      </Text>
      <View style={styles.cards}>
        <FacebookFriendsCard />
        <FindContactAddressBookCard />
        <DirectoryCard goToDirectory={goToDirectory} />
        <MailBookCard fromPageAnalyticsLabel="sponsor_member" />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: METRICS.SPACING_16, marginBottom: METRICS.SPACING_32, textAlign: 'center', color: COLORS.BLACK },
  cards: { gap: METRICS.SPACING_16 },
});
