import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { IdentityEmail } from '@/domain/account/model/AuthenticationSettings';
import { isSameAddress } from '@/domain/account/model/isSameAddress';
import {
  AuthenticationSettingsSelectors,
  AuthenticationSettingsSlice,
} from '@/domain/account/store/AuthenticationSettingsSlice';
import { navigateToEditEmailScreen } from '@/navigation/destinations/security';
import { IconInformation, IconPlus } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useForeground } from '@/ui/hooks/useForeground';
import { ListLoader } from '@/ui/list/ListLoader';
import { Screen } from '@/ui/screen/Screen';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useSheets } from '@/ui/sheet/useSheets';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { EmailRow } from './EmailRow';
import { OptionsModal } from './OptionsModal';
import { t } from './texts';

const { clearSetSettingsStatus, getSettingsRequest } = AuthenticationSettingsSlice.actions;

export default function EmailsSettingsScreen() {
  const dispatch = useDispatch();
  const knownEmails = useTypedSelector(AuthenticationSettingsSelectors.settings)?.emails;
  const emails = knownEmails ?? [];
  const mainAddress = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.email);
  const isSending = useTypedSelector(AuthenticationSettingsSelectors.isSending);
  const sheets = useSheets<'info' | 'options'>();
  const [chosenEmail, setChosenEmail] = useState<IdentityEmail>();

  const isMain = ({ value }: IdentityEmail) => isSameAddress(value, mainAddress);
  const sortedEmails = [...emails.filter(isMain), ...emails.filter((email) => !isMain(email))];

  function refresh() {
    // Each change sends the whole list: a second one, or an older reading, would undo the one under way.
    if (isSending) return;
    dispatch(clearSetSettingsStatus());
    // An address may have been verified from its mail meanwhile, or added on the site: the next change would delete it.
    if (knownEmails) dispatch(getSettingsRequest());
  }
  useDidFocus(refresh);
  // The form for another address may cover the list then.
  useForeground(refresh);

  function addEmail() {
    trackQvlEvent('settings - emails clicked');
    if (!isSending) dispatch(clearSetSettingsStatus());
    dispatch(navigateToEditEmailScreen());
  }

  function openOptions(email: IdentityEmail) {
    setChosenEmail(email);
    sheets.open('options');
  }

  return (
    <Screen
      title={t('title')}
      over={
        <>
          <NoticeSheet {...sheets.bind('info')} title={t('addButton')} text={t('info')} />
          {chosenEmail && <OptionsModal {...sheets.bind('options')} email={chosenEmail} />}
        </>
      }
    >
      <View role="list" style={styles.list}>
        {sortedEmails.map((email) => (
          <EmailRow
            key={email.id}
            email={email}
            isMain={isMain(email)}
            isSending={isSending}
            onPressOptions={() => openOptions(email)}
          />
        ))}
      </View>
      <View style={styles.addRow}>
        <RipplePressable onPress={addEmail} style={styles.add}>
          <IconPlus size={16} color={COLORS.BRAND} />
          <Text fontWeight={600} style={styles.addText}>
            {t('addButton')}
          </Text>
        </RipplePressable>
        <RipplePressable
          aria-label={t('moreInformation')}
          android_ripple={{ borderless: true, radius: 24 }}
          onPress={() => sheets.open('info')}
          style={styles.info}
        >
          <IconInformation size={16} color={COLORS.GREY_3} />
        </RipplePressable>
      </View>
      {isSending && <ListLoader />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: -METRICS.SPACING_16 },
  addRow: { flexDirection: 'row', alignItems: 'center' },
  add: { flex: 1, minHeight: METRICS.GRID_64, flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  addText: { flexShrink: 1, color: COLORS.BRAND },
  info: { padding: METRICS.SPACING_12, marginRight: -METRICS.SPACING_12 },
});
