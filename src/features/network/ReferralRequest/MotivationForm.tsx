import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ReferralRequestSelectors } from '@/domain/network/store/ReferralRequestSlice';
import { TextInput } from '@/forms/text/TextInput';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { t } from './texts';

const minLength = 30;
const maxLength = 150;

interface Props {
  isLocked: boolean;
  /** The uuid of the member to whom the request goes, once it is known. */
  recipient?: string;
  onSend(motivation: string): void;
}

export function MotivationForm({ isLocked, recipient, onSend }: Props) {
  const isSending = useTypedSelector((state) => ReferralRequestSelectors.isFetching(state, recipient));
  const [motivation, setMotivation] = useState('');
  const [hasError, setHasError] = useState(false);

  const isTooShort = motivation.length < minLength || !motivation.trim();

  function change(text: string) {
    setMotivation(text);
    setHasError(false);
  }

  return (
    <View style={styles.form}>
      <TextInput
        value={motivation}
        label={t('label')}
        placeholder={t('placeholder')}
        placeholderTextColor={COLORS.GREY_3}
        helpText={hasError ? undefined : t('helpText', { minLength })}
        hasError={hasError}
        errorText={t('lengthError', { minLength })}
        keepsMessageRoom
        multiline
        maxLength={maxLength}
        editable={!isSending && !isLocked}
        autoCapitalize="sentences"
        autoCorrect
        onChangeText={change}
        RNtextInputStyle={styles.field}
      />
      <FullWidthButton
        text={t('sendbutton')}
        label={TOUCH.SEND}
        isLoading={isSending}
        isDisabled={isSending || isLocked || !recipient}
        onPress={() => (isTooShort ? setHasError(true) : onSend(motivation))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: METRICS.SPACING_16 },
  field: { height: 100, textAlignVertical: 'top' },
});
