import { screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { PhoneNumberAccessSlice } from '@/domain/classified/store/PhoneNumberAccessSlice';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToPendingMemberAction } from '@/navigation/destinations/authentication';
import {
  navigateToProProfilePlanScoutWebviewScreen as toPlan,
  navigateToScoutingScreen as toScouting,
} from '@/navigation/destinations/classifiedManagement';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressText } from '@test/gestures';
import { linesOnScreen, renderAdSection, unanswered, type SectionOptions } from '@test/renderAdSection';
import { ContactModal } from './ContactModal';

jest.mock('@/tracking/trackQvlEvent');
jest.useFakeTimers();
beforeEach(() => {
  jest.clearAllMocks();
  return changeLanguage('fr');
});

const [MESSAGE, CALL, SMS] = ['Envoyer un message', 'Appeler', 'Envoyer un SMS'];
const REFUSAL = 'Ce membre ne souhaite pas être contacté par des professionnels';
const OLDER: Partial<Classified> = {
  id: 7,
  slug: 'piano',
  category: 'hobbies__music',
  phoneNumber: '+33612345678',
  url: 'https://q.example/post/piano?a=1&b=2',
  agencyOK: true,
};
const { requestPhoneNumberAccess } = PhoneNumberAccessSlice.actions;
const clients = { platform: { getPhoneNumber: unanswered }, longTermRentalsOpen: { get: unanswered } };
const [onClose, onNavigateToMessage] = [jest.fn(), jest.fn()];

function show(
  older: Partial<Classified> = {},
  newClassified: NewClassified | undefined = {},
  {
    isNameTruncated,
    isVisible = true,
    ...options
  }: SectionOptions & { isNameTruncated?: boolean; isVisible?: boolean } = {},
) {
  const sheet = <ContactModal {...{ isVisible, isNameTruncated, onClose, onNavigateToMessage }} />;
  const member = { url: 'https://q.example/camille' };
  return renderAdSection(sheet, { classified: { ...OLDER, ...older }, newClassified }, { member, clients, ...options });
}

test.each<[Partial<Classified>, NewClassified, boolean, string[]]>([
  [{}, {}, false, [MESSAGE, CALL, SMS]],
  [{ agencyOK: undefined }, {}, false, [MESSAGE, CALL, SMS, REFUSAL]],
  [{ phoneNumber: '' }, {}, false, [MESSAGE]],
  [{ category: 'vacations__rentals' }, {}, false, [MESSAGE]],
  [{}, { isPhoneNumberHidden: true }, false, [MESSAGE]],
  [{}, { tenantFeeApplicable: true }, false, [MESSAGE]],
  [{}, {}, true, [MESSAGE]],
])('the rows of %j and %j (short name: %s)', (older, current, isNameTruncated, rows) => {
  show(older, current, { isNameTruncated });
  expect(linesOnScreen()).toEqual(rows);
});

const agent: ProProfile = { id: 'p', activityCategory: 'real_estate' };
const privateSale: NewClassified = { category: 'realestate__sale', ownerType: 'INDIVIDUAL' };

const begunAbout = (adId: string) =>
  MessagingSlice.actions.conversationSuccess({
    conversation: { id: 'c', classified: { id: adId }, correspondant: { uuid: 'owner' }, messages: [] } as never,
  });

test.each<[ProProfile, NewClassified, ((slug: string) => object) | undefined, adWrittenAbout?: string]>([
  [agent, privateSale, toPlan],
  [{ ...agent, activeSubscriptionId: 's' }, { ...privateSale, category: 'realestate__rent' }, toScouting],
  [{ ...agent, activityCategory: 'other' }, privateSale, undefined],
  [agent, { ...privateSale, ownerType: 'PRO' }, undefined],
  [agent, { ...privateSale, category: 'realestate__share' }, undefined],
  [agent, privateSale, undefined, 'a'],
])('%j writes about %j', async (profile, current, destination, adWrittenAbout = 'another of the same owner') => {
  const given = [
    proProfileSlice.actions.profileProSuccess(profile),
    CurrentUserSlice.actions.setProProfileUuidList(['p']),
    begunAbout(adWrittenAbout),
  ];
  const { actions } = show({ uuid: 'a', user: { uuid: 'owner' } as User }, current, { given });
  await pressText(MESSAGE);
  expect(onClose).toHaveBeenCalled();
  expect(actions[0]).toEqual(destination?.('piano'));
  expect(onNavigateToMessage.mock.calls).toEqual(destination ? [] : [[]]);
});

test('a call is asked for and recorded once while the service answers, a text message all the same', async () => {
  const { actions } = show();
  const isBusy = (name: string) => !!screen.queryByRole('button', { name, busy: true });
  await pressText(CALL);
  await pressText(CALL);
  expect([CALL, SMS].map(isBusy)).toEqual([true, false]);
  await pressText(SMS);
  expect([CALL, SMS].map(isBusy)).toEqual([false, true]);
  expect(actions.filter(requestPhoneNumberAccess.match).map(({ payload }) => payload)).toEqual([
    { slug: 'piano', link: 'tel:+33612345678' },
    { slug: 'piano', link: expect.stringContaining('sms:') },
  ]);
  const tracked = { ad_id: 7, ad_category: 'hobbies__music' };
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['ad owner contacted', { ...tracked, ad_contact_origin: 'phone_number' }],
    ['ad owner contacted', { ...tracked, ad_contact_origin: 'sms' }],
  ]);
  expect(onClose).not.toHaveBeenCalled();
});

test('a text message is signed with both addresses, and an ad without id records nothing', async () => {
  const { actions } = show({ id: undefined });
  await pressText(SMS);
  const body = `\n--\nVotre annonce\u00a0: ${OLDER.url}\nMon Profil Quorvel\u00a0: https://q.example/camille`;
  expect(actions[0].payload).toEqual({
    slug: 'piano',
    link: expect.stringMatching(/^sms:\+33612345678[?&]body=[^&]+$/),
  });
  expect(decodeURIComponent((actions[0].payload as { link: string }).link.split('body=')[1])).toBe(body);
  expect(trackQvlEvent).not.toHaveBeenCalled();
});

test('a pending member gets no number', async () => {
  const { actions } = show({}, {}, { member: { role: 'PENDING_MEMBER' } });
  await pressText(CALL);
  expect(actions[0]).toEqual(navigateToPendingMemberAction());
  expect(actions.some(requestPhoneNumberAccess.match)).toBe(false);
});

test.each([
  [true, true, 1],
  [true, false, 0],
  [false, true, 0],
])('open: %s, flag: %s, the fee is refreshed %i time', (isVisible, TENANT_MATCHING_MVP, times) => {
  const { atMount } = show({}, { uuid: 'a', tenantFeeApplicable: true }, { isVisible, flags: { TENANT_MATCHING_MVP } });
  expect(atMount.filter(TenantFeeSlice.actions.requestTenantFeeByClassifiedId.match)).toHaveLength(times);
});
