/*
 * Opens the network screen on its tab with chosen answers for the limit, then checks the card and
 * the toasts. The tables cover the card's looks by count and limit, and the answers that leave no
 * card. The last two tests start from figures already held, and read them again either on request
 * or by a simulated return to the app.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { ok, openNetwork, refused } from '@test/network';
import { SponsorshipLimitCountSlice } from './SponsorshipLimitCountSlice';

// The last test moves the clock, which `jest.setSystemTime` allows only under fake timers.
beforeEach(() => jest.useFakeTimers());

const TAB = 'POTENTIAL_REFEREES_SCREEN';

// With 0 out of 0 the card keeps the wording for a member below the limit, though the two figures
// are equal.
test.each([
  [0, 0, 'OneSixthsGauge', COLORS.PAPER_3, /encore parrainer 0 /],
  [1, 2, 'TreeSixthsGauge', COLORS.PAPER_3, /encore parrainer 1 nouvel inscrit .* à 2 par mois/],
  [2, 2, 'FiveSixthsGauge', COLORS.WARNING, /atteint la limite.*déjà parrainé 2 /],
  [4, 2, 'FullGauge', COLORS.ERROR, /dépassé la limite.*parrainé 4 /],
  [5, 2, 'CautionSign', COLORS.ERROR, /parrainé trop.*parrainé 5 .*plus de 2 /],
])('%i newcomers out of %i', async (sponsorshipCount, sponsorshipLimit, picture, borderColor, words) => {
  await openNetwork(TAB, { limit: ok({ sponsorshipCount, sponsorshipLimit }) });
  const card = screen.getByTestId('sponsorship_limit');
  expect(card).toHaveTextContent(words);
  expect(card).toHaveStyle({ borderColor });
  expect(screen.getByTestId(picture, { includeHiddenElements: true })).toBeOnTheScreen();
});

// The last case succeeds without a body: the reader needs one, so the member is told of an unknown
// error.
test.each([
  [refused({ title: 'Indisponible', detail: 'Revenez demain.' }), 'Indisponible\nRevenez demain.'],
  [refused({}, 502), 'Une erreur inconnue est survenue…'],
  [ok(undefined), 'Une erreur inconnue est survenue…'],
])('the answer %j is told, and leaves no card', async (limit, text) => {
  const { toasts } = await openNetwork(TAB, { limit });
  expect(toasts()).toEqual([text]);
  expect(screen.queryByTestId('sponsorship_limit')).toBeNull();
});

test('figures that are held stay through a reload and its failure', async () => {
  const { dispatch, getLimit, toasts } = await openNetwork(TAB);
  getLimit.mockResolvedValue(refused({ title: 'Indisponible' }));
  // No payload, so the reading isn't silent and its failure is told.
  await dispatch(SponsorshipLimitCountSlice.actions.request());
  expect(toasts()).toEqual(['Indisponible']);
  expect(screen.getByTestId('sponsorship_limit')).toHaveTextContent(/encore parrainer 2/);
});

test('after a day away the figures are those of the new month, and a failure to read them says nothing', async () => {
  const { getLimit, toasts } = await openNetwork(TAB, { limit: ok({ sponsorshipCount: 2, sponsorshipLimit: 2 }) });
  // Plays the system's part: passes the state to the listeners registered so far.
  const tell = (state: AppStateStatus) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
  async function comeBack() {
    tell('background');
    // The clock moves between the two states, so that the absence lasts a full day.
    jest.setSystemTime(Date.now() + 24 * 3600_000);
    await act(async () => tell('active'));
  }

  getLimit.mockResolvedValueOnce(refused({ title: 'Indisponible' }));
  await comeBack();
  // The card outlives the failed silent reading, and no toast is raised.
  expect([screen.getByTestId('sponsorship_limit'), toasts()]).toEqual([expect.anything(), []]);
  getLimit.mockResolvedValueOnce(ok({ sponsorshipCount: 0, sponsorshipLimit: 2 }));
  await comeBack();
  expect(screen.getByTestId('sponsorship_limit')).toHaveTextContent(/encore parrainer 2/);
});
