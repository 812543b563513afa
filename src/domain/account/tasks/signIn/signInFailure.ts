import { tellFailure } from '@/services/answers/askAndTell';
import { CREDENTIALS_LEAKED } from '../../model/CREDENTIALS_LEAKED';
import { LoginSlice } from '../../store/LoginSlice';

/** The toast of every sign-in, and of a member who confirms who they are. */
export const SIGN_IN_TOAST = { toast: 'sign-in' };

/** For a leaked password the screens show a card of their own. */
export const signInFailure = (text: string) => [
  LoginSlice.actions.failure(text),
  text !== CREDENTIALS_LEAKED && tellFailure({ ...SIGN_IN_TOAST, text }),
];
