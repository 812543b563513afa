import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import Share from 'react-native-share';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { clipboard } from '@/platform/sharing/clipboard';
import { readFileAsBase64 } from '@/platform/files/readFileAsBase64';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressButton } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { addUtmToUrl } from './addUtmToUrl';
import { BottomSheetShare, type BottomSheetShareProps } from './BottomSheetShare';
import { shareContentOf } from './ShareContent';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/platform/files/readFileAsBase64', () => ({ readFileAsBase64: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

const installed = { isAvailable: true };
const ALL = { facebook: installed, 'facebook messenger': installed, twitter: installed, whatsapp: installed };
const campaign = (source: string) => `utm_source=${source}&utm_medium=virality&utm_campaign=share.post`;
const link = (source: string) => `https://q.test/ad?${campaign(source)}`;

async function shareSheet(props: Partial<BottomSheetShareProps> = {}) {
  const setModalVisible = jest.fn();
  const classified = { title: 'T2/T3', url: 'https://q.test/ad' };
  const Page = () => (
    <BottomSheetShare isVisible appsAvailabilityItems={ALL} {...{ classified, setModalVisible }} {...props} />
  );
  const { actions } = await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });
  const toasts = () => actions.filter(ToastSlice.actions.pushError.match).length;
  return { closings: setModalVisible.mock.calls, events: jest.mocked(trackQvlEvent).mock.calls, toasts };
}

test.each([
  ['', ''],
  ['https://q.test/a?b=c+d#photos', `https://q.test/a?b=c+d&${campaign('email')}#photos`],
  [
    'https://q.test/i?utm_campaign=x&origin=lea&utm_source=app',
    'https://q.test/i?utm_campaign=share.post&origin=lea&utm_source=email&utm_medium=virality',
  ],
])('the link %j is shared as %j', (address, expected) => expect(addUtmToUrl(address, 'email')).toBe(expected));

test.each([
  [{ price: 0, priceCurrency: '0 €' }, 'fr', 'Vélo'],
  [{ price: 120, currency: null }, undefined, 'Vélo (120\u00a0€)'],
  [{ price: 120, currency: 'GBP' }, 'en_GB', 'Vélo (£120)'],
  [{ price: 120, currency: '?', priceCurrency: '120 F' }, 'fr', 'Vélo (120 F)'],
])('the message of an ad with %j for %s is %j', (price, locale, expected) => {
  expect(shareContentOf({ title: 'Vélo', ...price }, locale).message).toBe(expected);
});

test.each([
  [/email/, 'email', 'mail'],
  [/Facebook/, 'facebook', 'facebook'],
  [/WhatsApp/, 'whatsapp', 'whatsapp'],
  [/Twitter/, 'twitter', 'twitter'],
])('%s gets its own link, and the sheet closes though the share fails', async (row, source, app_package_name) => {
  jest.mocked(Share.shareSingle).mockRejectedValueOnce(new Error('cancelled'));
  const { closings, events } = await shareSheet();
  await pressButton(row);
  expect(Share.shareSingle).toHaveBeenCalledWith(expect.objectContaining({ social: source, url: link(source) }));
  expect([events, closings]).toEqual([[['ad - ad shared', { app_package_name }]], [[false]]]);
});

test('Messenger gets the whole link as one value', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('no such application'));
  const { closings } = await shareSheet();
  await pressButton(/Messenger/);
  expect([...new URL(openURL.mock.calls[0][0]).searchParams]).toEqual([['link', link('messenger')]]);
  expect(closings).toEqual([[false]]);
});

test('without the one mail application that the kit knows, the e-mail is written in another', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValueOnce(true);
  jest.mocked(Share.shareSingle).mockRejectedValueOnce(new Error('Mail services are not available.'));
  await shareSheet({ shareOptionObject: { url: 'https://q.test/ad', subject: 'Vu & aimé', message: 'Vélo' } });
  await pressButton(/email/);
  const { protocol, searchParams } = new URL(openURL.mock.lastCall![0]);
  expect([protocol, ...searchParams.values()]).toEqual(['mailto:', 'Vu & aimé', `Vélo ${link('email')}`]);
});

test("the system's menu counts only a share that was made, and leaves the sheet open", async () => {
  jest
    .mocked(Share.open)
    .mockRejectedValueOnce(new Error('cancelled'))
    .mockResolvedValueOnce({ success: true, message: 'org.notes' });
  const { closings, events } = await shareSheet({ isProProfileSharing: true, trackingData: { city_pro: 'Lyon' } });
  for (let time = 0; time < 3; time++) await pressButton('Plus d’options');
  expect(events).toEqual([
    ['pro - profile pro shared', { app_package_name: 'org.notes', city_pro: 'Lyon' }],
    ['pro - profile pro shared', { app_package_name: 'other', city_pro: 'Lyon' }],
  ]);
  expect(closings).toEqual([]);
});

test('a picture goes with the link; an unreadable or empty one shares nothing, which is told', async () => {
  jest.mocked(readFileAsBase64).mockRejectedValueOnce(new Error()).mockResolvedValueOnce('').mockResolvedValue('QQ==');
  const { closings, toasts } = await shareSheet({ shareUri: 'file:///capture.jpg' });
  for (let time = 0; time < 3; time++) await pressButton(/WhatsApp/);
  expect(jest.mocked(Share.shareSingle).mock.calls).toMatchObject([
    [{ url: 'data:image/jpeg;base64,QQ==', filename: 'T2-T3', message: `T2/T3 \n ${link('whatsapp')}` }],
  ]);
  expect([closings, toasts()]).toEqual([[[false]], 2]);

  await pressButton('Plus d’options');
  expect(Share.open).toHaveBeenCalledWith(expect.objectContaining({ filenames: ['T2-T3.jpeg'] }));
});

test('the link is marked as copied only once the clipboard has it', async () => {
  const copy = jest.spyOn(clipboard, 'copy').mockRejectedValueOnce(new Error('refused')).mockResolvedValueOnce();
  const shareOptionObject = { url: 'https://q.test/i', subject: '', message: '' };
  await shareSheet({ showCopyClipboardOption: true, clipboardText: 'Copier', shareOptionObject });
  await pressButton('Copier');
  expect(screen.queryByLabelText('Lien copié')).toBeNull();
  await pressButton('Copier');
  expect(screen.getByLabelText('Lien copié')).toBeOnTheScreen();
  expect(copy).toHaveBeenLastCalledWith('https://q.test/i');
});
