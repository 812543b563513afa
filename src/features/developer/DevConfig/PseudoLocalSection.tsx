/*
 * Wraps the pseudo-locale switch in a titled section and passes its value and change handler
 * straight through, so the choice stays in the page's form until it is saved.
 */
import { StyleSheet, View } from 'react-native';
import { IconEdit } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { Section } from '@/ui/screen/Section';
import { ControlledToggleSwitch } from '@/ui/toggle/ControlledToggleSwitch';
import type { SectionProps } from './DevConfigForm';
import { t } from './texts';

export function PseudoLocalSection({ value, onChange }: SectionProps<'isPseudoLocaleUsed'>) {
  return (
    <Section icon={<IconEdit size={20} />} title={t('pseudo.title')} hasSeparator>
      <View style={styles.pseudo}>
        <ControlledToggleSwitch
          label={t('pseudo.title')}
          desc={t('pseudo.description')}
          value={value}
          onToggle={onChange}
        />
      </View>
    </Section>
  );
}

/**
 * Only this step comes from the scaled set; the larger one subtracted below is read from `METRICS`
 * itself.
 */
const { SPACING_8 } = METRICS.SCALED;

const styles = StyleSheet.create({
  // The switch brings a margin of its own below it.
  pseudo: { marginTop: SPACING_8, marginBottom: SPACING_8 - METRICS.SPACING_24 },
});
