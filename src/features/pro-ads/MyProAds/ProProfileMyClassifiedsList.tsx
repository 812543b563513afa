/*
 * Hosts the screen on which professionals manage their own ads. It loads one list of all ads,
 * which feeds the subscription offer and, when the status flag is off, is also the list on
 * display. With the flag on, `StatusTabs` takes its place and each tab loads its own pages from
 * the store. The profile reaches the tabs through `OwnProfileContext`, while `AdSheets` wraps
 * either form and reloads the full list when an ad changes.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AdSheets } from '@/domain/pro-ads/components/card/AdSheets';
import { useProfileAdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { proTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { ProProfileClassifiedsByStatusSelector } from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { TopTabs } from '@/navigation/tabs/TopTabs';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { Screen } from '@/ui/screen/Screen';
import { LargeCardsList } from './LargeCardsList';
import { OwnProfileContext, trackAdsPageViewed } from './ownProfile';
import { STATUS_TABS } from './statusTabs';
import { SubscriptionCard } from './SubscriptionCard';
import { t } from './texts';

/** Where a professional manages their ads: by status, or as one list. */
export default function ProProfileMyClassifiedsList() {
  const dispatch = useDispatch();
  // A missing parameter becomes an empty id, which the opening effect and the absence handler both
  // treat as nothing to load.
  const proProfileId = useNavigationParam('MY_PRO_PROFILE_CLASSIFIEDS_LIST', 'proProfileId') ?? '';
  const proProfile = useTypedSelector((state) => profileProSelectors.proProfileItem(state, proProfileId));
  // Context consumers render again whenever the value's identity changes, so the object is rebuilt
  // just when the id or the profile differs.
  const ownProfile = useMemo(() => ({ proProfileId, proProfile }), [proProfileId, proProfile]);
  // A flag that isn't known yet counts as off, so the single list is shown.
  const hasTabs = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_ADS_FILTERED_BY_STATUS)?.isUsed;
  // With tabs too: the offer of a plan goes by this list.
  const allAds = useProfileAdPages(proProfileId, useTypedSelector(CurrentUserSelectors.userUuid));

  // Kept apart from the effect so that it can read the current profile and flag without making
  // them dependencies.
  const loadAtOpening = useEffectEvent(() => {
    trackAdsPageViewed(proProfile);
    allAds.load('first');
    // The one list counts as a view of its own, as each tab does.
    if (!hasTabs) trackAdsPageViewed(proProfile);
  });
  // Depends on the id alone: a profile that reaches the store later neither reloads the list nor
  // counts as another view.
  useEffect(() => {
    if (proProfileId) loadAtOpening();
  }, [proProfileId]);
  useSubscriptionWhileFocus(onLongAbsence, () => proProfileId && allAds.refresh());

  // `id_pro` follows the spread, so the id of the route wins over one that `proTracking` may
  // supply.
  function createAd() {
    trackQvlEvent('pro - CTA create ad clicked', { is_owner: true, ...proTracking(proProfile), id_pro: proProfileId });
    dispatch(navigateToClassifiedSelectTypeScreenAction());
  }

  return (
    <Screen
      header="bar"
      title={t('title.mine')}
      scrolls={false}
      footer={<FullWidthButton text={t('createClassified')} label={TOUCH.CREATE_NEW_AD} onPress={createAd} />}
    >
      <SubscriptionCard proProfile={proProfile} ads={allAds.list.items} />
      <OwnProfileContext value={ownProfile}>
        <AdSheets profileId={proProfileId} onAdChanged={() => allAds.load('first')}>
          {hasTabs ? <StatusTabs proProfileId={proProfileId} /> : <LargeCardsList pages={allAds} />}
        </AdSheets>
      </OwnProfileContext>
    </Screen>
  );
}

/**
 * Reads the counts from the store but requests none: they arrive with the answers to the tabs' own
 * lists.
 */
function StatusTabs({ proProfileId }: { proProfileId: string }) {
  const counts = useTypedSelector((state) =>
    ProProfileClassifiedsByStatusSelector.getProClassifiedsListByStatusAggregations(state, proProfileId),
  );
  // The tab without a status uses `all`, hence the label `tabs.all_classifieds` and the count
  // `counts.all`. A null or absent count becomes undefined, and the tab then shows its label
  // alone; a count of 0 is passed on.
  const tabs = STATUS_TABS.map(({ route, status }) => {
    const key = status ?? 'all';
    return { route, label: t(`tabs.${key}_classifieds`), count: counts?.[key] ?? undefined };
  });
  return <TopTabs look="scrolling" tabs={tabs} />;
}
