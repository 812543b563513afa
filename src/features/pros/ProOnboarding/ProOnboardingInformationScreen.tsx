/*
 * Collects the title, trade and jobs of a new professional profile, as the first of two steps. It
 * saves nothing itself: the values go into the creation data in the store, and the location step
 * sends them along with its own. If that save is refused over one of these fields, the user is
 * brought back here, where `problem` supplies the message.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToProOnboardingLocationScreen } from '@/navigation/destinations/professionals';
import { Keyboard } from '@/platform/input/Keyboard';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ActivityCategoryField } from '../form/ActivityCategoryField';
import { JobField, ProTextField } from '../form/profileFields';
import type { ProFormValues } from '../form/ProForm';
import { useProfileSave } from '../form/useProfileSave';
import { OnboardingStep } from './OnboardingStep';
import { t } from './texts';

export default function ProOnboardingInformationScreen() {
  const dispatch = useDispatch();
  const { problem } = useProfileSave();
  const form = useForm<ProFormValues>({ shouldFocusError: false });
  // With `compute`, the screen renders again when the result flips, not at each key typed. The
  // jobs do not hold the button back.
  const isFilled = useWatch({
    control: form.control,
    compute: ({ title, activityCategory }) => !!title && !!activityCategory,
  });
  useTrackShown('pro - onboarding step one page viewed', {});

  // The values are stored before the move, as the next screen reads them for its tracking and its
  // save.
  const goToNextStep = form.handleSubmit(({ title, activityCategory, jobs }) => {
    Keyboard.dismiss();
    dispatch(proProfileSlice.actions.updateProProfileCreationData({ title, activityCategory, jobs }));
    dispatch(navigateToProOnboardingLocationScreen());
  });

  return (
    <OnboardingStep
      title={t('titleStep1')}
      {...{ form, problem }}
      next={{ isDisabled: !isFilled, onPress: () => goToNextStep() }}
    >
      <ProTextField name="title" />
      <ActivityCategoryField isSearchable />
      <JobField />
    </OnboardingStep>
  );
}
