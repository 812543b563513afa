import { StyleSheet } from 'react-native';
import { bookingDetailT as t } from '@/domain/bookings/texts';
import { URLS } from '@/links/addresses/URLS';
import { openOrTell } from '@/links/outside/openOrTell';
import { COLORS } from '@/theme/tokens';
import { Accordion } from '@/ui/carousel/Accordion';
import { Section } from '@/ui/screen/Section';
import { RichText } from '@/ui/text/RichText';

const LEGAL_LINKS = {
  actionsById: { impotsgouv: () => openOrTell(URLS.IMPOTS_GOUV), urssaf: () => openOrTell(URLS.URSSAF) },
};

export function BookingLegals() {
  return (
    <Section hasSeparator>
      <Accordion
        label={t('legalsTitle')}
        size={18}
        duration={0}
        enableAutoSizing
        iconProps={{ size: 24, color: COLORS.BLACK }}
      >
        <RichText options={LEGAL_LINKS} style={styles.text}>
          {t('legalsDescription')}
        </RichText>
      </Accordion>
    </Section>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 24, color: COLORS.BLACK } });
