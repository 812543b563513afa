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
import { useTitledAd } from './useTitledAd';

const renderTag = (name: keyof typeof TAG_THEMES) => <Tag key={name} isSmall tagTheme={TAG_THEMES[name]} />;

export function TitleTags() {
  const { classified = {}, isMyClassified } = useClassifiedContext();
  const ad = useTitledAd();
  const isNewBuild = ad.category === CategoryEnum.REALESTATE_BUY_NEW;

  const tags = [
    classified.isTenantPackActive && renderTag('TENANT_PACK'),
    ad.isUrgent && renderTag('URGENT'),
    classified.hasSuperHost && <SuperHostTag key="host" isSmall explanation={t('superhost.tooltip')} />,
    isNewBuild && renderTag('REALESTATE_BUY_NEW'),
    ad.isPro && !isNewBuild && renderTag('PRO'),
    ad.handledBy === HandledByEnum.PRO && isMyClassified && renderTag('SELF_MANAGED'),
    isNewBuild && ad.isInvestorEligible && renderTag('INVESTOR'),
    ad.advantage && ad.advantage !== Advantage.NONE && (
      <Tag
        key="advantage"
        isSmall
        tagTheme={{ ...TAG_THEMES.ADVANTAGE, text: AdvantageUtils.getTranslation(ad.advantage) }}
        icon={<IconLogo size={16} color={COLORS.WHITE} />}
      />
    ),
    ad.isSecureBookingActivated && renderTag('SECURE_BOOKING'),
  ].filter(Boolean);

  return tags.length > 0 && <View style={styles.tags}>{tags}</View>;
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: METRICS.SPACING_8 },
});
