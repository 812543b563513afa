import { useMemo, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import type { Problem } from '@/core/ApiResponse';
import { fieldErrors } from '@/core/fieldErrors';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { proTracking } from '@/domain/pros/model/proTracking';
import { ActivityCategorySelectors } from '@/domain/pros/store/ActivityCategorySlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { haptics } from '@/platform/input/haptics';
import { METRICS } from '@/theme/tokens';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { ErrorNotification } from '@/ui/progress/ErrorNotification';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { FieldContext, type ProForm, type ProFormValues } from '../form/ProForm';
import { refusalText, useProfileSave } from '../form/useProfileSave';
import { toEditedProfile, toFormValues } from './editedProfile';
import { FormActions } from './FormActions';
import { ProfileFields } from './ProfileFields';
import { t } from './texts';
import { useAutoScroll } from './useAutoScroll';
import { useFreshProfile } from './useFreshProfile';
import { useStatusChange } from './useStatusChange';

// The screen has slid in by then.
const FOCUS_DELAY = 1000;

/** The whole form of the member's professional profile. Without one, it creates it. */
export default function ProProfileEditionScreen() {
  const { status, retry } = useFreshProfile();
  return (
    <Loaded value={status === 'RESOLVED' || null} status={status} missing={<LoadFailure onRetry={retry} />}>
      {() => <CreationOrEdition />}
    </Loaded>
  );
}

function CreationOrEdition() {
  const proProfile = useCurrentProProfile();
  const categories = useTypedSelector(ActivityCategorySelectors.items);
  useTrackShown('pro - edit profile page viewed', {
    ...proTracking(proProfile),
    type_edition: proProfile ? 'update' : 'creation',
    activity_category: categories?.find(({ id }) => id === proProfile?.activityCategory)?.label,
  });

  // A first record that comes after the opening fills a new form: the empty one would erase it when saved.
  return <ProProfileEdition key={proProfile?.id} proProfile={proProfile} />;
}

function ProProfileEdition({ proProfile }: { proProfile?: ProProfile }) {
  const form = useForm<ProFormValues>({
    mode: 'onBlur',
    shouldFocusError: false,
    defaultValues: toFormValues(proProfile),
  });
  // The record may be read again while the form is open: what the member hasn't touched follows it.
  useUpdate(() => form.reset(toFormValues(proProfile), { keepDirtyValues: true, keepErrors: true }), [proProfile]);

  const { scrollViewRef, registerInput, hasInput, scrollToTopmost } = useAutoScroll();
  const { status, problem, save } = useProfileSave(proProfile?.id);
  const apiErrors = useMemo(() => fieldErrors(problem), [problem]);
  const context = useMemo<ProForm>(
    () => ({ form, registerInput, serverErrorOf: (name) => apiErrors[name] }),
    [form, registerInput, apiErrors],
  );

  const [banner, setBanner] = useState<{ isVisible: boolean; error?: string }>({ isVisible: false });
  const hideBanner = () => setBanner((now) => ({ ...now, isVisible: false }));
  const showBanner = (failure?: Problem) => setBanner({ isVisible: true, error: refusalText(failure) });
  const statusChange = useStatusChange(proProfile, { start: hideBanner, failure: showBanner });

  const scrollToErrors = (formErrors: object = {}) =>
    void scrollToTopmost(Object.keys({ ...formErrors, ...apiErrors }));
  useOutcome(status, {
    rejected: () => (Object.keys(apiErrors).some(hasInput) ? scrollToErrors() : showBanner(problem)),
  });

  // Only for a new error: when one is mended, the page must stay where the member is typing.
  const { errors } = form.formState;
  const knownErrors = useRef<string[]>([]);
  useUpdate(() => {
    if (Object.keys(errors).some((name) => !knownErrors.current.includes(name))) scrollToErrors(errors);
    knownErrors.current = Object.keys(errors);
  }, [Object.keys(errors).join()]);

  const fieldToFocus = useNavigationParam('PRO_PROFILE_EDITION', 'fieldToFocus');
  useTimeout(() => fieldToFocus && scrollToTopmost([fieldToFocus]), !!fieldToFocus && FOCUS_DELAY, fieldToFocus);

  const submit = form.handleSubmit((values) => {
    hideBanner();
    save(toEditedProfile(values, proProfile));
    haptics.trigger('impactLight');
  }, scrollToErrors);

  return (
    <Screen
      title={t('title')}
      scrolls={false}
      over={
        <>
          {/* Out of sight it waits above the screen, from where it slides in. */}
          <ErrorNotification {...banner} title={t('errorTitle')} onClose={hideBanner} />
          {statusChange.sheets}
        </>
      }
    >
      <ScreenScrollView ref={scrollViewRef} testID="pro-profile-form" contentContainerStyle={styles.page}>
        <FieldContext value={context}>
          <ProfileFields proProfile={proProfile} />
          <FormActions
            isSaving={status === 'PENDING'}
            onSave={() => (statusChange.isOffline ? statusChange.offerReactivation() : submit())}
            statusLink={statusChange.link}
          />
        </FieldContext>
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: METRICS.SPACING_40 } });
