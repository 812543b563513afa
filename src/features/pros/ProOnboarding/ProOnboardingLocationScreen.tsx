/*
 * Takes the location and the charter, then creates the profile from the values of both steps.
 * Those of the information step come from the store and go out with the location in a single save.
 * A refusal is told where it can be dealt with: on the information step, beside the location
 * field, or in a toast.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { proTradeTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToProOnboardingInformationScreen } from '@/navigation/destinations/professionals';
import { BRIEF_MS, tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { CharterField, LocationField } from '../form/profileFields';
import type { ProFormValues } from '../form/ProForm';
import { refusalText, useProfileSave } from '../form/useProfileSave';
import { OnboardingStep } from './OnboardingStep';
import { t } from './texts';

/**
 * Compared with the `propertyPath` of a violation; these fields cannot be corrected on this
 * screen.
 */
const INFORMATION_SCREEN_FIELDS = ['title', 'activityCategory', 'jobs'];
// It covers the button that tries again.
const FAILURE_TOAST = { toast: 'pro onboarding', duration: BRIEF_MS };

export default function ProOnboardingLocationScreen() {
  const dispatch = useDispatch();
  const creationData = useTypedSelector(profileProSelectors.proProfileCreationData);
  const { status, problem, save } = useProfileSave();
  // Also disables the button, so that a second press cannot start another creation.
  const isSaving = status === 'PENDING';
  const form = useForm<ProFormValues>({ shouldFocusError: false, defaultValues: { isCharterChecked: true } });
  const hasLocation = useWatch({ control: form.control, compute: ({ location }) => !!location });
  useTrackShown('pro - onboarding step two page viewed', {
    activity_category: creationData?.activityCategory ?? '',
    jobs_pro: proTradeTracking(creationData).jobs_pro,
  });

  useOutcome(status, {
    rejected() {
      // The information step goes first: if both `title` and `location` are refused, the user is
      // sent back there. A refused location without those needs no toast, since its field shows
      // the message. A failure without violations gives an empty list and ends in the toast.
      const refusedFields = problem?.violations?.map(({ propertyPath }) => propertyPath) ?? [];
      if (refusedFields.some((name) => INFORMATION_SCREEN_FIELDS.includes(name)))
        dispatch(navigateToProOnboardingInformationScreen());
      else if (!refusedFields.includes('location'))
        dispatch(tellFailure({ ...FAILURE_TOAST, text: refusalText(problem) }));
    },
  });

  const create = form.handleSubmit(({ location }) => {
    // Takes down the toast of an earlier try before the new one starts.
    dispatch(withdrawFailure(FAILURE_TOAST));
    dispatch(proProfileSlice.actions.updateProProfileCreationData({ location }));
    // `creationData` is still the value of this render and lacks the location dispatched just
    // above, so the location is added by hand.
    save({ ...creationData, location, areaType: 'local' });
  });

  return (
    <OnboardingStep
      title={t('titleStep2')}
      {...{ form, problem }}
      next={{ isLoading: isSaving, isDisabled: !hasLocation || isSaving, onPress: () => create() }}
    >
      <LocationField provider="google" isAlwaysRequired />
      <CharterField />
    </OnboardingStep>
  );
}
