import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { ClassifiedOwnerProProfileSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToProProfilePublicScreen } from '@/navigation/destinations/proProfile';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { t as tagT } from '@/ui/tag/texts';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { useClassifiedContext } from '../ClassifiedContext';
import { useClassifiedDetailContext } from '../ClassifiedDetailContext';
import { RuledSection } from '../RuledSection';

function cardMemberOf(user?: User, profile?: ProProfile) {
  if (!user || profile?.type !== 'company') return user;
  // An avatar prefers `picture` to `face`, so the logo replaces both.
  const logo = profile.companyLogo;
  return { ...user, fullName: profile.companyName || user.fullName, face: logo, picture: logo, hasPicture: !!logo };
}

/** The professional profile that an ad belongs to. It asks for it each time that it is shown. */
export function ClassifiedProProfileSummarySection() {
  const dispatch = useDispatch();
  const { classified = {}, newClassified: ad, isMyClassified } = useClassifiedContext();
  const { modalManager } = useClassifiedDetailContext();
  const { proProfileId, uuid, slug, user } = classified;
  const isOn = useFeatureFlag(NewFeaturesEnum.PROFESSIONAL_PROFILE_MVP)?.isUsed;
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  // A request drops the profile that is held, so there is none while it waits, or after it has failed.
  const profile = useTypedSelector((state) => ClassifiedOwnerProProfileSelectors.ownerProProfile(state, ad?.slug));
  const cardMember = useMemo(() => cardMemberOf(user, profile), [user, profile]);

  useEffect(() => {
    if (!proProfileId || !uuid || !slug) return;
    dispatch(ClassifiedDetailsSlice.actions.getClassifiedOwnerProProfile({ slug, uuid, proProfileId }));
  }, [dispatch, proProfileId, uuid, slug]);

  if (!isOn || !profile || !proProfileId) return null;
  const isAnonymous = !!classified.isTenantPackActive && !isPriorityTenant && !isMyClassified;

  const press = () => {
    if (classified.category === CategoryEnum.REALESTATE_BUY_NEW) return;
    if (isAnonymous) return modalManager?.open('tenantPack');
    trackQvlEvent('pro - profile page viewed', {
      button_page_origin: 'ad',
      id_pro: proProfileId,
      activity_category: profile.activityCategory,
    });
    dispatch(navigateToProProfilePublicScreen(proProfileId, { trackingOrigin: 'ad' }));
  };

  return (
    <TrackedTouchableOpacity role="link" label={TOUCH.PRO_PROFILE_SCREEN} onPress={press}>
      <RuledSection
        title={[tagT('pro'), profile.title].filter(Boolean).join(' - ')}
        tagComponent={<Tag isSmall tagTheme={TAG_THEMES.QVL_PRO} />}
      >
        <BaseCardView user={cardMember} isAnonymous={isAnonymous} disabled hideGamificationStatus style={styles.card}>
          <UserCardViews.FullName />
          <UserCardViews.ReviewsRanking proProfile={profile} />
        </BaseCardView>
      </RuledSection>
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 0, pointerEvents: 'none' } });
