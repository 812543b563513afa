import { act, fireEvent, screen } from '@testing-library/react-native';
import { NewClassifiedDetailSlice } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigateToTenantFeePaymentFunnelScreen as toFunnel } from '@/navigation/destinations/longTermRentals';
import { navigationRef } from '@/navigation/navigationRef';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressButton, wait } from '@test/gestures';
import { openRentalScreen, RENTAL } from '@test/openRentalScreen';
import { answering, failing } from '@test/openTenantScreen';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => jest.useFakeTimers().clearAllMocks());

const { requestNewClassified } = NewClassifiedDetailSlice.actions;
const route = () => navigationRef.getCurrentRoute()?.name;

test.each([
  ['an unknown fee', 'start', 'fee', { getFee: failing(404) }, ['réservation']],
  ['an unknown ad', 'yourHome', 'fee', { getAd: failing(404) }, ['l’annonce']],
  ['the payment of an unknown ad', 'payment', 'fee', { getAd: failing(404) }, ['l’annonce']],
  ['both unknown', 'yourHome', 'fee', { getAd: failing(404), getFee: failing(404) }, ['réservation']],
  ['no fee, flag off', 'start', undefined, { getFee: failing(404), flagOff: NewFeaturesEnum.TENANT_MATCHING_MVP }, []],
] as const)('%s ends on the home', async (_, step, feeId, options, told) => {
  const { toasts } = await openRentalScreen(() => toFunnel('flat', step, feeId), options);
  expect(route()).toBe('HOME_CLASSIFIEDS_LIST');
  expect(toasts()).toEqual(told.map((word) => expect.stringContaining(word)));
});

test.each([
  ['a fee that never comes', { getFee: jest.fn(() => new Promise(() => {})) }],
  ['a payment page that is down', {}],
])('%s can be left without the system’s back', async (_, options) => {
  await openRentalScreen(() => toFunnel('flat', 'payment', 'fee'), options);
  await act(async () => screen.queryByTestId('web-view')?.props.onHttpError({ nativeEvent: { statusCode: 502 } }));
  await pressButton('Retour');
  expect(route()).toBe('HELP');
});

test('the start is recorded once, with the fee, and moves on by itself', async () => {
  await openRentalScreen(() => toFunnel('flat', undefined, 'fee', 'me'));
  expect(screen.getByText(/préparez les cartons/)).toBeOnTheScreen();
  await wait(5000);
  const properties = {
    ad_id: 'flat',
    tenant_fee_id: 'fee',
    owner_id: '',
    member_id: 'me',
    ad_category: 'realestate__rent',
    tenant_fee_amount: 20100,
  };
  expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.startsWith('ltr'))).toEqual([
    ['ltr - tenant animation loader page view', properties],
    ['ltr - tenant accomodation page view', properties],
  ]);
});

test.each([undefined, 'yourHome'] as const)(
  'a landlord sent to step %s pays, and isn’t told to move in',
  async (step) => {
    const ad = { ...RENTAL, tenantFeePayableBy: 'shared', owner: { uuid: 'me' } } as const;
    const getAd = answering(ad);
    const { dispatch } = await openRentalScreen(() => toFunnel('flat', step, 'fee'), { getAd });
    // The page survives a slow reload of the ad, and a doubtful conversation is not opened.
    getAd.mockReturnValue(new Promise(() => {}));
    await dispatch(requestNewClassified({ uuid: 'flat', slug: '' }));

    const { source, onNavigationStateChange } = screen.getByTestId('web-view').props;
    const url = `${new URL(source.uri).origin}/fr/ui/rentals/flat/booking/success?conversationId=a&conversationId=b`;
    await act(async () => onNavigationStateChange({ url, loading: false }));
    expect(trackQvlEvent).toHaveBeenCalledWith('ltr - landlord paiement success page view', expect.anything());
    expect(screen.getByText('Échangez avec votre nouveau locataire')).toBeOnTheScreen();
    await act(async () => fireEvent.press(screen.getByText('Accéder à la messagerie')));
    expect(route()).toBe('TENANT_FEE_PAYMENT_FUNNEL_SCREEN');
  },
);
