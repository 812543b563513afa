import { act, fireEvent, screen } from '@testing-library/react-native';
import type { User } from '@/core/member/User';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { navigateToConversationList } from '@/navigation/destinations/messaging';
import { navigateToProProfilePublicScreen } from '@/navigation/destinations/proProfile';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { linesOnScreen, renderAdSection, unanswered } from '@test/renderAdSection';
import { ClassifiedOwnerProfileSection } from './ClassifiedOwnerProfileSection';
import { ClassifiedProProfileSummarySection } from './ClassifiedProProfileSummarySection';
import { ClassifiedStatisticsSection } from './ClassifiedStatisticsSection';

jest.mock('@/tracking/trackQvlEvent');
jest.useFakeTimers();
beforeEach(() => {
  jest.clearAllMocks();
  return changeLanguage('en_GB');
});

const user = { uuid: 'm', vanity: 'marc', firstName: 'Marc', fullName: 'Marc Dubois' } as User;
const open = jest.fn();
const early = { isTenantPackActive: true };

interface Viewer {
  isMyClassified?: boolean;
  isPriorityTenant?: boolean;
  isPressable?: boolean;
}
type Outcome = 'profile' | 'sheet' | 'nothing';

function expectOutcome(outcome: Outcome, dispatched: unknown, destination: object) {
  expect(dispatched).toEqual(outcome === 'profile' ? destination : undefined);
  expect(open.mock.calls).toEqual(outcome === 'sheet' ? [['tenantPack']] : []);
}

test.each<[Partial<Classified>, NewClassified | undefined, Viewer, string, Outcome]>([
  [{}, undefined, {}, 'Marc D.', 'nothing'],
  [{ category: 'realestate__sale' }, undefined, {}, 'Marc D.', 'nothing'],
  [{ category: 'realestate__sale', ownerType: 'PRO' }, undefined, {}, 'Marc Dubois', 'profile'],
  [{}, { category: 'realestate__sale', ownerType: 'PRO' }, {}, 'Marc Dubois', 'profile'],
  [{}, { category: 'realestate__sale', ownerType: 'INDIVIDUAL' }, {}, 'Marc D.', 'nothing'],
  [{}, { category: 'realestate__sale__new' }, {}, 'Marc D.', 'nothing'],
  [{}, { category: 'vacations__rentals', type: 'offering' }, {}, 'Marc D.', 'nothing'],
  [{}, { category: 'vacations__rentals', type: 'looking_for' }, {}, 'Marc Dubois', 'profile'],
  [{ isAnonymous: true }, {}, {}, 'Identity hidden', 'nothing'],
  [early, {}, {}, 'Marc Dubois', 'sheet'],
  [early, {}, { isPriorityTenant: true }, 'Marc Dubois', 'profile'],
  [early, {}, { isMyClassified: true }, 'Camille Durand', 'profile'],
  [{}, {}, { isMyClassified: true, isPressable: false }, 'Camille Durand', 'nothing'],
])('the author of %j and %j, for %j, is "%s": %s', (older, newClassified, viewer, name, outcome) => {
  const { isMyClassified, isPriorityTenant, isPressable } = viewer;
  const { actions } = renderAdSection(
    <ClassifiedOwnerProfileSection isPressable={isPressable} />,
    { classified: { user, ...older }, newClassified, isMyClassified },
    { member: { fullName: 'Camille Durand', isPriorityTenant }, modalManager: { open } },
  );
  fireEvent.press(screen.getByText(name));
  expectOutcome(outcome, actions[0], navigateToUserProfileAction(user, { shouldSponsor: false }));
});

const { getClassifiedOwnerProProfile, classifiedOwnerProProfileSuccess } = ClassifiedDetailsSlice.actions;
const keys = { slug: 'a', uuid: 'u' };
const PROFILE: ProProfile = {
  title: 'Agence',
  companyName: 'Pierres',
  activityCategory: 'real_estate',
  reviewStats: { averageRating: 4, total: 12 },
};

function showProfessional(older: Partial<Classified>, viewer: Viewer, changes: ProProfile, isOn = true) {
  const { isMyClassified, isPriorityTenant } = viewer;
  const success = classifiedOwnerProProfileSuccess({ ...keys, proProfile: { ...PROFILE, ...changes } });
  const { store, actions, atMount } = renderAdSection(
    <>
      <ClassifiedProProfileSummarySection />
      <ClassifiedOwnerProfileSection />
    </>,
    { classified: { ...keys, user, proProfileId: 'p', ...older }, newClassified: keys, isMyClassified },
    {
      given: [success],
      member: { isPriorityTenant },
      flags: { PROFESSIONAL_PROFILE_MVP: isOn },
      clients: { platform: { getProProfile: unanswered } },
      modalManager: { open },
    },
  );
  // What was held is asked for again, and not shown meanwhile.
  expect([atMount, linesOnScreen()]).toEqual([[getClassifiedOwnerProProfile({ ...keys, proProfileId: 'p' })], []]);
  act(() => void store.dispatch(success));
  actions.length = 0;
  return actions;
}

const RATED = '(12 reviews)';

test.each<[Partial<Classified>, Viewer, ProProfile, string[], Outcome]>([
  [{}, {}, {}, ['Marc Dubois', RATED], 'profile'],
  [{ category: 'realestate__sale__new' }, {}, { type: 'company' }, ['Pierres', RATED], 'nothing'],
  [early, {}, { type: 'company' }, ['Identity hidden'], 'sheet'],
  [early, { isPriorityTenant: true }, {}, ['Marc Dubois', RATED], 'profile'],
  [early, { isMyClassified: true }, {}, ['Marc Dubois', RATED], 'profile'],
])('the professional of %j, for %j, with %j', (older, viewer, profile, card, outcome) => {
  const actions = showProfessional(older, viewer, profile);
  expect(linesOnScreen()).toEqual(['QVL Pro - Agence', 'QVL Pro', ...card]);

  fireEvent.press(screen.getByRole('link'));
  expectOutcome(outcome, actions[0], navigateToProProfilePublicScreen('p', { trackingOrigin: 'ad' }));
  const viewed = { button_page_origin: 'ad', id_pro: 'p', activity_category: 'real_estate' };
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual(
    outcome === 'profile' ? [['pro - profile page viewed', viewed]] : [],
  );
});

test('without the flag, a professional’s ad names nobody', () => {
  showProfessional({}, {}, {}, false);
  expect(linesOnScreen()).toEqual([]);
});

test.each<[number, number, boolean, string[]]>([
  [1, 0, true, ['1', 'View']],
  [0, 3, true, ['3', 'Messages']],
  [0, 0, true, []],
  [2, 3, false, []],
])('%i visits and %i messages (own: %s)', (nbVisits, nbMessages, isMyClassified, lines) => {
  renderAdSection(<ClassifiedStatisticsSection />, { newClassified: { nbVisits, nbMessages }, isMyClassified });
  expect(linesOnScreen()).toEqual(lines);
});

test('only the messages lead somewhere', () => {
  const ad = { newClassified: { nbVisits: 2, nbMessages: 1 }, isMyClassified: true };
  const { actions } = renderAdSection(<ClassifiedStatisticsSection />, ad);
  fireEvent.press(screen.getByRole('button'));
  expect(actions).toContainEqual(navigateToConversationList());
});
