/*
 * Checks which parts of the calendar section a visitor and an owner see, then where its button and
 * link lead. Each case starts from a rental with online booking and changes only what it is about.
 * Texts are matched in French, so the language is set before each test.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { changeLanguage } from '@/i18n/changeLanguage';
import { systemLinks } from '@/platform/links/systemLinks';
import { renderAdSection } from '@test/renderAdSection';
import { ClassifiedCalendarSection } from './ClassifiedCalendarSection';
import type { ClassifiedDetailContextValue } from './ClassifiedDetailContext';

beforeEach(() => changeLanguage('fr'));

const RENTAL = { category: 'vacations__rentals', type: 'offering', isSecureBookingActivated: true } as const;

/**
 * `changes` are spread last, so they override the rental's defaults.
 */
function show(changes: NewClassified, isMyClassified: boolean, detail?: ClassifiedDetailContextValue) {
  renderAdSection(<ClassifiedCalendarSection />, { newClassified: { ...RENTAL, ...changes }, isMyClassified }, detail);
}

/**
 * The names found are listed in the order of these keys, so the expected arrays below must follow
 * it.
 */
const PIECES = {
  button: 'Poser une question',
  guest: /en toute sérénité/,
  host: /Vous disposez de 72 heures/,
  hostByDefault: /Vous disposez de 48 heures/,
  hurriedHost: /Vous disposez d’une heure/,
};

// Approval times are in seconds: 72 * 3600 reads as 72 hours and 3600 as one hour, with the French
// elision. Without one, the text says 48 hours. An ad that seeks a rental, or a guest room, shows
// nothing.
test.each<[NewClassified, boolean, string[]]>([
  [{}, false, ['button', 'guest']],
  [{ approvalTime: 72 * 3600 }, true, ['host']],
  [{}, true, ['hostByDefault']],
  [{ approvalTime: 3600 }, true, ['hurriedHost']],
  [{ isSecureBookingActivated: false }, false, ['button']],
  [{ isSecureBookingActivated: false }, true, []],
  [{ type: 'looking_for' }, false, []],
  [{ category: 'vacations__guest_rooms' }, false, []],
])('%j (own: %s) shows %j', (changes, isMine, pieces) => {
  show(changes, isMine);
  expect(Object.entries(PIECES).flatMap(([name, text]) => (screen.queryByText(text) ? name : []))).toEqual(pieces);
});

test('the gate decides whether a question may be asked', () => {
  const [open, gate] = [jest.fn(), jest.fn()];
  // The mocked gate never calls what it receives, so `open` staying untouched proves that the
  // button leaves the decision to the gate.
  show({}, false, { modalManager: { open }, onHandleTenantPackAction: gate });
  fireEvent.press(screen.getByText(PIECES.button));
  expect(open).not.toHaveBeenCalled();
  expect(gate.mock.calls).toEqual([[open, 'contact']]);
});

test('the link opens the terms', async () => {
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue();
  show({}, true);
  fireEvent.press(screen.getByText('conditions particulières'));
  // The press returns before the link is opened, hence the wait. Only the end of the address is
  // compared.
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringMatching(/\/files\/terms-of-vacations-rentals$/)));
});
