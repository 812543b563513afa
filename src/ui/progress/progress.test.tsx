import { fireEvent, render, screen } from '@testing-library/react-native';
import { elapsedPercent, type DateRange } from './elapsedPercent';
import { ErrorNotification } from './ErrorNotification';
import { ProgressBar } from './ProgressBar';

const may = (day: string) => `2024-05-${day}T00:00:00Z`;

test.each<[DateRange | undefined, number]>([
  [{ startDate: may('01'), endDate: may('11') }, 25],
  [{ startDate: new Date('2024-05-01T00:00:00.900Z'), endDate: new Date(may('11')) }, 25],
  [{ startDate: may('01'), endDate: may('02') }, 100],
  [{ startDate: may('05'), endDate: may('11') }, 0],
  [{ startDate: may('01'), endDate: may('01') }, 0],
  [{ startDate: null, endDate: may('11') }, 0],
  [undefined, 0],
])('at noon on 3 May, of %j, %d %% have passed', (period, percent) => {
  expect(elapsedPercent(period, Date.parse('2024-05-03T12:00:00Z'))).toBe(percent);
});

test.each([
  [33.4, 33],
  [140, 100],
  [NaN, 0],
])('a progress of %d is told as %d', (value, now) => {
  render(<ProgressBar value={value} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
});

test.each([
  [{}, 'ErreurUne erreur inconnue est survenue…'],
  [{ title: '', error: '' }, 'Erreur'],
  [{ title: 'Oups', error: 'Refusé' }, 'OupsRefusé'],
])('the notification %j reads %j and closes on a press', (props, text) => {
  const onClose = jest.fn();
  render(<ErrorNotification {...props} onClose={onClose} />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<ErrorNotification {...props} isVisible onClose={onClose} />);
  expect(screen.getByRole('button')).toHaveTextContent(text);
  fireEvent.press(screen.getByRole('button'));
  expect(onClose).toHaveBeenCalledTimes(1);
});
