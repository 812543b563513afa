import { screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { ProProfile, ProProfileLocation } from '@/domain/members/model/pro/ProProfile';
import { navigationRef } from '@/navigation/navigationRef';
import { systemLinks } from '@/platform/links/systemLinks';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { pressText } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { proProfileSlice } from '../../store/proProfileSlice';
import { BottomActionView } from './BottomActionView';
import { DashboardDescriptions } from './DashboardDescriptions';
import { ProfileLocation, ProProfileMapModal } from './locationMaps';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/tracking/trackUserInteraction');
/**
 * Kept in a variable because the link tests read its calls back.
 */
const opened = jest.spyOn(systemLinks, 'open').mockResolvedValue();
jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
// Clearing drops the recorded calls but keeps the implementations, so the link stubs set once
// above go on resolving. A reset would remove them.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const coordinate = { latitude: 45, longitude: 4 };
/**
 * The argument is the outer radius, in kilometres, which is the one the maps read. The radius
 * inside locationValue stays 0.
 */
const lyon = (radius: number): ProProfileLocation => ({
  locationValue: { id: 'l', name: 'Lyon, France', infos: '', radius: 0, provider: 'google', coordinate },
  radius,
  city: 'Lyon',
});
/**
 * The tracking fields expected for the seeded record: its id, its category and the city of its
 * location.
 */
const TRACKED = { id_pro: 'p', activity_category: 'work', city_pro: 'Lyon', postal_code_pro: '', jobs_pro: [] };

/**
 * The changes are spread last, so they win over the defaults, and an explicit undefined such as
 * location: undefined takes a default away.
 */
const show = (content: ReactNode, changes: ProProfile = {}) =>
  renderScreen('HELP', {
    rows: { screens: { HELP: () => ({ default: () => content }) } },
    given: [
      CurrentUserSlice.actions.updateProfile({ vanity: 'camille', role: 'MEMBER' }),
      proProfileSlice.actions.profileProSuccess({ id: 'p', activityCategory: 'work', location: lyon(20), ...changes }),
    ],
  });

const descriptions = <DashboardDescriptions proProfileId="p" setMapModalVisible={() => {}} />;
/**
 * Only the id and the owner are passed here. The professional record, phone number included,
 * reaches the bar through the store that show fills.
 */
const bar = (isMyProfile: boolean, isProProfilePending = false) => (
  <BottomActionView
    profile={{ vanity: 'sophie', firstName: 'Sophie' }}
    proProfileId="p"
    {...{ isMyProfile, isProProfilePending }}
  />
);

// The seeded location is present in the third row too, yet no 'Localisation' heading is expected
// there: without a description that block stays out.
test.each([
  [{ activityDescription: 'Fuites' }, ['Description', 'Localisation']],
  [
    { activityDescription: 'Fuites', location: undefined, companyName: 'Roy' },
    ['Description', 'Un mot sur l’entreprise'],
  ],
  [{ website: 'https://roy.example.com' }, ['Un mot sur l’entreprise']],
])('the blocks of %j', async (changes, headings) => {
  await show(descriptions, changes);
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(headings);
});

// Both rows expect the event, so a press is tracked even when the address is not one that gets
// opened.
test.each([
  ['https://roy.example.com', 1],
  ['intent://roy', 0],
])('the website %s opens %i times', async (website, times) => {
  await show(descriptions, { website });
  await pressText('Site web');
  expect(opened).toHaveBeenCalledTimes(times);
  expect(trackQvlEvent).toHaveBeenCalledWith('pro - profile website access', {
    ...TRACKED,
    button_page_origin: 'pro profile',
  });
});

// The numbers are radius, pins and circles. The picture shows either a pin or a circle, while the
// sheet keeps its pin beside the circle.
test.each([
  ['picture', 0, 1, 0],
  ['picture', 20, 0, 1],
  ['sheet', 0, 1, 0],
  ['sheet', 20, 1, 1],
])('the %s of an area of %i km has %i pin and %i circle', async (kind, radius, pins, circles) => {
  // Holds the setters of both components, so one object can serve either.
  const props = { location: lyon(radius), setModalVisible() {}, setMapModalVisible() {} };
  await show(kind === 'sheet' ? <ProProfileMapModal isVisible {...props} /> : <ProfileLocation {...props} />);
  expect(screen.queryAllByTestId('pin', { includeHiddenElements: true })).toHaveLength(pins);
  // The area of 20 km is looked up as 20000 metres. Several levels of the rendered tree may carry
  // the same radius prop, so Math.sign reduces any number of matches to 1.
  expect(Math.sign(screen.UNSAFE_queryAllByProps({ radius: 20_000 }).length)).toBe(circles);
});

// The pending state changes the button's text and its tracking label, but both rows end on the
// same form.
test.each([
  [true, 'Compléter votre profil Pro', 'PROPROFILE_CONTAINER_STICKY_BUTTON_UPDATE_PROFILE'],
  [false, 'Modifier votre Profil Pro', 'PROPROFILESCREEN_UPDATE_PROFILE'],
])('its owner is led to the form (pending: %s)', async (isPending, text, label) => {
  await show(bar(true, isPending));
  await pressText(text);
  expect(trackUserInteraction).toHaveBeenCalledWith(label);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'PRO_PROFILE_EDITION', params: { proProfileId: 'p' } });
});

// All three presses happen on one opening of the sheet, which works only because it stays open
// after the call.
test('a visitor calls, and sends an SMS that holds both pages', async () => {
  await show(bar(false, true), { phoneNumber: { countryCode: '+33', number: '639981234' } });
  await pressText('Contacter');
  await pressText('Appeler');
  await pressText('Envoyer un SMS');
  // Links are decoded first, so the encoded SMS body can be matched as plain text.
  const [call, sms] = opened.mock.calls.map(([url]) => decodeURIComponent(url));
  expect(call).toBe('tel:+33639981234');
  // The bare dot before 'body' accepts whichever character separates the number from the body.
  expect(sms).toMatch(/^sms:\+33639981234.body=\n--\n.*\/ui\/profiles\/p\n.*\/fr\/m\/camille$/);
  // The whole list is compared, so order counts and an extra event, for example from opening the
  // sheet, would fail the test.
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['pro - display phone number', TRACKED],
    ['pro - send SMS clicked', TRACKED],
  ]);
});

test('nobody can be contacted before their record has come', async () => {
  // The professional record is seeded here as well; what is left out is the owner's profile, and
  // that alone keeps the button busy and disabled.
  await show(<BottomActionView isMyProfile={false} isProProfilePending={false} proProfileId="p" />);
  const button = screen.getByRole('button', { name: 'Contacter' });
  expect(button).toBeBusy();
  expect(button).toBeDisabled();
});

test('a professional without a phone can only be written to', async () => {
  // The phone number object exists but its number is empty, so this covers the check on the number
  // itself rather than on the object.
  const { actions } = await show(bar(false), { phoneNumber: { countryCode: '', number: '' } });
  await pressText('Contacter');
  expect(screen.queryByText('Appeler')).toBeNull();
  await pressText('Envoyer un message');
  expect(trackQvlEvent).toHaveBeenCalledWith('pro - contact pro clicked', { ...TRACKED, lead_source: 'sticky_mobile' });
  expect(actions).toContainEqual(
    expect.objectContaining({
      routeName: 'CONTACT_MEMBER',
      params: { activityCategory: 'work', firstName: 'Sophie', vanity: 'sophie', profileId: 'p' },
    }),
  );
});
