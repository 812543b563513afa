/*
 * Presses days of a calendar inside a bottom sheet, with the clock set to noon on 10 May 2024, and
 * reads the outcome from the screen: which days are selected, disabled or priced. A small page
 * owns the period, so a press goes the whole way through `onChange` and back as a prop. The last
 * test draws the footer's rows alone, with and without known days.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { CalendarDay } from '@/domain/classified/model/details/CalendarDay';
import { changeLanguage } from '@/i18n/changeLanguage';
import type { Period } from '@/ui/calendar/Period';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { StayRows } from './CalendarFooter';
import { ClassifiedCalendar } from './ClassifiedCalendar';

jest.useFakeTimers({ now: new Date(2024, 4, 10, 12) });
beforeEach(() => changeLanguage('fr'));

/**
 * Two nights at least: after an arrival on the 11th, the 12th is too near and the 13th is the
 * first departure.
 */
const FREE = { isAvailable: true, isArrivalAllowed: true, isDepartureAllowed: true, priceNight: 85, minNights: 2 };
/**
 * Keyed by the day of the month, and laid over `FREE`.
 */
const CHANGES: Record<number, Partial<CalendarDay>> = {
  12: { priceNight: 0 },
  15: { priceNight: 85.5 },
  20: { isAvailable: false },
};
const calendarDays = Object.fromEntries(
  Array.from({ length: 15 }, (_, at) => {
    // `at` runs from 0 to 14, which gives 10 to 24 May. Each number has two digits, so the key
    // needs no padding.
    const date = `2024-05-${at + 10}`;
    return [date, { ...FREE, date, ...CHANGES[at + 10] }];
  }),
);

const day = (number: number) => screen.getByTestId(`day_2024-05-${number}`);
/**
 * A day's testID ends in its two digits, so `day_2024-05-11` becomes 11.
 */
const chosen = () => screen.queryAllByRole('button', { selected: true }).map(({ props }) => +props.testID.slice(-2));

async function show(currency = 'EUR') {
  function Page() {
    const [selectedPeriod, onChange] = useState<Period>();
    return (
      <BottomSheet isVisible>
        <ClassifiedCalendar
          {...{ calendarDays, selectedPeriod, currency, onChange }}
          daysStatus="RESOLVED"
          loadDays={() => {}}
        />
      </BottomSheet>
    );
  }
  await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });
  await wait(100);
}

async function press(number: number) {
  fireEvent.press(day(number));
  await wait(50);
}

test('a pressed day shows at once, the stay follows, and a new arrival leaves no mark behind', async () => {
  await show();
  await press(11);
  // The 20th is taken, so no stay from the 11th can reach the 22nd.
  expect(day(22)).toBeDisabled();

  // Pressed without a wait, to see the moment when the 14th is marked but the days between aren't
  // yet.
  fireEvent.press(day(14));
  expect(chosen()).toEqual([11, 14]);
  await wait(50);
  expect(chosen()).toEqual([11, 12, 13, 14]);
  // The 12th costs 0, the 14th is now the departure and the 20th is taken, which leaves a price on
  // the 13th alone.
  expect([12, 13, 14, 20].map((number) => day(number).props.accessibilityLabel.includes('€'))).toEqual([
    false,
    true,
    false,
    false,
  ]);
  // The day number 13 followed by its price of 85.
  expect(day(13)).toHaveTextContent(/^1385\s€$/);

  // The stay is complete by now, so the 22nd is free to start a new one.
  await press(22);
  expect(chosen()).toEqual([22]);
});

test('a day that is too near says so for five seconds, and changes nothing', async () => {
  await show();
  await press(11);
  await press(12);
  // With the 50 ms inside `press` this makes 4850 ms, just short of five seconds. The next 200 ms
  // go past them.
  await wait(4800);
  expect(screen.getByText('2 nuits minimum')).toBeOnTheScreen();
  await wait(200);
  expect(screen.queryByText('2 nuits minimum')).toBeNull();
  expect(chosen()).toEqual([11]);
});

test('prices are in the rental’s currency, with both digits of their cents or none', async () => {
  await show('CHF');
  expect([14, 15].map((number) => day(number).props.accessibilityLabel)).toEqual([
    expect.stringMatching(/, 85\sCHF$/),
    expect.stringMatching(/, 85,50\sCHF$/),
  ]);
});

test('left open overnight, it no longer offers the day that has passed', async () => {
  await show();
  await press(11);
  // The clock jumps to the morning of the 12th, and a minute then passes for the calendar to
  // notice. The arrival on the 11th is over, so the 14th starts a stay instead of ending one.
  jest.setSystemTime(new Date(2024, 4, 12, 8));
  await wait(60_000);
  expect([11, 12].map((number) => day(number).props.accessibilityState.disabled)).toEqual([true, false]);
  await press(14);
  expect(chosen()).toEqual([14]);
});

test('a stay that was chosen before waits for the days that decide about it', async () => {
  const selectedPeriod = { start: new Date(2024, 4, 11), end: new Date(2024, 4, 14) };
  const rowsOn = (days: typeof calendarDays) => () => {
    const calendar = { calendarDays: days, selectedPeriod, currency: 'EUR', calendarNotUpToDate: false };
    return <StayRows calendar={{ ...calendar, clearSelection() {}, submit() {}, priceSummary: {} }} submitText="OK" />;
  };
  // The period is the same both times; only the known days differ.
  for (const [days, isDisabled] of [
    [{}, true],
    [calendarDays, false],
  ] as const) {
    await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: rowsOn(days) }) } } });
    expect(screen.getByRole('button', { name: 'OK', disabled: isDisabled })).toBeOnTheScreen();
  }
});
