import { StyleSheet, View } from 'react-native';
import { URLS } from '@/links/addresses/URLS';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { checkAndOpenURL } from '@/links/outside/checkAndOpenURL';
import { Alert } from '@/platform/dialogs/Alert';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ClickableText } from '@/ui/text/ClickableText';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { t } from './texts';

/** Its text may end in the space before the next word, which must not be underlined. */
function DocumentLink({ text, url }: { text: string; url: string }) {
  const open = () => checkAndOpenURL(url).catch((error: Error) => Alert.alert(error.message));
  return (
    <>
      <ClickableText style={styles.link} onPress={open}>
        {text.trimEnd()}
      </ClickableText>{' '}
    </>
  );
}

export function Acceptance({ isAccepted, onChange }: { isAccepted: boolean; onChange(isAccepted: boolean): void }) {
  const sentence = [t('more1'), t('more2'), t('more3'), t('more4')].join('').trim();

  return (
    <View style={styles.row}>
      <Checkbox aria-label={sentence} isActive={isAccepted} onPress={onChange} />
      <Text style={styles.sentence}>
        {t('more1')}
        <DocumentLink text={t('more2')} url={URLS.CGU} />
        {t('more3')}
        <DocumentLink text={t('more4')} url={WEBVIEWS.PRIVACY_POLICY} />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    padding: METRICS.SPACING_16,
    borderWidth: 1,
    borderColor: COLORS.PAPER_4,
    borderRadius: METRICS.GRID_12,
  },
  sentence: { flex: 1, lineHeight: 24, color: COLORS.BLACK },
  link: { color: COLORS.BRAND, textDecorationLine: 'underline' },
});
