import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ProfileDetailsSlice } from '@/domain/members/store/ProfileDetailsSlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { IconContact } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { CloseButton } from '@/ui/header/CloseButton';
import { Screen } from '@/ui/screen/Screen';
import { Notice } from '@/ui/sheet/Notice';
import { t } from './texts';

/** A new name sends the member back to validation: they are asked first. The form underneath tells how the save went. */
export default function ProfilDetailsConfirmPopUp() {
  const dispatch = useDispatch();
  const { user, formId } = useNavigation<'PROFIL_DETAILS_CONFIRM_POPUP'>().state.params ?? {};
  // While the page slides away, a second press would close the form too.
  const [hasAnswered, setHasAnswered] = useState(false);

  function answer({ isConfirmed = false } = {}) {
    if (hasAnswered) return;
    setHasAnswered(true);
    if (isConfirmed && user) dispatch(ProfileDetailsSlice.actions.update({ user, formId }));
    dispatch(NavigationActions.back());
  }

  return (
    <Screen
      header="bar"
      left={<CloseButton onClose={answer} />}
      scrolls={false}
      footer={
        <>
          <FullWidthButton
            text={t('confirm')}
            label={TOUCH.PROFIL_DETAILS_CONFIRM_UPDATE}
            onPress={() => answer({ isConfirmed: true })}
          />
          <FullWidthButton
            type="tertiary"
            text={t('cancel')}
            label={TOUCH.PROFIL_DETAILS_CANCEL_UPDATE}
            onPress={() => answer()}
          />
        </>
      }
    >
      <View style={styles.middle}>
        <Notice
          picture={<IconContact size={44} color={COLORS.BRAND} />}
          title={t('title')}
          titleSize="h4"
          text={t('description')}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
