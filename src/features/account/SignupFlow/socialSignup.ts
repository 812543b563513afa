import type { RootState } from '@/core/storeAccess';
import { OauthAppleSelectors as apple } from '@/domain/account/store/OauthAppleSlice';
import { OauthFacebookSelectors as facebook } from '@/domain/account/store/OauthFacebookSlice';

/** The requests through Facebook and Apple, read as one. */
export const socialSignup = {
  isFetching: (state: RootState) => facebook.isFetching(state) || apple.isFetching(state),
  statusType: (state: RootState) => (facebook.statusType(state) === 'IDLE' ? apple : facebook).statusType(state),
  statusText: (state: RootState) => facebook.statusText(state) || apple.statusText(state) || '',
};
