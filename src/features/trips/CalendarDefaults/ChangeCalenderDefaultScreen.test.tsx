import { fireEvent, screen } from '@testing-library/react-native';
import { ClassifiedPeriodsSlice } from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import { NewClassifiedDetailSlice } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { stepperT } from '@/ui/input/texts';
import { HOST, openTripsScreen, press, route } from '@test/openTripsScreen';
import { linesOnScreen } from '@test/renderAdSection';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => jest.useFakeTimers());

const ROUTE = 'RLX_CHANGE_CALENDAR_DEFAULT_SCREEN';
const KEYS = { uuid: 'a1', slug: 'villa' };
const { updateCalendarDefaultsRequest } = ClassifiedPeriodsSlice.actions;

const price = () => screen.getByLabelText('Prix à la nuit par défaut');
const nights = () => screen.getByLabelText('Nombre de nuits minimum par défaut');
const faults = () => linesOnScreen().filter((line) => /autorisé|^Saisissez/.test(line));

test('the ad’s late answer fills only what is untouched', async () => {
  const { dispatch, sent } = await openTripsScreen(ROUTE, KEYS, HOST);
  fireEvent.changeText(price(), '92,5');
  const ad = { ...KEYS, defaultPrice: 85, defaultMinimumNights: 2, currency: 'GBP' };
  await dispatch(NewClassifiedDetailSlice.actions.newClassifiedSuccess(ad as never));
  expect(linesOnScreen()).toContain('£');

  fireEvent.changeText(price(), '0');
  await press('Appliquer');
  expect(faults()).toEqual(['Le prix par nuit minimum autorisé est de 1£']);
  fireEvent.changeText(price(), '92,5');
  await press('Appliquer');
  expect(sent(updateCalendarDefaultsRequest)).toEqual([
    { classifiedId: 'a1', classifiedSlug: 'villa', defaultPricePerNight: 92.5, defaultMinimumNights: 2 },
  ]);
  expect(trackQvlEvent).toHaveBeenCalledWith(expect.stringContaining('changes submitted'), {
    min_night_changed: false,
    night_price_changed: true,
  });
  expect(route()?.name).not.toBe(ROUTE);
});

test.each([
  ['the ad', NewClassifiedDetailSlice.actions.newClassifiedFailure(KEYS)],
  ['its calendar', NewClassifiedDetailSlice.actions.newClassifiedSuccess(KEYS, { ...KEYS, isCalendarMissing: true })],
])(
  'what is untouched is sent as the calendar’s page has left it, also when %s can’t be read at first',
  async (...given) => {
    const [, failure] = given;
    const { dispatch, sent } = await openTripsScreen(ROUTE, KEYS, HOST);
    const { newClassifiedSuccess, requestNewClassified } = NewClassifiedDetailSlice.actions;
    const answer = (defaultPrice: number, defaultMinimumNights: number) =>
      dispatch(newClassifiedSuccess({ ...KEYS, defaultPrice, defaultMinimumNights } as never));
    await answer(85, 2);
    await press('Voir votre calendrier', 'link');
    await dispatch(NavigationActions.back());

    await dispatch(failure);
    await press('Appliquer');
    expect([sent(requestNewClassified).length, sent(updateCalendarDefaultsRequest)]).toEqual([3, []]);
    // Half a price must not leave by the press before it.
    fireEvent.changeText(price(), '9');
    await answer(95, 4);
    fireEvent.changeText(price(), '99');
    expect(sent(updateCalendarDefaultsRequest)).toEqual([]);
    await press('Appliquer');
    expect(sent(updateCalendarDefaultsRequest)).toMatchObject([{ defaultPricePerNight: 99, defaultMinimumNights: 4 }]);
  },
);

test('a house that was let by the week has the price of a night since it is let by the night', async () => {
  const { dispatch } = await openTripsScreen(ROUTE, KEYS, HOST);
  const byWeek = { ...KEYS, defaultPriceType: 'week', defaultPrice: 700, defaultPricePerNight: 110 };
  await dispatch(NewClassifiedDetailSlice.actions.newClassifiedSuccess(byWeek as never));
  expect(price()).toHaveDisplayValue('110');
  const byNight = { ...KEYS, defaultPriceType: 'day', defaultPrice: 120 };
  await dispatch(NewClassifiedDetailSlice.actions.newClassifiedSuccess(byNight as never));
  expect(price()).toHaveDisplayValue('120');
});

test('bounds are checked from the first submission on, and the buttons keep to them', async () => {
  const { sent } = await openTripsScreen(ROUTE, KEYS, HOST);
  fireEvent.changeText(nights(), '91');
  expect(faults()).toEqual([]);
  await press('Appliquer');
  expect(faults()).toEqual(['Saisissez un nombre', 'Le nombre maximum de nuit autorisé est de 90']);

  for (const [typedPrice, typedNights, expected] of [
    ['', '0', ['Le prix par nuit minimum autorisé est de 1€', 'Le nombre minimum de nuit autorisé est de 1']],
    ['100000', '1', ['Le prix par nuit maximum autorisé est de 99999€']],
    ['99999', '90', []],
  ]) {
    fireEvent.changeText(price(), typedPrice);
    fireEvent.changeText(nights(), typedNights);
    expect(faults()).toEqual(expected);
  }
  await press(stepperT('increase'));
  expect(nights()).toHaveDisplayValue('90');
  fireEvent.changeText(nights(), '1');
  await press(stepperT('decrease'));
  expect(nights()).toHaveDisplayValue('1');
  expect(sent(updateCalendarDefaultsRequest)).toEqual([]);
});
