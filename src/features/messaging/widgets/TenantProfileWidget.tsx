import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TenantProfileStatus } from '@/domain/tenancy/model/TenantProfile';
import { TenantProfileSelectors } from '@/domain/tenancy/store/TenantProfileSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { IconFolder } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { ConversationWidget, type WidgetProps } from './ConversationWidget';
import { conversationScreenT as t } from './texts';
import { useOwnConversation } from './useConversationBooking';

/** The correspondent's file, for the ad's owner alone. The conversation screen loads it. */
function useConversationTenantProfile() {
  const { conversation, isMyAd } = useOwnConversation();
  const memberToId = conversation?.correspondant.uuid ?? '';
  const tenantProfile = useTypedSelector((state) =>
    isMyAd ? TenantProfileSelectors.tenantProfileById(state, { memberToId }) : undefined,
  );
  const token = useTypedSelector((state) => TenantProfileSelectors.tenantProfileToken(state, { memberToId }));
  const hasTenantFiles = !!useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK_V1)?.isUsed;
  return { conversation, tenantProfile, token, hasTenantFiles, count: tenantProfile?.recommendations?.length ?? 0 };
}

/** Records the view whenever there is a file to show, be it drawn or not. */
export function useTenantProfileWidget() {
  const { tenantProfile, hasTenantFiles, count } = useConversationTenantProfile();
  const hasRecommendations = !!useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK)?.isUsed;
  const isDisplayable =
    (hasRecommendations && count > 0) || (hasTenantFiles && tenantProfile?.status === TenantProfileStatus.COMPLETED);

  useEffect(() => {
    if (!isDisplayable) return;
    trackQvlEvent('messaging - shared recommendations - widget viewed', { recommendation_category: 'rent' });
  }, [isDisplayable]);

  return { isDisplayable, component: TenantProfileWidget };
}

export function TenantProfileWidget(frame: WidgetProps) {
  const dispatch = useDispatch();
  const { conversation, tenantProfile, token, hasTenantFiles, count } = useConversationTenantProfile();
  const memberId = tenantProfile?.mainTenant?.memberId;
  if (!memberId) return null;

  const wording = hasTenantFiles ? 'tenantProfile' : 'linkedRecommendations_tenant';
  return (
    <ConversationWidget
      {...frame}
      text={t(`systemMessage.${wording}.text`, { name: conversation?.correspondant.firstName ?? '', count })}
      actionComponent={() => (
        <FullWidthButton
          text={t(`systemMessage.${wording}.action`)}
          icon={<IconFolder size={15} color={COLORS.WHITE} backgroundColor={COLORS.TRANSPARENT} />}
          // Only with its token is the file read again: the tenant may have completed it since.
          onPress={() => dispatch(navigateToTenantFileScreen(memberId, token))}
          buttonStyle={styles.button}
        />
      )}
    />
  );
}

// On a narrow phone its text needs the whole width to stay on one line.
const styles = StyleSheet.create({ button: { paddingHorizontal: METRICS.SPACING_4 } });
