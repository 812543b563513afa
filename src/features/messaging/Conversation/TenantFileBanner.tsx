/*
 * Decides whose tenant file a conversation needs, requests it, and passes its recommendations to
 * the banner. One hook derives everything from the conversation, the current user and two flags;
 * its effect dispatches the requests and its selectors read the results back from the store. The
 * component adds two automatic steps: it opens the file for a link that asks, and the request
 * sheet when the loaded file has no recommendations.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TenantProfileSelectors, TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { METRICS } from '@/theme/tokens';
import { useOwnConversation } from '../widgets/useConversationBooking';
import { RecoRezoBanner } from './RecoRezoBanner';

const { requestTenantProfile, requestTenantProfileToken } = TenantProfileSlice.actions;

/** Loads the tenant file that matters: the correspondent's for the owner of a home to let, else a priority tenant's own. */
function useTenantFile() {
  const dispatch = useDispatch();
  const { conversationId = '', conversation, memberId, isMyAd } = useOwnConversation();
  const isPriorityTenant = useTypedSelector((state) => !!CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  const hasNetwork = useFeatureFlag(NewFeaturesEnum.RECO_REZO)?.isUsed;
  const hasPack = useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK)?.isUsed;

  const correspondantId = conversation?.correspondant.uuid;
  // The member whose file is read: the correspondent on the member's own ad, otherwise the member.
  // The selectors, the requests and the navigation share this key, so they must change together.
  const memberToId = (isMyAd ? correspondantId : memberId) ?? '';
  const file = useTypedSelector((state) => TenantProfileSelectors.tenantProfileById(state, { memberToId }));
  const token = useTypedSelector((state) => TenantProfileSelectors.tenantProfileToken(state, { memberToId }));
  const isLoading = useTypedSelector((state) => TenantProfileSelectors.isTenantProfileLoading(state, { memberToId }));

  const category = conversation?.classified?.category;
  const isToLet = category === CategoryEnum.REALESTATE_RENT || category === CategoryEnum.REALESTATE_FLATSHARE;
  const areBothKnown = !!memberId && !!correspondantId;
  // Both identities must be known first, so no request goes out with the fallback id. On someone
  // else's ad, a member who is not a priority tenant loads nothing.
  const isFileNeeded = !!(hasNetwork || hasPack) && areBothKnown && isToLet && (isMyAd || isPriorityTenant);

  useEffect(() => {
    if (!isFileNeeded) return;
    // The owner goes through two passes: without a token, only the token is requested; once the
    // store holds one, the changed dependency runs the effect again and the file is requested with
    // it. A tenant asks for their own file at once, with or without a token.
    if (isMyAd && !token) dispatch(requestTenantProfileToken({ memberToId, conversationId }));
    else dispatch(requestTenantProfile({ memberToId, token }));
  }, [dispatch, isFileNeeded, isMyAd, memberToId, token, conversationId]);

  // The banner depends on the pack flag alone, while either flag is enough to load the file. With
  // only the network flag, the file is therefore loaded and no banner is shown.
  return {
    recommendations: file?.recommendations,
    isLoading,
    hasBanner: !!hasPack && isToLet && !isMyAd && isPriorityTenant,
    open() {
      if (areBothKnown) dispatch(navigateToTenantFileScreen(memberToId, token));
    },
  };
}

/** Mounted in every conversation: it also loads the file for the owner's card, and opens it for a link that asks. */
export function TenantFileBanner() {
  const { recommendations, isLoading, hasBanner, open } = useTenantFile();
  // Stays false until the file has arrived with at least one recommendation, so a link followed
  // before the load finishes takes effect afterwards.
  const shouldOpen = useNavigationParam('CONVERSATION_SCREEN', 'showRecommendations') && !!recommendations?.length;

  const openLinked = useEffectEvent(open);
  // Depends on the condition alone: a new token or a new callback does not open the file a second
  // time.
  useEffect(() => {
    if (shouldOpen) openLinked();
  }, [shouldOpen]);

  // Comes after the effect, so the file can still open for an owner, who has no banner.
  if (!hasBanner) return null;
  // The sheet's condition has three cases: no file yet gives undefined and leaves it closed, an
  // empty list opens it, and a filled list leaves it closed.
  return (
    <View style={styles.place}>
      <RecoRezoBanner
        isLoading={isLoading}
        recommendations={recommendations}
        shouldOpenRecommendationRequest={recommendations && !recommendations.length}
        navigateToTenantFileScreen={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingBottom: METRICS.SPACING_24, paddingHorizontal: METRICS.SPACING_24 },
});
