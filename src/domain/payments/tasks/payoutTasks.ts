import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { isOnPageOf } from '@/domain/bookings/tasks/isOnPageOf';
import { navigateToStripeAccountScreenWebview } from '@/navigation/destinations/payments';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import {
  isDirectAcceptance,
  normalizeStripeAccountStatusResponseEnum,
  normalizeStripeAccountValidationStatusResponse,
} from '../model/payoutReadiness';
import { StripeAccountSelectors, StripeAccountSlice } from '../store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '../store/StripeIbanAccountSlice';

const account = StripeAccountSlice.actions;
const readiness = StripeIbanAccountSlice.actions;

export function* createStripeAccount(
  platform: PlatformClient,
  { payload: { promptId } }: ReturnType<typeof account.createStripeAccountRequest>,
) {
  const isStillHere = fromThisScreen();
  const isAwaited = () => StripeAccountSelectors.createStatus(storeAccess.getState(), promptId) === 'PENDING';
  const failureToast = { toast: 'payout account', field: 'detail', duration: BRIEF_MS } as const;
  yield* askAndTell(failureToast, () => platform.createStripeAccount(), {
    success: ({ url }) => [
      !!url && isStillHere() && isAwaited() && navigateToStripeAccountScreenWebview(url),
      readiness.getStripeIbanAccountRequest(),
      account.createStripeAccountSuccess({ promptId }),
    ],
    failure: (error) => account.createStripeAccountFailure({ promptId, error }),
  });
}

export function* getStripeAccount(platform: PlatformClient) {
  const uuidMember = yield* select(CurrentUserSelectors.userUuid);
  yield* ask(() => platform.getStripeAccount({ uuidMember: uuidMember! }), {
    success: (stripeAccount) => account.getStripeAccountSuccess({ stripeAccount }),
    failure: (error) => account.getStripeAccountFailure({ error }),
  });
}

export function* getStripeIbanAccountValidationStatus(platform: PlatformClient) {
  const memberUuid = yield* select(CurrentUserSelectors.userUuid);
  yield* ask(() => platform.getStripeAccountValidationStatus({ memberUuid: memberUuid! }), {
    success: (answer) =>
      readiness.getStripeIbanAccountSuccess({
        stripeAccountValidationStatus: normalizeStripeAccountValidationStatusResponse(answer),
      }),
    failure: (error) => readiness.getStripeIbanAccountFailure({ error }),
  });
}

/** Opens the account in the host's name, then approves the booking that was waiting for it. */
export function* createStripeIbanAccount(
  platform: PlatformClient,
  { payload: { member, booking } }: ReturnType<typeof readiness.createStripeIbanAccountRequest>,
) {
  const {
    uuid,
    firstName,
    lastName,
    email,
    birthdate: birthDate,
    address: street,
    city,
    postalCode: zip,
    country,
  } = member;
  const identity = { uuid, firstName, lastName, email, birthDate, street, city, zip, country };

  /** After an answer that was lost, the account is open and a second one refused: the first will do. */
  async function createOrFind() {
    const answer = await platform.createStripeIbanAccount(identity);
    if (answer.problem !== 'CLIENT_ERROR' || answer.data?.violations) return answer;
    const current = await platform.getStripeAccountValidationStatus({ memberUuid: uuid });
    const isOpen = current.ok && isDirectAcceptance(normalizeStripeAccountStatusResponseEnum(current.data?.status));
    return isOpen ? current : answer;
  }
  yield* askAndTell({ toast: `payout identity ${booking.uuid}`, field: 'detail' }, createOrFind, {
    success: () => [
      readiness.createStripeIbanAccountSuccess({ booking }),
      readiness.getStripeIbanAccountRequest(),
      account.getStripeAccountRequest(),
      BookingDetailSlice.actions.approveBookingRequest({ booking }),
    ],
    // The account may be open all the same: the form then approves without sending the identity again.
    failure: (_problem, _status, error) => [
      readiness.createStripeIbanAccountFailure({ booking, error }),
      readiness.getStripeIbanAccountRequest(),
    ],
    // The form says it under its fields.
    isShown: () => isOnPageOf(booking),
  });
}
