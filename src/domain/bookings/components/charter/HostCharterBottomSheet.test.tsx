/*
 * Checks the charter sheet through a small page that owns its visibility, as a real caller would.
 * One table covers the choice of subtitle around the renewal date; the other test covers the page
 * order, the acknowledgement and the tracking of each opening.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { changeLanguage } from '@/i18n/changeLanguage';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { HostCharterBottomSheet } from './HostCharterBottomSheet';

jest.mock('@/tracking/trackQvlEvent');
// Months count from 0, so today is 10 May 2024 at noon.
jest.useFakeTimers({ now: new Date(2024, 4, 10, 12) });
beforeEach(() => changeLanguage('fr'));

const press = (text: string) => fireEvent.press(screen.getByText(text));

async function open(props: Partial<ComponentProps<typeof HostCharterBottomSheet>>) {
  function Page() {
    const [isVisible, setIsVisible] = useState(false);
    return (
      <>
        <Button text="Publier" onPress={() => setIsVisible(true)} />
        <HostCharterBottomSheet
          isVisible={isVisible}
          onVisibilityChange={setIsVisible}
          onAcknowledge={() => {}}
          {...props}
        />
      </>
    );
  }
  await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });
  await act(async () => press('Publier'));
}

// The window runs from 0 to 15 days: 10 May is 0 and 25 May is 15, both close, while 26 May is 16
// and 9 May is -1. A missing date counts as not close.
test.each([
  [false, '2024-05-20', /^En publiant/],
  [true, '2024-05-10', /renouvellement le 10\/05\/2024,/],
  [true, '2024-05-25', /renouvellement le 25\/05\/2024,/],
  [true, '2024-05-26', /^Depuis votre dernier/],
  [true, '2024-05-09', /^Depuis votre dernier/],
  [true, undefined, /^Depuis votre dernier/],
])('renewal: %s, on %s', async (isRenewal, closestRenewalDate, subtitle) => {
  await open({ isRenewal, closestRenewalDate });
  expect(screen.getByText(subtitle)).toBeOnTheScreen();
});

test('only the second page acknowledges; each opening starts on the first, and is recorded', async () => {
  const onAcknowledge = jest.fn();
  jest.mocked(trackQvlEvent).mockClear();
  await open({ onAcknowledge });
  // The second page is mounted already, but hidden from queries while the first is current.
  expect(screen.queryByText('J’ai compris')).toBeNull();
  ['Suivant', 'Précédent', 'Suivant', 'J’ai compris'].forEach(press);
  expect(onAcknowledge).toHaveBeenCalledTimes(1);
  // Acknowledging leaves the sheet open, since this owner does nothing in onAcknowledge.
  expect(screen.getByText('Précédent')).toBeOnTheScreen();

  await pressBack();
  // Gives the closing time to finish, so that the next press is a fresh opening.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => press('Publier'));
  expect(screen.getByText('Suivant')).toBeOnTheScreen();
  const views = jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.includes('charter'));
  expect(views).toEqual(Array(2).fill(['vacation rentals - avora host charter viewed']));
});
