import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { openOrTell } from '@/links/outside/openOrTell';
import { IconCheckList } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Separator } from '@/ui/layout/Separator';
import { Notice } from '@/ui/sheet/Notice';
import { ClickableText } from '@/ui/text/ClickableText';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { proTracking, proTradeTracking } from '../../model/proTracking';
import { profileProSelectors } from '../../store/profile/profileProSelectors';
import { proT as t } from '../../texts';
import { ProfileLocation } from './locationMaps';

/** Stands in the place of a profile that is still to be filled in. */
export const Pending = () => (
  <Notice
    picture={<IconCheckList size={METRICS.GRID_64} />}
    title={t('pendingTitle')}
    titleSize="h4"
    text={t('pendingText')}
  />
);

interface MapProps {
  setMapModalVisible(isVisible: boolean): void;
}

/** What a professional has written about their work and their company. It needs a page with side margins. */
export function DashboardDescriptions({ proProfileId, setMapModalVisible }: MapProps & { proProfileId: string }) {
  const proProfile = useTypedSelector((state) => profileProSelectors.proProfileItem(state, proProfileId));
  if (!proProfile) return null;
  const { activityDescription, companyName, companyDescription, website } = proProfile;

  return (
    <View>
      {!!activityDescription && <ProfileDescription {...{ proProfile, setMapModalVisible }} />}
      {!!(companyName || companyDescription || website) && (
        <>
          <Separator />
          <CompanyDescription proProfile={proProfile} />
        </>
      )}
    </View>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" size="h6" fontWeight={600} style={styles.text}>
    {children}
  </Text>
);

function ProfileDescription({ proProfile, setMapModalVisible }: MapProps & { proProfile: ProProfile }) {
  const { activityDescription, location } = proProfile;
  return (
    <View style={styles.blocks}>
      <View style={styles.block}>
        <Heading>{t('description')}</Heading>
        <ShowMoreText
          numberOfLines={5}
          onPress={() => trackQvlEvent('pro - profile description read more', proTradeTracking(proProfile))}
          style={styles.text}
        >
          {activityDescription}
        </ShowMoreText>
      </View>
      {location && (
        <View style={styles.block}>
          <Heading>{t('location')}</Heading>
          <Text selectable style={styles.text}>
            {location.locationValue.name}
          </Text>
          <ProfileLocation location={location} setMapModalVisible={setMapModalVisible} />
          {location.radius > 0 && (
            <Text style={styles.text}>
              <Text fontWeight={600}>{t('radiusTitle')}</Text>
              {`${location.radius} km`}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

function CompanyDescription({ proProfile }: { proProfile: ProProfile }) {
  const { companyName, companyDescription, website } = proProfile;

  function visit(url: string) {
    trackQvlEvent('pro - profile website access', { button_page_origin: 'pro profile', ...proTracking(proProfile) });
    void openOrTell(url);
  }

  return (
    <View style={styles.block}>
      <Heading>{t('about')}</Heading>
      {!!companyName && (
        <Text size="h5" fontWeight={600} style={styles.text}>
          {companyName}
        </Text>
      )}
      {!!companyDescription && <Text style={styles.text}>{companyDescription}</Text>}
      {!!website && (
        <ClickableText fontWeight={600} onPress={() => visit(website)} style={styles.link}>
          {t('website')}
        </ClickableText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: METRICS.SPACING_32 },
  block: { gap: METRICS.SPACING_12 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  link: { alignSelf: 'flex-start', lineHeight: 24, color: COLORS.BRAND },
});
