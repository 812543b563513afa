import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BottomSheetSponsorRecommendationRequest } from '@/domain/tenancy/components/SponsorRecommendationRequest';
import { NavigationActions } from '@/navigation/actions';
import { navigateToHomeClassifiedsList } from '@/navigation/destinations/classifieds';
import { routeInFront } from '@/navigation/routeInFront';
import type { RouteParams } from '@/navigation/RouteParams';
import { useNavigation } from '@/navigation/useNavigation';
import { FoxDigging, IconMibbleStar } from '@/theme/illustrations/illustrations';
import { useOnMountTrackingEvent } from '@/tracking/useOnMountTrackingEvent';
import { BackButton } from '@/ui/header/BackButton';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { Notice } from '@/ui/sheet/Notice';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useSheets } from '@/ui/sheet/useSheets';
import { FileSections } from './FileSections';
import { successT, t } from './texts';
import { useTenantFile } from './useTenantFile';

type Params = RouteParams['TENANT_FILE_SCREEN'];

const MESSAGE_SCREENS: (string | undefined)[] = ['CLASSIFIED_TENANT_FEE_CONTACT_SCREEN', 'CONVERSATION_SCREEN'];

/** A tenant's file: their own to complete, or one that was shared, to read. */
export default function TenantFileScreen() {
  const { memberId = '', ...params }: Partial<Params> = useNavigation<'TENANT_FILE_SCREEN'>().state.params ?? {};
  // A link to another file reaches the screen that is open.
  return <TenantFile key={memberId} {...params} memberId={memberId} />;
}

function TenantFile({ memberId, shareableToken, fromCreationFunnel }: Params) {
  const dispatch = useDispatch();
  const isMyProfile = useTypedSelector(CurrentUserSelectors.userUuid) === memberId;
  const { file, isLoading, hasFailed, isNotShared, readFile } = useTenantFile(memberId, isMyProfile, shareableToken);
  const sheets = useSheets<'created' | 'request'>();

  useOnMountTrackingEvent(isMyProfile ? 'tenant_profile_owner_viewed' : 'tenant_profile_viewed', {});

  // The steps mostly return to a screen that has stayed open under them.
  const isCreated = fromCreationFunnel === 'success';
  const { open } = sheets;
  useEffect(() => {
    if (isCreated) open('created');
  }, [isCreated, open]);
  useTrackShown('tenant profile - onboarding success creation page view', isCreated ? {} : undefined);

  function onBack() {
    dispatch(NavigationActions.back());
    // Home, rather than into the steps or the purchase again; but not past a message that is being written.
    if (fromCreationFunnel && !MESSAGE_SCREENS.includes(routeInFront()?.name))
      dispatch(navigateToHomeClassifiedsList());
  }
  useAndroidBackButton(() => {
    if (fromCreationFunnel) onBack();
    return !!fromCreationFunnel;
  });

  function renderBody() {
    if (hasFailed) return <LoadFailure onRetry={readFile} />;
    if (!isNotShared) {
      return <FileSections {...{ memberId, file, isLoading, isMyProfile }} onRequest={() => open('request')} />;
    }
    return (
      <Notice
        picture={<FoxDigging />}
        title={t('notShared.title')}
        text={t('notShared.text')}
        buttons={[{ text: t('notShared.back'), onPress: onBack }]}
      />
    );
  }

  const createdSheet = sheets.bind('created');
  return (
    <Screen
      title={t(isMyProfile ? 'file' : 'file_public')}
      left={<BackButton onBackAction={onBack} />}
      over={
        <>
          <BottomSheetSponsorRecommendationRequest {...sheets.bind('request')} source="tenant_profile" />
          <NoticeSheet
            {...createdSheet}
            picture={<IconMibbleStar size={80} />}
            title={successT('title')}
            text={successT('description')}
            buttons={[{ text: successT('button'), onPress: createdSheet.onClose }]}
          />
        </>
      }
    >
      {renderBody()}
    </Screen>
  );
}
