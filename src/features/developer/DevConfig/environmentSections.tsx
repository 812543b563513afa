/*
 * Edits the two parts of the form that decide where requests go and with which credentials. Both
 * sections are controlled: each keystroke sends the parent a whole new part, with the untouched
 * key copied over. The platform can be set by typing a URL or by picking an environment from a
 * bottom sheet, and the two interact: a pick replaces the URL, while typing leaves the environment
 * as it is.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { config, type EnvName } from '@/core/environment/config';
import type { TextEntryHandle } from '@/forms/text/TextEntry';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { IconEdit, IconTablet } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { Section } from '@/ui/screen/Section';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useModal } from '@/ui/sheet/useModal';
import type { SectionProps } from './DevConfigForm';
import { t } from './texts';

// No autofill: the phone would offer the member's own password.
const VERBATIM_PROPS = {
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'off',
  returnKeyType: 'next',
  submitBehavior: 'submit',
} as const satisfies TextInputProps;

export function PlatformSection({ value, onChange }: SectionProps<'platform'>) {
  const { isVisible, open, handleClose } = useModal();
  // One entry for each configured environment. The cast is needed because `Object.keys` returns
  // plain strings.
  const items = (Object.keys(config.envByName) as EnvName[]).map((env) => ({
    text: env,
    action() {
      // Name and URL change together, so a URL typed for the previous environment is not carried
      // over to the new one.
      onChange({ env, url: config.envByName[env].qvl.url });
      handleClose();
    },
  }));

  return (
    <Section icon={<IconTablet size={20} />} title={t('platform.title')} hasSeparator>
      <View style={styles.platform}>
        <TextInput
          {...VERBATIM_PROPS}
          label={t('platform.platformUrl')}
          value={value.url}
          onChangeText={(url) => onChange({ ...value, url })}
          style={styles.url}
        />
        <Button text="Env" onPress={open} />
      </View>
      <BottomSheetActions isVisible={isVisible} onClose={handleClose} title={t('platform.title')} items={items} />
    </Section>
  );
}

export function UserSection({ value, onChange }: SectionProps<'user'>) {
  // Lets the return key in the user name field move on to the password. With `submitBehavior` set
  // to submit, the first field does not blur by itself, so the keyboard can stay up in between.
  const passwordInput = useRef<TextEntryHandle>(null);
  return (
    <Section icon={<IconEdit size={20} />} title={t('user.title')} hasSeparator>
      <TextInput
        {...VERBATIM_PROPS}
        label={t('user.user')}
        value={value.username}
        onChangeText={(username) => onChange({ ...value, username })}
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <TextInput
        {...VERBATIM_PROPS}
        ref={passwordInput}
        secureTextEntry
        label={t('user.password')}
        value={value.password}
        onChangeText={(password) => onChange({ ...value, password })}
        style={styles.password}
      />
    </Section>
  );
}

const { SPACING_12, SPACING_24 } = METRICS.SCALED;

const styles = StyleSheet.create({
  platform: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING_12 },
  url: { flex: 1, minWidth: 0 },
  password: { marginTop: SPACING_24 },
});
