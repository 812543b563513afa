import { StyleSheet, View } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { Advantage, AdvantageUtils } from '@/domain/classified/model/attributes/Advantage';
import { HandledByEnum } from '@/domain/classified/model/records/sharedFields';
import { IconLogo } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { useClassifiedContext } from '../ClassifiedContext';
import { classifiedDetailT as t } from '../texts';
import { SuperHostTag } from './explainedTags';

const tag = (name: keyof typeof TAG_THEMES) => <Tag key={name} isSmall tagTheme={TAG_THEMES[name]} />;

export function TitleTags() {
  const { classified = {}, newClassified: ad = {}, isMyClassified } = useClassifiedContext();
  const isNewBuild = ad.category === CategoryEnum.REALESTATE_BUY_NEW;

  const tags = [
    classified.isTenantPackActive && tag('TENANT_PACK'),
    ad.isUrgent && tag('URGENT'),
    classified.hasSuperHost && <SuperHostTag key="host" isSmall explanation={t('superhost.tooltip')} />,
    isNewBuild && tag('REALESTATE_BUY_NEW'),
    ad.isPro && !isNewBuild && tag('PRO'),
    ad.handledBy === HandledByEnum.PRO && isMyClassified && tag('SELF_MANAGED'),
    isNewBuild && ad.isInvestorEligible && tag('INVESTOR'),
    ad.advantage && ad.advantage !== Advantage.NONE && (
      <Tag
        key="advantage"
        isSmall
        tagTheme={{ ...TAG_THEMES.ADVANTAGE, text: AdvantageUtils.getTranslation(ad.advantage) }}
        icon={<IconLogo size={16} color={COLORS.WHITE} />}
      />
    ),
    ad.isSecureBookingActivated && tag('SECURE_BOOKING'),
  ].filter(Boolean);

  return tags.length > 0 && <View style={styles.tags}>{tags}</View>;
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: METRICS.SPACING_8 },
});
