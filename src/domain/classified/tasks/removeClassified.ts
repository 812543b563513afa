import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeNewClassifiedResponse } from '../model/records/normalizeNewClassifiedResponse';
import { toClassified } from '../model/records/toClassified';
import { ClassifiedRemoveSlice } from '../store/ClassifiedRemoveSlice';
import { ClassifiedDetailsSlice } from '../store/details/ClassifiedDetailsSlice';
import { LegacyClassifiedDetailsSelectors } from '../store/details/LegacyClassifiedDetailSlice';
import { UserClassifiedsSlice } from '../store/lists/UserClassifiedsSlice';
import { unpublishT } from './texts';

const { actions } = ClassifiedRemoveSlice;
const details = ClassifiedDetailsSlice.actions;
const ownAds = UserClassifiedsSlice.actions;

type Removal = ReturnType<typeof actions.unpublishClassifiedRequest | typeof actions.deleteClassifiedRequest>;

export function* unpublishClassified(platform: PlatformClient, { payload }: Removal) {
  const { uuid = '', slug } = payload.classified;
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  const older = yield* select(LegacyClassifiedDetailsSelectors.item, slug);
  yield* askAgain(`archive ${uuid}`, () => platform.unpublishClassified({ uuid }), {
    success(answered) {
      const classified = normalizeNewClassifiedResponse(answered);
      const message = { title: unpublishT('unpublished'), text: unpublishT('validationText') };
      return [
        actions.requestSuccess({ uuid, classified }),
        details.newClassifiedSuccess(classified),
        !!vanity && ownAds.updatePublicationStatus({ classified: toClassified(classified), vanity }),
        ToastSlice.actions.pushValidation({ message }),
        // The notice of where the ad stands is the service's own text, which only the older record has.
        older && details.request({ slug: older.slug }),
      ];
    },
    failure(problem) {
      const error = failureText(problem, 'title');
      const toast = { uuid: `archive ${uuid}`, message: { text: error } };
      return [actions.requestFailure({ uuid, error }), ToastSlice.actions.pushError(toast)];
    },
  });
}

/** Tells nothing itself: the screen that asked does, and a draft that is given up goes in silence. */
export function* deleteClassified(platform: PlatformClient, { payload }: Removal) {
  const { uuid = '', slug = '' } = payload.classified;
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  yield* ask(() => platform.deleteClassified({ uuid }), {
    success: () => [
      actions.requestSuccess({ uuid }),
      details.remove({ slug }),
      !!vanity && ownAds.removeClassified({ uuid, vanity }),
    ],
    failure: (problem) => actions.requestFailure({ uuid, error: failureText(problem, 'title') }),
  });
}
