import { StyleSheet, View } from 'react-native';
import { FRANCE_PHONE_CODE } from '@/forms/country/countries';
import { mergeNationalNumberAndCountryCode } from '@/forms/phone/mergeNationalNumberAndCountryCode';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { RecommendationStatus } from '../Card';
import { cardInput, CardValue } from '../cardInput';
import { cardT } from '../texts';
import { PhoneModal, type PhoneOptions, type PhoneValue } from './PhoneModal';
import { phoneCardT as t } from './texts';

/** The field joins the code and the number as they are, and the servers take no spaces or dots. */
function cleanPhone(phone: PhoneValue): PhoneValue {
  const { countryCode, isSmsNotificationEnabled } = phone;
  const number = phone.number?.replace(/[\s.()-]/g, '');
  if (!number) return { isSmsNotificationEnabled };
  return { ...phone, countryCode: countryCode || FRANCE_PHONE_CODE, number: number.replace(/^0/, '') };
}

const formatPhone = (phone?: PhoneValue | null) => mergeNationalNumberAndCountryCode(phone?.number, phone?.countryCode);
const adPhoneText = (phone?: PhoneValue | null) => (phone?.isProposed ? undefined : formatPhone(phone));

export const PhoneCardInput = cardInput<PhoneValue, PhoneOptions>({
  renderValue: ({ value, isPhoneVisibleOptionAvailable = true }) => (
    <>
      <CardValue>{adPhoneText(value)}</CardValue>
      {value?.isProposed && (
        <CardValue>{t('proposal', { phone: formatPhone(value)?.replace(/ /g, '\u00a0') })}</CardValue>
      )}
      {isPhoneVisibleOptionAvailable && !!adPhoneText(value) && (
        <ChoiceLine
          title={t('visibilityPlaceholder')}
          text={t(value?.isPhoneNumberHidden ? 'visibilityValueOff' : 'visibilityValueOn')}
        />
      )}
      {value?.isSmsNotificationEnabled && (
        <ChoiceLine title={t('smsSectionTitle')} text={t('smsNotificationEnabled')} />
      )}
    </>
  ),
  cardProps: ({ value }) => ({
    recommendationStatus: RecommendationStatus.RECOMMENDED,
    buttonLabel: cardT(adPhoneText(value) ? 'edit' : 'add'),
  }),
  renderSheet: (props, ref) => (
    <PhoneModal {...props} ref={ref} onChange={(phone) => props.onChange(cleanPhone(phone))} />
  ),
});

function ChoiceLine({ title, text }: { title: string; text: string }) {
  return (
    <View>
      <Text fontWeight={600} style={styles.title}>
        {title}
      </Text>
      <CardValue>{text}</CardValue>
    </View>
  );
}

const styles = StyleSheet.create({ title: { lineHeight: 24, color: COLORS.BLACK } });
