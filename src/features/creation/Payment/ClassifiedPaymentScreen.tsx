import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { storeAccess } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn, JobArray } from '@/domain/classified/model/categories/categoryGroups';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { currentProProfileSelector } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { NavigationActions } from '@/navigation/actions';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { navigateToClassifiedCreationSuccessScreen } from '@/navigation/destinations/classifiedCreation';
import { navigateToMyClassifiedsAction } from '@/navigation/destinations/classifieds';
import { navigateToProProfilePlanWebviewScreen } from '@/navigation/destinations/payments';
import { leaveProOnboardingAndNavigateToProProfile, navigateToProProfile } from '@/navigation/destinations/proProfile';
import { useNavigation } from '@/navigation/useNavigation';
import { CloseButton } from '@/ui/header/CloseButton';
import { useSheets } from '@/ui/sheet/useSheets';
import type { WebPageEnd } from '@/webview/webPageEnds';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { LeaveCreationModal } from '../Flow/LeaveCreationModal';
import { forgetAd, forgetDetails, leaveFinishedAd } from '../store/forgetAd';

/** What both records of an ad have. */
type PaidAd = Pick<NewClassified, 'uuid' | 'slug' | 'category' | 'isPro' | 'ownerType'>;

const PROPERTY_CATEGORIES = [
  CategoryEnum.REALESTATE_BUY,
  CategoryEnum.REALESTATE_FLATSHARE,
  CategoryEnum.REALESTATE_RENT,
];

/** The site's page on which an ad, or its options, are paid for. */
export default function ClassifiedPaymentScreen() {
  const dispatch = useDispatch();
  const { classified, title, navigationOptions } = useNavigation<'EDIT_CLASSIFIED_PAYMENT'>().state.params ?? {};
  const { uuid = '', slug = '', category, isPro, ownerType }: PaidAd = classified ?? {};
  const { id: proProfileId, memberId } = useTypedSelector(currentProProfileSelector) ?? {};
  const areAllJobsPaid = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY)?.isUsed;
  const sheets = useSheets<'leave'>();
  const [hasEnded, setHasEnded] = useState(false);
  const isPastDraft = useTypedSelector(ClassifiedCreationSelectors.isPastDraft);
  const heldUuid = useTypedSelector((state) => ClassifiedCreationSelectors.item(state).uuid);

  function writtenAd() {
    const held = ClassifiedCreationSelectors.item(storeAccess.getState());
    return held.uuid === uuid ? held : undefined;
  }
  // Another ad may be begun over this page, and take its place in the store. Paid from its own page, this one was never
  // there: the empty one keeps the thanks from taking that other.
  const [adAtOpening = {}] = useState(writtenAd);

  // Opened from an ad's page, this may find an earlier ad still held, which quitting would put back as it once was.
  useEffect(() => {
    const storedAd = ClassifiedCreationSelectors.item(storeAccess.getState());
    if (storedAd.uuid && storedAd.uuid !== uuid) forgetAd().forEach(dispatch);
  }, [dispatch, uuid]);

  const isGuestRoom = category === CategoryEnum.VACATIONS_GUEST_ROOM;
  const isProAd = isPro || ownerType === OwnerTypes.PRO;
  const isProJob = isProAd && isCategoryIn(JobArray, category);

  function pageUrl() {
    if (isProAd && isCategoryIn(PROPERTY_CATEGORIES, category)) return WEBVIEWS.PRO_OFFERS(uuid);
    if (isProJob && (areAllJobsPaid || category === CategoryEnum.JOB_FULLTIME)) return WEBVIEWS.PRO_OFFERS_JOB(uuid);
    return isGuestRoom ? WEBVIEWS.REALESTATE_VACATIONS_PAYMENT(slug) : WEBVIEWS.OPTIONS_CLASSIFIED(slug);
  }

  const createEnd = (on: WebPageEnd['on'], actions: () => UnknownAction[]): WebPageEnd => ({
    on,
    act() {
      setHasEnded(true);
      [ClassifiedCreationSlice.actions.markPastDraft({ uuid }), forgetDetails({ slug }), ...actions()].forEach(
        dispatch,
      );
    },
  });
  const successActions = () => [
    navigateToClassifiedCreationSuccessScreen(navigationOptions?.isClassifiedCreation, writtenAd() ?? adAtOpening),
  ];
  // Whoever only looks at the plans may pay for this ad later: under them, this page would be found ended.
  const reloadProfileThen = (go: (proProfileId: string) => UnknownAction) => () =>
    memberId && proProfileId
      ? [proProfileSlice.actions.requestProProfileList({ memberId }), NavigationActions.back(), go(proProfileId)]
      : [];

  const ends = [
    createEnd(['next__ui__create-classified__uuid__publish', 'qox_app_ad_show'], successActions),
    isGuestRoom &&
      createEnd(
        [
          'next__ui__vacation-rental-subscription__success__classifiedUuid',
          'qox_react_search',
          'qox_app_ad_buyoptions',
        ],
        successActions,
      ),
    createEnd('qox_app_ad_myads', () => [redirectToMainStackFlow(), navigateToMyClassifiedsAction()]),
    isProJob &&
      createEnd('next__ui__profiles__profileId__dashboard', () =>
        proProfileId ? [leaveProOnboardingAndNavigateToProProfile(proProfileId)] : successActions(),
      ),
    createEnd('next__ui__profiles__profileId', reloadProfileThen(navigateToProProfile)),
    createEnd(
      'next__ui__profiles__profileId__plan__real_estate',
      reloadProfileThen(() => navigateToProProfilePlanWebviewScreen()),
    ),
  ];

  // Without a profile to lead to, two ends stay here. From the overview under it, the member may even open it anew.
  // And another ad may have been begun over this page: the sheet would give up that one.
  function close() {
    const holdsAnother = !!heldUuid && heldUuid !== uuid;
    if (hasEnded || isPastDraft || holdsAnother) leaveFinishedAd().forEach(dispatch);
    else sheets.open('leave');
  }

  return (
    <WebPageScreen
      url={classified && pageUrl()}
      title={title}
      ends={ends.filter((one) => !!one)}
      right={<CloseButton onClose={close} />}
    >
      <LeaveCreationModal {...sheets.bind('leave')} {...navigationOptions} />
    </WebPageScreen>
  );
}
