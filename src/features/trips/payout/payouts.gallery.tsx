/*
 * Shows each variant of the payout prompts at the press of a button, without needing an account in
 * that state. The upper part feeds made-up props to the two sheets and keeps the name of the open
 * one in a single state. The lower part, for a signed-in member, uses the connected modals with
 * the member's own data from the store, so its buttons there can start real requests.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingSelectors, BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { isOldWorkflowRequired, StripeAccountStatusEnum } from '@/domain/payments/model/payoutReadiness';
import { StripeAccountStatus } from '@/domain/payments/model/StripeAccount';
import { StripeAccountSelectors, StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSelectors, StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { Text } from '@/theme/Text';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { IbanFormModal } from './identity/IbanFormModal';
import { BottomSheetStripe } from './prompt/BottomSheetStripe';
import { BottomSheetStripeNew } from './prompt/BottomSheetStripeNew';
import { StripeAccountModal } from './prompt/StripeAccountModal';

const STATUSES = Object.values(StripeAccountStatus);
/**
 * Leaves out the values that StripeAccountModal hands to the older sheet, as the newer one is not
 * shown for them.
 */
const READINESSES = Object.values(StripeAccountStatusEnum).filter((one) => !isOldWorkflowRequired(one));

export default function PayoutsGallery() {
  const isSignedIn = !!useTypedSelector(CurrentUserSelectors.userUuid);
  // Holds a status or a readiness, or undefined when all is closed. Both lists share it, so their
  // values must differ: one found in both would open two sheets at once.
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const openButton = (name: string) => (
    <Button key={name} type="secondary" size="small" text={name} onPress={() => setOpen(name)} />
  );
  // Creation merely closes the sheet here and the status stays IDLE, so the button is never
  // loading. The const assertion keeps 'IDLE' a literal, which the sheets' props require, instead
  // of widening it to string.
  const promptProps = (name: string) =>
    ({ isVisible: open === name, onClose: close, createStatus: 'IDLE', onCreateStripeAccount: close }) as const;

  return (
    <GalleryPage title="Payouts">
      <Specimen name="By the account’s status" isRow>
        {STATUSES.map(openButton)}
      </Specimen>
      <Specimen name="By the readiness" isRow>
        {READINESSES.map(openButton)}
      </Specimen>
      {STATUSES.map((status) => (
        <BottomSheetStripe
          key={status}
          {...promptProps(status)}
          stripeAccount={{ status, uuidMember: '', requirements: [] }}
        />
      ))}
      {READINESSES.map((readiness) => (
        <BottomSheetStripeNew key={readiness} {...promptProps(readiness)} stripeAccountStatus={readiness} />
      ))}
      {isSignedIn ? <OwnAccount /> : <Text>Sign in as a host to open an account.</Text>}
    </GalleryPage>
  );
}

/**
 * Mounted just for a signed-in member, so its requests are not sent without one.
 */
function OwnAccount() {
  const dispatch = useDispatch();
  const account = useTypedSelector(StripeAccountSelectors.stripeAccount);
  const readiness = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus);
  // The identity form needs a booking to answer: the first pending one serves, and without one its
  // button is disabled.
  const booking = useTypedSelector(BookingSelectors.pendingBookings)?.[0];
  const [isPrompting, setPrompting] = useState(false);
  const [isAsking, setAsking] = useState(false);
  // The prompt reads the account and the readiness from the store but does not request them, so
  // they are loaded here on mount. Until they arrive the line of text shows "undefined,
  // undefined".
  useEffect(() => {
    dispatch(StripeAccountSlice.actions.getStripeAccountRequest());
    dispatch(StripeIbanAccountSlice.actions.getStripeIbanAccountRequest());
    dispatch(BookingSlice.actions.requestPendingRequests());
  }, [dispatch]);

  return (
    <Specimen name="The member’s own">
      <Text>{`${account?.status}, ${readiness}`}</Text>
      <Button type="secondary" text="Prompt" onPress={() => setPrompting(true)} />
      <Button type="secondary" text="Identity form" isDisabled={!booking} onPress={() => setAsking(true)} />
      <StripeAccountModal isVisible={isPrompting} onClose={() => setPrompting(false)} />
      <IbanFormModal booking={booking} isVisible={isAsking} setVisibility={setAsking} />
    </Specimen>
  );
}
