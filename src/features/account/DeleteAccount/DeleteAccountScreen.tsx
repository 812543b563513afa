import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  DeleteAccountSelectors,
  DeleteAccountSlice,
  type DeletionReason,
} from '@/domain/members/store/DeleteAccountSlice';
import { RadioButtonGroup } from '@/forms/choice/RadioButtonGroup';
import { TextInput } from '@/forms/text/TextInput';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Screen } from '@/ui/screen/Screen';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { t } from './texts';

const REASONS = [
  ['multiple_account', 'why.twoAccounts'],
  ['too_many_emails', 'why.tooManyMails'],
  ['other', 'why.other'],
] as const;

export default function DeleteAccountScreen() {
  const dispatch = useDispatch();
  const isFetching = useTypedSelector(DeleteAccountSelectors.isFetching);
  const [reason, setReason] = useState<DeletionReason['reason']>();
  const [details, setDetails] = useState('');
  const [isConfirmed, setIsConfirmed] = useState(false);

  function submit() {
    if (!reason) return;
    trackQvlEvent('settings - delete account attempted');
    dispatch(
      DeleteAccountSlice.actions.requestDeleteAccount(reason === 'other' && details ? { reason, details } : { reason }),
    );
  }

  return (
    <Screen
      title={t('title')}
      footer={
        <FullWidthButton
          type="warning"
          text={t('deleteButton')}
          isLoading={isFetching}
          isDisabled={!reason || !isConfirmed || isFetching}
          onPress={submit}
        />
      }
    >
      <Text role="heading" size={18} fontWeight={600} style={styles.heading}>
        {t('why.title')}
      </Text>
      <View role="radiogroup" aria-label={t('why.title')}>
        <RadioButtonGroup.Group value={reason} onChange={setReason}>
          {REASONS.map(([value, key]) => (
            <RadioButtonGroup.Button key={value} value={value} text={t(key)} style={styles.reason} />
          ))}
        </RadioButtonGroup.Group>
      </View>
      {reason === 'other' && (
        <>
          <View style={styles.detailsTitle}>
            <Text size="small" fontWeight={600} style={styles.black}>
              {t('why.reasonField.title')}
            </Text>
            <Tag isSmall tagTheme={TAG_THEMES.OPTIONAL} />
          </View>
          <TextInput
            aria-label={t('why.reasonField.title')}
            placeholder={t('why.reasonField.placeholder')}
            value={details}
            onChangeText={setDetails}
            editable={!isFetching}
            multiline
            scrollEnabled={false}
            textAlignVertical="top"
            RNtextInputStyle={styles.details}
          />
        </>
      )}

      <Text role="heading" size={18} fontWeight={600} style={[styles.heading, styles.lastCheck]}>
        {t('oneLastCheck.title')}
      </Text>
      <Text size="small" style={styles.body}>
        {t('oneLastCheck.body')}
      </Text>
      <Checkbox label={t('oneLastCheck.confirmationCheckbox')} isActive={isConfirmed} onPress={setIsConfirmed} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  black: { color: COLORS.BLACK },
  heading: { marginBottom: METRICS.SPACING_12, lineHeight: 24, color: COLORS.BLACK },
  reason: { minHeight: METRICS.GRID_44 },
  detailsTitle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    marginVertical: METRICS.SPACING_12,
  },
  details: { minHeight: 100 },
  lastCheck: { marginTop: METRICS.SPACING_32 },
  body: { marginBottom: METRICS.SPACING_20, lineHeight: 22, color: COLORS.NEUTRAL_DARK_GRAY },
});
