import { StyleSheet } from 'react-native';
import { logger } from '@/core/logger';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { proTradeTracking } from '@/domain/pros/model/proTracking';
import { publicAddress } from '@/links/addresses/publicAddress';
import { share } from '@/platform/sharing/share';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Column } from '@/ui/layout/Column';
import { sharingT as t } from './texts';

const CAMPAIGN = '?utm_source=app&utm_medium=virality&utm_campaign=share.proReviewRequestLink';

/** A link to the profile, for customers who aren't found among the members. */
export function ProProfileSharing({ proProfileId, proProfile }: { proProfileId: string; proProfile?: ProProfile }) {
  function openShareMenu() {
    trackQvlEvent('pro - review demand link', {
      id_pro: proProfileId,
      activity_category: proProfile?.activityCategory ?? '',
      ...proTradeTracking(proProfile),
    });
    const url = publicAddress('next__ui__profiles__profileId', { profileId: proProfileId }) + CAMPAIGN;
    share
      .throughMenu({ title: t('modalTitle'), url, subject: t('subject'), message: t('message') })
      .catch((error) => logger.warn('The review link was not shared', error));
  }

  return (
    <Column gap={METRICS.SPACING_16}>
      <Text role="heading" size="h2" fontWeight={600} style={styles.title}>
        {t('title')}
      </Text>
      <Text style={styles.text}>{t('text')}</Text>
      <FullWidthButton text={t('askVia')} label="PROPROFILE_SHARING_ASK_VIA" onPress={openShareMenu} />
    </Column>
  );
}

const styles = StyleSheet.create({ title: { color: COLORS.BLACK }, text: { lineHeight: 24, color: COLORS.BLACK } });
