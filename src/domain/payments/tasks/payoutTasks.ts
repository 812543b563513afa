import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { navigateToStripeAccountScreenWebview } from '@/navigation/destinations/payments';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeStripeAccountValidationStatusResponse } from '../model/payoutReadiness';
import { StripeAccountSlice } from '../store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '../store/StripeIbanAccountSlice';

const account = StripeAccountSlice.actions;
const readiness = StripeIbanAccountSlice.actions;
const { pushError } = ToastSlice.actions;

export function* createStripeAccount(platform: PlatformClient) {
  const uuid = 'payout-account-creation';
  yield* askAgain(uuid, () => platform.createStripeAccount(), {
    success: ({ url }) => [
      !!url && navigateToStripeAccountScreenWebview(url),
      readiness.getStripeIbanAccountRequest(),
      account.createStripeAccountSuccess(),
    ],
    failure: (error) => [
      account.createStripeAccountFailure({ error }),
      // It covers the prompt's button, so it leaves by itself.
      pushError({ uuid, message: { text: failureText(error, 'detail') }, duration: 5000 }),
    ],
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
  const refused = (detail?: string) =>
    readiness.createStripeIbanAccountFailure({ error: detail || failureText(undefined) });

  yield* ask(
    () => platform.createStripeIbanAccount({ uuid, firstName, lastName, email, birthDate, street, city, zip, country }),
    {
      success: () => [
        readiness.createStripeIbanAccountSuccess(),
        readiness.getStripeIbanAccountRequest(),
        account.getStripeAccountRequest(),
        BookingDetailSlice.actions.approveBookingRequest({ booking }),
      ],
      failure: (problem) => refused(problem?.detail),
      thrown: ({ message }) => [refused(), !!message && pushError({ message: { text: escapeMarkup(message) } })],
    },
  );
}
