import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { OwnRecordSelectors, OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { ProfileDetailsSelectors, ProfileDetailsSlice } from '@/domain/members/store/ProfileDetailsSlice';
import { translate } from '@/i18n/translate';
import { navigateToEditAccountWebviewAction } from '@/links/destinations/webViews';
import { NavigationActions } from '@/navigation/actions';
import { navigateToProfilDetailConfirmPopUp } from '@/navigation/destinations/members';
import { useNavigation } from '@/navigation/useNavigation';
import { Keyboard } from '@/platform/input/Keyboard';
import { BRIEF_MS } from '@/services/answers/askAndTell';
import { IconArrowRight, IconSettings } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS, scale } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useIsInFrontNow } from '@/ui/focus/useIsInFront';
import { BackButton } from '@/ui/header/BackButton';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useFreshRecord } from '@/ui/hooks/useFreshRecord';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { ErrorNotification } from '@/ui/progress/ErrorNotification';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { ProfileFields } from './ProfileFields';
import { ProfilePicture, UploadProgress } from './ProfilePicture';
import { toProfileChanges, toProfileValues, type ProfileValues } from './profileValues';
import { usePictureChange } from './usePictureChange';

function SaveButton({ isBusy, onPress }: { isBusy: boolean; onPress(): void }) {
  const text = translate('profildetailscreen:save');
  return (
    <TrackedTouchableOpacity
      aria-label={text}
      aria-busy={isBusy}
      label={TOUCH.UPDATE_PROFILE}
      disabled={isBusy}
      onPress={() => onPress()}
      style={styles.save}
    >
      {isBusy ? (
        <ActivityIndicator aria-hidden color={COLORS.BRAND} />
      ) : (
        // Any larger, it would cut the bar's title short.
        <Text size="small" fontWeight={600} maxFontSizeMultiplier={1.2} style={styles.saveText}>
          {text}
        </Text>
      )}
    </TrackedTouchableOpacity>
  );
}

/** The member edits their own record. */
export default function ProfileDetailsScreen() {
  const dispatch = useDispatch();
  const { status, retry } = useFreshRecord({
    status: useTypedSelector(OwnRecordSelectors.statusType),
    isSaving: useTypedSelector(ProfileDetailsSelectors.isSaving),
    load: () => void dispatch(OwnRecordSlice.actions.refreshOwnRecord()),
  });
  return (
    <Loaded value={status === 'RESOLVED' || null} status={status} missing={<LoadFailure onRetry={retry} />}>
      {() => <ProfileForm />}
    </Loaded>
  );
}

function ProfileForm() {
  const dispatch = useDispatch();
  const leave = useLeave();
  const isInFrontNow = useIsInFrontNow();
  const { key: formId, params } = useNavigation<'EDIT_MY_PROFILE'>().state;
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const status = useTypedSelector((state) => ProfileDetailsSelectors.statusFor(state, formId));
  const isSaving = status === 'PENDING';
  const recordStatus = useTypedSelector(OwnRecordSelectors.statusType);
  const saveError = useTypedSelector(ProfileDetailsSelectors.error);

  const form = useForm<ProfileValues>({ mode: 'onBlur', defaultValues: toProfileValues(member) });
  // The record may be read again while the form is open: what the member hasn't touched follows it.
  useUpdate(() => form.reset(toProfileValues(member), { keepDirtyValues: true, keepErrors: true }), [member]);
  const page = useRef<ScrollView>(null);

  // The text stays while the banner slides away.
  const [banner, setBanner] = useState<{ isVisible: boolean; error?: string }>({ isVisible: false });
  const hideBanner = () => setBanner((now) => ({ ...now, isVisible: false }));
  // It covers the button that saves again.
  useTimeout(hideBanner, banner.isVisible && BRIEF_MS, banner);

  const [awaitsUpload, setAwaitsUpload] = useState(false);
  const picture = usePictureChange({
    onUploaded(imageUrl) {
      setAwaitsUpload(false);
      if (awaitsUpload) void form.handleSubmit((values) => send(values, imageUrl))();
    },
    onFailed(error) {
      setAwaitsUpload(false);
      setBanner({ isVisible: true, error });
    },
  });

  function send(values: ProfileValues, imageUrl?: string) {
    const user = toProfileChanges(values, imageUrl);
    Keyboard.dismiss();
    if (user.firstName !== member?.firstName || user.lastName !== (member?.lastName || undefined)) {
      dispatch(navigateToProfilDetailConfirmPopUp(user, formId));
    } else {
      trackQvlEvent('user - profil modifications saved');
      dispatch(ProfileDetailsSlice.actions.update({ user, formId }));
    }
  }

  function sendOnceUploaded(values: ProfileValues) {
    hideBanner();
    if (picture.isUploading) setAwaitsUpload(true);
    else send(values, picture.imageUrl);
  }

  const submit = () =>
    void form.handleSubmit(sendOnceUploaded, ({ civility }) => {
      // The first field in error takes the focus, and the page follows. This one can't on a phone: it is a button.
      if (civility) page.current?.scrollTo({ y: 0 });
    })();

  // A save sends the whole record: what the page that covered this one has changed, such as "Paramètres", is read first.
  const readAgain = () => void dispatch(OwnRecordSlice.actions.refreshOwnRecord());
  useDidFocus(readAgain);
  const isReading = recordStatus === 'PENDING';
  const { press: save } = usePressOnceKnown(
    { status: recordStatus === 'IDLE' ? 'PENDING' : recordStatus, retry: readAgain },
    submit,
  );

  useOutcome(status, {
    resolved: () => leave(NavigationActions.back()),
    // Under another screen the failure is told by a toast.
    rejected: () => isInFrontNow() && setBanner({ isVisible: true, error: saveError || undefined }),
  });

  function goBack() {
    Keyboard.dismiss();
    leave(NavigationActions.back());
  }

  function openAccountSettings() {
    trackQvlEvent('user - profil more option clicked');
    // What that page changes would be undone by a save that leaves on the way.
    setAwaitsUpload(false);
    dispatch(navigateToEditAccountWebviewAction());
  }

  return (
    <Screen
      header="bar"
      title={translate('profildetailscreen:title')}
      left={<BackButton onBackAction={goBack} />}
      right={<SaveButton isBusy={isSaving || awaitsUpload || isReading} onPress={save} />}
      scrolls={false}
      over={<ErrorNotification {...banner} onClose={hideBanner} />}
    >
      <ScreenScrollView ref={page} contentContainerStyle={styles.page}>
        <ProfilePicture
          uri={picture.preview ?? member?.picture ?? member?.face}
          isLocked={isSaving}
          onImageSelected={picture.pick}
        />
        <ProfileFields form={form} shouldScrollToAddress={!!params?.shouldScrollToAddress} />
        <View style={styles.settings}>
          <ListItemWithRightAndLeftIcons
            icon={<IconSettings size={scale(16)} />}
            iconRight={<IconArrowRight size={12} />}
            title={translate('profildetailscreen:moreoptions')}
            label={TOUCH.MORE_PROFILE_OPTIONS}
            onPress={openAccountSettings}
          />
        </View>
      </ScreenScrollView>
      {picture.isUploading && <UploadProgress />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 0, paddingTop: 0 },
  save: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: IS_NARROW ? 0 : METRICS.SPACING_8 },
  saveText: { color: COLORS.BRAND },
  settings: { marginTop: METRICS.SPACING_24 },
});
