import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fr } from 'date-fns/locale/fr';
import { createRef, type ComponentProps } from 'react';
import { changeLanguage } from '@/i18n/changeLanguage';
import { DateDefaults } from '@/i18n/DateDefaults';
import { weeksOf } from './BaseMonth';
import { CalendarV2, type CalendarHandle } from './CalendarV2';

jest.useFakeTimers({ now: new Date(2024, 4, 10, 23, 30) });
beforeEach(() => changeLanguage('fr'));

const may = (day: number, hour = 0) => new Date(2024, 4, day, hour);
const weekdays = () =>
  screen.getAllByText(/^[A-Z][a-z]{2}\.?$/, { includeHiddenElements: true }).map(({ props }) => props.children);

async function draw(props: ComponentProps<typeof CalendarV2>) {
  render(<CalendarV2 visibleRangeInMonths={1} {...props} />);
  await act(() => jest.advanceTimersByTimeAsync(100));
}

test.each([
  [new Date(2024, 0, 31), 1, 2, '2024-01-01', '2024-02-01'],
  [undefined, undefined, 13, '2024-05-01', '2025-05-01'],
  [undefined, 24, 13, '2024-05-01', '2025-05-01'],
])('from %s, a range of %s lists %i months', async (startDate, visibleRangeInMonths, ...expected) => {
  const ref = createRef<CalendarHandle>();
  await draw({ startDate, visibleRangeInMonths, ref, renderMonth: () => null });
  const months = ref.current!.props.data!;
  expect([months.length, months[0], months.at(-1)]).toEqual(expected);
});

test.each([
  ['2021-02-01', 1, 4, 0, '2021-02-28'],
  ['2021-02-01', 0, 5, 1, '2021-02-28'],
  ['2024-09-01', 1, 6, 6, '2024-09-30'],
  ['2024-02-01', 1, 5, 3, '2024-02-29'],
] as const)('%s, with weeks from day %i, has %i rows and %i empty places first', (month, weekStartsOn, ...expected) => {
  const weeks = weeksOf(month, weekStartsOn);
  expect([weeks.length, weeks[0].indexOf(month), weeks.flat().findLast(Boolean)]).toEqual(expected);
});

test.each([
  [undefined, 10, { start: may(10) }],
  [{ start: may(12, 15) }, 13, { start: may(12, 15), end: may(13) }],
  [{ start: may(12) }, 12, { start: may(12) }],
  [{ start: may(12) }, 11, { start: may(11) }],
  [{ start: may(12), end: may(14) }, 20, { start: may(20) }],
  [undefined, 9, undefined],
])('with %j, a press on %i May gives %j', async (value, day, period) => {
  const onChange = jest.fn();
  await draw({ value, onChange });
  fireEvent.press(screen.getByRole('button', { name: new RegExp(` ${day} mai`) }));
  expect(onChange.mock.calls[0]?.[0]).toEqual(period);
});

test('a period is marked across months', async () => {
  await draw({ value: { start: may(30), end: new Date(2024, 5, 2) } });
  const days = screen.getAllByRole('button', { selected: true }).map(({ props }) => props.testID.slice(-5));
  expect(days).toEqual(['05-30', '05-31', '06-01', '06-02']);
});

test('the header follows the start of the week, and all follows the language', async () => {
  DateDefaults.setDefaultOptions({ locale: fr, weekStartsOn: 0 });
  await draw({});
  expect(weekdays()).toEqual(['Dim.', 'Lun.', 'Mar.', 'Mer.', 'Jeu.', 'Ven.', 'Sam.']);
  await act(() => changeLanguage('en_GB'));
  expect(weekdays()).toEqual(['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun']);
  expect(screen.getByText('June 2024')).toBeOnTheScreen();
  await act(() => changeLanguage('en_US'));
  expect(weekdays()).toEqual(['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']);
});
