import { put, select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { putAll, type Next } from '@/core/putAll';
import type { RootState } from '@/core/storeAccess';
import { askAgain } from '@/core/toast/askAgain';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import {
  ClassifiedCreationSlice,
  NewClassifiedSourceEnum,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { CREATION_SOURCE } from '@/domain/members/model/pro/ProProfile';
import { normalizeProProfile, toProProfileResponse } from '@/domain/members/model/pro/ProProfileResponse';
import { NavigationActions } from '@/navigation/actions';
import { leaveProOnboardingAndNavigateToProProfile, navigateToProProfile } from '@/navigation/destinations/proProfile';
import { routeInFront } from '@/navigation/routeInFront';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { profileProSelectors } from '../store/profile/profileProSelectors';
import { profileProSlice } from '../store/profile/profileProSlice';
import { NEW_ACCOUNT_FAKE_ID } from '../store/profile/ProProfileState';
import { failureToast } from './failureToast';
import { t } from './texts';

const profile = profileProSlice.actions;
const creationToast = failureToast('pro profile creation');

type Save = ReturnType<typeof profile.updateProfilePro>;

/** The forms have one field for the whole location. */
const withFormPaths = (problem: Problem): Problem => ({
  ...problem,
  violations: problem.violations?.map((one) =>
    one.propertyPath === 'location.placeId' ? { ...one, propertyPath: 'location' } : one,
  ),
});

const isFromJobAd = ({ proProfile }: Save['payload']) =>
  proProfile.creationSource === CREATION_SOURCE.CLASSIFIED_FUNNEL_JOB;

function nextStep(payload: Save['payload'], savedId: string): Next {
  const { proProfile, classified } = payload;
  if (isFromJobAd(payload) && classified) {
    return ClassifiedCreationSlice.actions.createClassifiedRequest({
      classified: { ...classified, advantage: classified.advantage ?? Advantage.EXCLUSIVE },
      source: NewClassifiedSourceEnum.PRO_PROFILE,
    });
  }
  if (!proProfile.id) {
    return leaveProOnboardingAndNavigateToProProfile(savedId, { isCreationSuccessModalFocused: true });
  }

  // The form may have been opened from elsewhere than the dashboard, and would stay under it.
  const isFormInFront = routeInFront()?.name === 'PRO_PROFILE_EDITION';
  return [isFormInFront && NavigationActions.back(), navigateToProProfile(savedId)];
}

export function* saveProProfile(platform: PlatformClient, { payload }: Save) {
  const { id } = payload.proProfile;
  const failure = (problem = unknownProblem()) => [
    profile.updateProfileProFailure({ proProfileId: id || NEW_ACCOUNT_FAKE_ID, errors: withFormPaths(problem) }),
    // A profile keeps its source for life, but a later save is told by its own form.
    !id && isFromJobAd(payload) && creationToast.show({ message: t('errors.create') }),
  ];
  let savedId: string | undefined;

  yield* askAgain(creationToast.uuid, () => platform.updateProProfile(toProProfileResponse(payload.proProfile)), {
    failure,
    success(body) {
      if (!body?.id) return failure();
      savedId = body.id;
      return [
        profile.updateProfileProSuccess(normalizeProProfile(body)),
        CurrentUserSlice.actions.setProProfileUuidList([savedId]),
      ];
    },
  });
  // Only now: the dashboard opens for a profile that the store already knows as the member's.
  if (savedId) yield* putAll(nextStep(payload, savedId));
}

export function* updateProProfileStatus(
  platform: PlatformClient,
  { payload: { id, status } }: ReturnType<typeof profile.updateProfileProStatus>,
) {
  const failure = (errors = unknownProblem()) => profile.updateProfileProStatusFailure({ proProfileId: id, errors });
  const held = yield* select((state: RootState) => profileProSelectors.proProfileItem(state, id));
  if (!held?.id) {
    const detail = "Impossible de supprimer un compte qui n'a pas encore été créé";
    yield* put(failure({ ...unknownProblem(), detail }));
    return;
  }

  yield* ask(() => platform.updateProProfile(toProProfileResponse({ ...held, status })), {
    failure,
    success: (body) => (body?.id ? profile.updateProfileProStatusSuccess(normalizeProProfile(body)) : failure()),
  });
}
