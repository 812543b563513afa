/*
 * Shows a block that presents company values, marked with a "new" tag, with a button that opens a
 * sheet listing them. Whether the sheet is open is held here by `useSheets`, and `bind` hands that
 * state to the modal, so the surrounding form needs to know nothing of it.
 */
import { StyleSheet, View } from 'react-native';
import { IconPlus } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { useSheets } from '@/ui/sheet/useSheets';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { RichText } from '@/ui/text/RichText';
import { ProFormSection } from '../../form/ProFormSection';
import { ProProfileValuesModal } from './ProProfileValuesModal';
import { t } from './texts';

/** Announces the company's values. It neither reads nor writes the form. */
export function ProProfileValues() {
  // The type argument names the one sheet of this block; `open` and `bind` below must use the same
  // name, or the button would open something that is not drawn.
  const sheets = useSheets<'values'>();
  return (
    <View style={styles.block}>
      <Tag tagTheme={TAG_THEMES.NEW} />
      <ProFormSection title={t('title')} style={styles.section}>
        <RichText style={styles.grey}>{t('description_1')}</RichText>
        <RichText options={{ actionsById: { knowMore() {} } }} style={styles.text}>
          {t('description_2')}
        </RichText>
        <Button
          type="tertiary"
          size="medium"
          text={t('add')}
          textColor={COLORS.BLACK}
          icon={<IconPlus size={16} color={COLORS.BLACK} />}
          onPress={() => sheets.open('values')}
          style={styles.button}
          buttonStyle={styles.dashed}
        />
      </ProFormSection>
      <ProProfileValuesModal {...sheets.bind('values')} />
    </View>
  );
}

/**
 * `block` aligns its children to the start so that the tag stays as wide as its text; `section`
 * has to stretch itself to get the full width back, and the button goes back to its own width
 * inside it.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: METRICS.SPACING_8 },
  section: { alignSelf: 'stretch', gap: METRICS.SPACING_16 },
  grey: { lineHeight: 24, color: COLORS.GREY_3 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  button: { alignSelf: 'flex-start' },
  dashed: { borderStyle: 'dashed', borderColor: COLORS.BLACK },
});
