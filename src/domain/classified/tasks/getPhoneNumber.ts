import { call, put } from 'typed-redux-saga';
import { canOpenUrlNonClassBasedProxy, openUrlNonClassBasedProxy } from '@/links/outside/systemUrls';
import { t } from '@/links/outside/texts';
import { askAndTell, tellFailure } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { PhoneNumberAccessSlice } from '../store/PhoneNumberAccessSlice';

const { requestPhoneNumberAccess, requestPhoneNumberAccessSuccess, requestPhoneNumberAccessFailure } =
  PhoneNumberAccessSlice.actions;
const TOAST = 'phone number';

function* openLink(link: string) {
  const linkFailure = tellFailure({ toast: TOAST, text: t('failedToOpenLink') });
  try {
    if (yield* call(canOpenUrlNonClassBasedProxy, link)) yield* call(openUrlNonClassBasedProxy, link);
    else yield* put(linkFailure);
  } catch (error) {
    yield* put(linkFailure);
    throw error;
  }
}

/** The number is already in the link: the service only has to know, and to agree. Only the last row pressed opens. */
export function* getPhoneNumber(
  platform: PlatformClient,
  { payload: { slug, link } }: ReturnType<typeof requestPhoneNumberAccess>,
) {
  let isAllowed = false;
  yield* askAndTell({ toast: TOAST }, () => platform.getPhoneNumber({ slug }), {
    success() {
      isAllowed = true;
      return requestPhoneNumberAccessSuccess({ slug, link });
    },
    failure: (problem) => requestPhoneNumberAccessFailure({ slug, link, error: problem?.message }),
  });
  if (isAllowed) yield* openLink(link);
}
