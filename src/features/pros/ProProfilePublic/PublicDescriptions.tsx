import { StyleSheet, View } from 'react-native';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ProSectionTitle } from '@/domain/pros/components/ProSectionTitle';
import { proT } from '@/domain/pros/texts';
import { openOrTell } from '@/links/outside/openOrTell';
import { COLORS, METRICS } from '@/theme/tokens';
import { ClickableText } from '@/ui/text/ClickableText';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { LabelledFact } from './LabelledFact';
import { t } from './texts';

const About = ({ title, text }: { title: string; text?: string }) => (
  <View style={styles.block}>
    <ProSectionTitle>{title}</ProSectionTitle>
    {!!text && (
      <ShowMoreText numberOfLines={7} style={styles.text}>
        {text}
      </ShowMoreText>
    )}
  </View>
);

export function PublicDescriptions({ proProfile, userName }: { proProfile: ProProfile; userName: string }) {
  const { activityDescription, companyName, companyDescription, siren, website } = proProfile;
  return (
    <View style={styles.blocks}>
      <About title={t('aboutPro', { name: userName })} text={activityDescription} />
      {!!companyName && <About title={t('aboutCompanyName', { name: companyName })} text={companyDescription} />}
      {!!(siren || website) && (
        <View style={styles.block}>
          {!!siren && <LabelledFact label={t('siret')} value={siren} />}
          {!!website && (
            <ClickableText fontWeight={600} onPress={() => void openOrTell(website)} style={styles.link}>
              {proT('website')}
            </ClickableText>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: METRICS.SPACING_24 },
  block: { gap: METRICS.SPACING_12 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  link: { alignSelf: 'flex-start', lineHeight: 24, color: COLORS.BRAND },
});
