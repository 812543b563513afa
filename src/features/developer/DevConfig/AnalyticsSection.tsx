/*
 * Shows the analytics id in a text field that is always disabled, so the section takes a value and
 * has no change handler.
 */
import { TextInput } from '@/forms/text/TextInput';
import { IconAnalytics } from '@/theme/icons/icons';
import { Section } from '@/ui/screen/Section';
import { t } from './texts';

export function AnalyticsSection({ value }: { value: string }) {
  return (
    <Section icon={<IconAnalytics size={20} />} title={t('analyticsId.title')} hasSeparator>
      <TextInput label={t('analyticsId.title')} value={value} isDisabled multiline />
    </Section>
  );
}
