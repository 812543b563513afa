import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDeepEqual } from '@/core/isDeepEqual';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PhoneInput } from '@/forms/phone/PhoneInput';
import { translate } from '@/i18n/translate';
import { METRICS } from '@/theme/tokens';
import type { EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { CheckedSheet } from '../../sheets/CheckedSheet';
import { SheetForm } from '../../sheets/SheetForm';
import { useDraft } from '../../sheets/useDraft';
import { phoneSheetT as t } from './texts';

interface Entry {
  /** The national part. */
  number?: string | null;
  /** Digits, without the plus. */
  countryCode?: string | null;
}

export interface PhoneValue extends Entry {
  /** The number is the profile's, and not the ad's before it is confirmed. */
  isProposed?: boolean;
  isPhoneNumberHidden?: boolean;
  isSmsNotificationEnabled?: boolean;
  /** Only in a value that comes from the sheet. */
  shouldUpdateProfile?: boolean;
}

export interface PhoneOptions {
  /** True by default. */
  isPhoneVisibleOptionAvailable?: boolean;
  isSmsNotificationOptionAvailable?: boolean;
}

interface Props extends EditSheetProps, PhoneOptions {
  value?: PhoneValue | null;
  onChange(phone: PhoneValue): void;
}

const entryOf = (phone?: Entry | null): Entry => ({ number: phone?.number, countryCode: phone?.countryCode });

/** A number, and what is done with it. A choice that isn't offered is handed on as it stands. */
export function PhoneModal(props: Props) {
  const { title, icon, ref, value, onChange } = props;
  const { isPhoneVisibleOptionAvailable = true, isSmsNotificationOptionAvailable } = props;
  const hasProfilePhone = useTypedSelector((state) => !!CurrentUserSelectors.phone(state)?.number);
  // A number that is erased takes its country and this choice out of the value: they hold for the next one.
  const [countryCode] = useDraft(value?.countryCode, Boolean);
  const [isHidden, setHidden] = useDraft(value?.isPhoneNumberHidden, (isNowHidden) => isNowHidden !== undefined);
  const [wantsSms, setWantsSms] = useDraft(value?.isSmsNotificationEnabled ?? !!value?.number);
  // Unlike the others, this choice starts again with each value.
  const [profileSaving, setProfileSaving] = useState({ value, isWanted: true });
  if (!isDeepEqual(profileSaving.value, value)) setProfileSaving({ value, isWanted: true });

  function confirm(entry: Entry) {
    onChange({
      ...entry,
      isPhoneNumberHidden: !!isHidden,
      shouldUpdateProfile: profileSaving.isWanted && !hasProfilePhone,
      isSmsNotificationEnabled: wantsSms,
    });
  }

  return (
    <CheckedSheet
      ref={ref}
      title={title}
      icon={icon}
      value={value?.number ? entryOf(value) : { countryCode }}
      onConfirm={confirm}
    >
      {(entry) => (
        <SheetForm onConfirm={entry.confirm}>
          <PhoneInput
            autoFocus
            autoCorrect={false}
            returnKeyType="next"
            // A browser only knows the older prop.
            submitBehavior="submit"
            blurOnSubmit={false}
            aria-label={translate('profildetailscreen:categories.contactInfos.phone')}
            countryCodeInputPlaceholder={translate('profildetailscreen:categories.contactInfos.phonecode')}
            phoneNumberPlaceHolder={translate('profildetailscreen:categories.contactInfos.phone')}
            value={entry.value}
            hasError={entry.hasError}
            errorText={entry.errorMessage}
            onChange={(typed) => entry.change(entryOf(typed))}
          />
          <View style={styles.choices}>
            {isPhoneVisibleOptionAvailable && (
              <Checkbox label={t('visibility')} isActive={!isHidden} onPress={(isVisible) => setHidden(!isVisible)} />
            )}
            {!hasProfilePhone && (
              <Checkbox
                label={t('description')}
                isActive={profileSaving.isWanted}
                onPress={(isWanted) => setProfileSaving({ value, isWanted })}
              />
            )}
            {isSmsNotificationOptionAvailable && (
              <Checkbox label={t('smsOption')} isActive={wantsSms} onPress={setWantsSms} />
            )}
          </View>
        </SheetForm>
      )}
    </CheckedSheet>
  );
}

const styles = StyleSheet.create({ choices: { gap: METRICS.SPACING_24, paddingVertical: METRICS.SPACING_8 } });
