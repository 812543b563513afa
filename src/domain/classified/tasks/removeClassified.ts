import { select } from 'typed-redux-saga';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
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
  const legacyRecord = yield* select(LegacyClassifiedDetailsSelectors.item, slug);
  yield* askAndTell(
    { toast: `archive ${uuid}`, field: 'title', duration: BRIEF_MS },
    () => platform.unpublishClassified({ uuid }),
    {
      success(answer) {
        const classified = normalizeNewClassifiedResponse(answer);
        const message = { title: unpublishT('unpublished'), text: unpublishT('validationText') };
        return [
          actions.requestSuccess({ uuid, classified }),
          details.newClassifiedSuccess(classified),
          !!vanity && ownAds.updatePublicationStatus({ classified: toClassified(classified), vanity }),
          ToastSlice.actions.pushValidation({ message }),
          // The notice of where the ad stands is the service's own text, which only the older record has.
          legacyRecord && details.request({ slug: legacyRecord.slug }),
        ];
      },
      failure: (_problem, _status, error) => actions.requestFailure({ uuid, error }),
    },
  );
}

/** Only a failure is told from here: the screen that asked words the success, and a draft goes in silence. */
export function* deleteClassified(platform: PlatformClient, { payload }: Removal) {
  const { uuid = '', slug = '' } = payload.classified;
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  yield* askAndTell(
    { toast: `delete ${uuid}`, field: 'title', duration: BRIEF_MS },
    () => platform.deleteClassified({ uuid }),
    {
      success: () => [
        actions.requestSuccess({ uuid }),
        details.remove({ slug }),
        !!vanity && ownAds.removeClassified({ uuid, vanity }),
      ],
      failure: (_problem, _status, error) => actions.requestFailure({ uuid, error }),
    },
  );
}
