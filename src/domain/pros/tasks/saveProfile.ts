import { put, select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { putAll, type Next } from '@/core/putAll';
import type { RootState } from '@/core/storeAccess';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import {
  ClassifiedCreationSlice,
  NewClassifiedSourceEnum,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { CREATION_SOURCE, type ProProfile } from '@/domain/members/model/pro/ProProfile';
import {
  normalizeProProfile,
  toProProfileResponse,
  type ProProfileResponse,
} from '@/domain/members/model/pro/ProProfileResponse';
import { NavigationActions } from '@/navigation/actions';
import { leaveProOnboardingAndNavigateToProProfile, navigateToProProfile } from '@/navigation/destinations/proProfile';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { routeInFront } from '@/navigation/routeInFront';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { profileProSelectors } from '../store/profile/profileProSelectors';
import { NEW_ACCOUNT_FAKE_ID } from '../store/profile/ProProfileState';
import { proProfileSlice } from '../store/proProfileSlice';
import { t } from './texts';

const profile = proProfileSlice.actions;

/** Whoever has gone back a step still waits for their profile. */
const ONBOARDING_ROUTES = ['PRO_CREATION_INFORMATION_SCREEN', 'PRO_CREATION_LOCATION_SCREEN'];

type Save = ReturnType<typeof profile.updateProfilePro>;

/** A save that doesn't bring the record back has failed. */
const requireRecord = (answer: ApiResponse<ProProfileResponse>): ApiResponse<ProProfileResponse & { id: string }> =>
  answer.ok && !answer.data?.id
    ? { ok: false, problem: 'UNKNOWN_ERROR', status: answer.status }
    : (answer as ApiResponse<ProProfileResponse & { id: string }>);

/** The forms have one field for the whole location. */
const withFormPaths = (problem: Problem): Problem => ({
  ...problem,
  violations: problem.violations?.map((one) =>
    one.propertyPath === 'location.placeId' ? { ...one, propertyPath: 'location' } : one,
  ),
});

/** What was typed goes onto the record that is there. A field that was left empty erases nothing of it. */
const completed = (record: ProProfileResponse, typed: ProProfile): ProProfile => ({
  ...normalizeProProfile(record),
  ...Object.fromEntries(Object.entries(typed).filter(([, value]) => value !== undefined)),
});

function nextStep({ proProfile, classified }: Save['payload'], savedId: string): Next {
  if (proProfile.creationSource === CREATION_SOURCE.CLASSIFIED_FUNNEL_JOB && classified) {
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
  const isOnSameScreen = fromThisScreen();
  const { proProfile, formId } = payload;
  const isStillHere = () =>
    isOnSameScreen() || (!proProfile.id && ONBOARDING_ROUTES.includes(routeInFront()?.name ?? ''));
  // A profile keeps its source for life, but a later save is told by its own form.
  const isForJobAd = !proProfile.id && proProfile.creationSource === CREATION_SOURCE.CLASSIFIED_FUNNEL_JOB;
  const failureToast = isForJobAd
    ? { toast: 'pro profile creation', text: t('errors.create'), duration: BRIEF_MS }
    : { toast: 'pro profile save' };
  const memberId = yield* select(CurrentUserSelectors.userUuid);
  const sendRecord = async (record: ProProfile) =>
    requireRecord(await platform.updateProProfile(toProProfileResponse(record)));

  /** A member has one profile: a creation whose answer was lost has made it, and the next one is refused. */
  async function send() {
    const answer = await sendRecord(proProfile);
    if (answer.ok || proProfile.id || !memberId) return answer;
    const own = await platform.getProProfileList({ itemsPerPage: 1, page: 1, memberIds: [memberId] });
    const madeBefore = own.ok && own.data?.[0];
    if (!madeBefore) return answer;
    // An ad asks for the least of a profile, which must not replace the words of one that was made elsewhere.
    return isForJobAd ? requireRecord({ ...own, data: madeBefore }) : sendRecord(completed(madeBefore, proProfile));
  }
  let savedId: string | undefined;

  yield* askAndTell(failureToast, send, {
    isShown: () => !isForJobAd && isStillHere(),
    failure: (problem = unknownProblem()) =>
      profile.updateProfileProFailure({
        proProfileId: proProfile.id || NEW_ACCOUNT_FAKE_ID,
        formId,
        errors: withFormPaths(problem),
      }),
    success(body) {
      savedId = body.id;
      return [
        profile.updateProfileProSuccess(normalizeProProfile(body), formId),
        CurrentUserSlice.actions.setProProfileUuidList([savedId]),
      ];
    },
  });
  // Only now: the dashboard opens for a profile that the store already knows as the member's.
  if (savedId && isStillHere()) yield* putAll(nextStep(payload, savedId));
}

export function* updateProProfileStatus(
  platform: PlatformClient,
  { payload: { id, status, formId } }: ReturnType<typeof profile.updateProfileProStatus>,
) {
  const isStillHere = fromThisScreen();
  const failure = (errors = unknownProblem()) =>
    profile.updateProfileProStatusFailure({ proProfileId: id, formId, errors });
  const storedProfile = yield* select((state: RootState) => profileProSelectors.proProfileItem(state, id));
  if (!storedProfile?.id) {
    const detail = "Impossible de supprimer un compte qui n'a pas encore été créé";
    yield* put(failure({ ...unknownProblem(), detail }));
    return;
  }

  /** The whole record goes back with it: what was held may have been changed on the site since. */
  async function send() {
    const current = requireRecord(await platform.getProProfile({ id }));
    if (!current.ok || !current.data) return current;
    const changed = { ...normalizeProProfile(current.data), status };
    return requireRecord(await platform.updateProProfile(toProProfileResponse(changed)));
  }

  yield* askAndTell({ toast: 'pro profile status' }, send, {
    isShown: isStillHere,
    failure,
    success: (body) => profile.updateProfileProStatusSuccess(normalizeProProfile(body), formId),
  });
}
