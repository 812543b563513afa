import { call, put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { canOpenUrlNonClassBasedProxy, openUrlNonClassBasedProxy } from '@/links/outside/systemUrls';
import { t } from '@/links/outside/texts';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { PhoneNumberAccessSelectors, PhoneNumberAccessSlice } from '../store/PhoneNumberAccessSlice';

const { actions } = PhoneNumberAccessSlice;
const tell = (text: string) => ToastSlice.actions.pushError({ message: { text } });

function* open(link: string) {
  try {
    if (yield* call(canOpenUrlNonClassBasedProxy, link)) yield* call(openUrlNonClassBasedProxy, link);
    else yield* put(tell(t('failedToOpenLink')));
  } catch (error) {
    yield* put(tell(t('failedToOpenLink')));
    throw error;
  }
}

/** The number is already in the link: the service only has to know, and to agree. */
export function* getPhoneNumber(
  platform: PlatformClient,
  { payload: { slug, link } }: ReturnType<typeof actions.requestPhoneNumberAccess>,
) {
  yield* ask(() => platform.getPhoneNumber({ slug }), {
    success: () => actions.requestPhoneNumberAccessSuccess(),
    failure: (problem) => [
      actions.requestPhoneNumberAccessFailure({ error: problem?.message }),
      tell(failureText(problem)),
    ],
  });
  if ((yield* select(PhoneNumberAccessSelectors.statusType)) === 'RESOLVED') yield* open(link);
}
