import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import {
  normalizeProProfile,
  toProProfileResponse,
  type ProProfileResponse,
} from '@/domain/members/model/pro/ProProfileResponse';
import { ActivityCategorySlice } from '@/domain/pros/store/ActivityCategorySlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigationRef } from '@/navigation/navigationRef';
import type { ParamsOf } from '@/navigation/RouteParams';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressButton, typeInto } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const HELD: ProProfile = {
  id: 'p',
  status: 'published',
  title: 'Plomberie et chauffage',
  activityCategory: 'work',
  visibilityProSearch: 'visible',
  phoneNumber: { countryCode: '+33', number: '639981234' },
};
const TITLE = 'Titre pro (Obligatoire)';
const { activityCategoriesSuccess, activityCategoriesFailure } = ActivityCategorySlice.actions;
const CATEGORIES = activityCategoriesSuccess([
  { id: 'work', label: 'Travaux', iconUrl: '' },
  { id: 'other', label: 'Autre', iconUrl: '' },
]);

const ME = CurrentUserSlice.actions.updateProfile({ role: 'MEMBER', uuid: 'me' });
const holding = (proProfile: ProProfile) => [
  proProfileSlice.actions.profileProSuccess(proProfile),
  CurrentUserSlice.actions.setProProfileUuidList(['p']),
];
const turnOn = (featureId: NewFeaturesEnum) => FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true });
const banner = (text = 'Une erreur est survenue') => screen.queryByText(text);

async function openEdition(changes: Partial<ProProfileResponse> | null = {}, params?: ParamsOf<'PRO_PROFILE_EDITION'>) {
  const waiting: ((answer: ApiResponse) => void)[] = [];
  const server = jest.fn((_?: object) => new Promise<any>((answer) => waiting.push(answer)));
  const record = { ...toProProfileResponse(HELD), ...changes };
  const ok = async (data: unknown): Promise<any> => ({ ok: true, data });
  const { dispatch } = await renderScreen('PRO_PROFILE_EDITION', {
    params,
    clients: {
      platform: {
        updateProProfile: server,
        getActivityCategories: server,
        getProProfileList: () => ok(changes ? [record] : []),
        getProProfile: () => ok(record),
      },
    },
    rows: { screens: { PRO_PROFILE: () => ({ default: () => null }) } },
    given: [CATEGORIES, ME, ...(changes ? holding({ ...HELD, title: 'Lue hier' }) : [])],
  });
  await act(() => jest.advanceTimersByTimeAsync(0));
  const refuse = (data: Problem) => act(async () => waiting.shift()!({ ok: false, problem: 'CLIENT_ERROR', data }));
  const accept = (data: object) => act(async () => waiting.shift()!({ ok: true, data }));
  return { dispatch, server, refuse, accept, sent: () => server.mock.lastCall?.[0] };
}

test.each([
  [TITLE, '', 'Aidez les membres à comprendre votre activité en une phrase'],
  [TITLE, 'Abcd', 'Votre titre doit contenir 5 caractères minimum.'],
  ['Informations complémentaires', '123456789', 'Votre avis doit contenir 10 caractères minimum.'],
  ['SIREN', '123456789', 'Veuillez entrer un numéro de SIREN (9 chiffres) valide'],
  ['Numéro de téléphone', '06 39', 'Veuillez entrer un numéro de téléphone valide'],
])('%s refuses "%s"', async (label, text, message) => {
  const { server } = await openEdition();
  await typeInto(label, text);
  await pressButton('Enregistrer');
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(server).not.toHaveBeenCalled();
});

test.each([
  ['visible', 0, 'visible', /Pro QVL$/],
  ['visible', 1, 'hidden', /Pro QVL$/],
  ['hidden', 0, 'hidden', /recevoir des avis/],
  ['hidden', 1, 'visible', /recevoir des avis/],
  ['denied', 0, 'denied', undefined],
] as const)('a profile that is %s, switched %i times, is saved as %s', async (held, isSwitched, saved, name) => {
  const { sent } = await openEdition({ visibilityProSearch: held });
  if (isSwitched) await act(async () => fireEvent.press(screen.getByRole('switch')));
  expect(screen.queryAllByRole('switch', { name })).toHaveLength(name ? 1 : 0);
  await pressButton('Enregistrer');
  expect(sent()).toMatchObject({ id: 'p', visibilityProSearch: saved, phoneNumber: '+33639981234', areaType: 'local' });
});

test('the other activity is asked for, and saved, only with its category', async () => {
  const { sent } = await openEdition({ activityCategory: 'other', activityCategoryOther: 'Sourcier' });
  await typeInto('Autre activité (Obligatoire)', '');
  await pressButton('Enregistrer');
  expect(screen.getByText('Ce champ est obligatoire')).toBeOnTheScreen();
  await pressButton(/^Activité/);
  await pressButton('Travaux');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await pressButton('Enregistrer');
  expect(sent()).toMatchObject({ activityCategory: 'work', activityCategoryOther: 'Sourcier' });
});

test('the flags make the location mandatory and add the values', async () => {
  const { dispatch, server } = await openEdition();
  expect(screen.queryByText('Ajouter une valeur')).toBeNull();
  await dispatch(turnOn(NewFeaturesEnum.PRO_PROFILE_LOCATION), turnOn(NewFeaturesEnum.PRO_PROFILE__PRO_PROFILE_VALUES));
  await pressButton('Enregistrer');
  expect(screen.getByRole('button', { name: /^Localisation \(Obligatoire\)/ })).toBeOnTheScreen();
  expect(screen.getByText('Ce champ est obligatoire')).toBeOnTheScreen();
  expect(server).not.toHaveBeenCalled();
  await pressButton('Ajouter une valeur');
  expect(screen.getByText('Développement durable')).toBeOnTheScreen();
});

test('a refusal shows under its field, or in the banner when no field has it, until the next save', async () => {
  const { refuse } = await openEdition();
  await pressButton('Enregistrer');
  expect(screen.getByRole('button', { name: 'Annuler' })).toBeDisabled();
  await refuse({ violations: [{ propertyPath: 'location.placeId', message: 'Adresse introuvable' }] });
  expect(screen.getByText('Adresse introuvable')).toBeOnTheScreen();
  expect(banner()).toBeNull();

  await pressButton('Enregistrer');
  expect(screen.queryByText('Adresse introuvable')).toBeNull();
  await refuse({ violations: [{ propertyPath: 'areaType', message: 'Zone inconnue' }] });
  expect(banner('Zone inconnue')).toBeOnTheScreen();
  await pressButton('Enregistrer');
  expect(banner()).toBeNull();
});

test('a saved form doesn’t stay under the dashboard', async () => {
  const { dispatch, accept } = await openEdition();
  const route = () => navigationRef.getCurrentRoute()?.name;
  await pressButton('Enregistrer');
  await accept({ id: 'p' });
  expect(route()).toBe('PRO_PROFILE');
  await dispatch(NavigationActions.back());
  expect(route()).toBe('HOME_CLASSIFIEDS_LIST');
});

test('an offline profile is not saved, and a reactivation that fails is told', async () => {
  const { refuse, server, sent } = await openEdition({ status: 'unpublished' }, { shouldOpenDeactivateModal: true });
  await pressButton('Réactiver');
  expect(sent()).toMatchObject({ id: 'p', status: 'published' });
  await refuse({ detail: 'Compte suspendu' });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByRole('button', { name: 'Désactiver' })).toBeNull();
  expect(banner('Compte suspendu')).toBeOnTheScreen();
  await pressButton('Enregistrer');
  expect(screen.getByText('Profil Pro désactivé')).toBeOnTheScreen();
  expect(server).toHaveBeenCalledTimes(1);
});

test('without a record it is a creation, which needs the charter; a record that comes late fills the form', async () => {
  const { dispatch, refuse, sent } = await openEdition(null);
  expect(screen.queryByText(/ctiver votre Profil Pro/)).toBeNull();
  await typeInto(TITLE, 'Menuiserie');
  await pressButton(/^Activité/);
  await pressButton('Travaux');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => fireEvent.press(screen.getByRole('checkbox')));
  expect(screen.getByRole('button', { name: 'Enregistrer' })).toBeDisabled();
  await act(async () => fireEvent.press(screen.getByRole('checkbox')));
  await pressButton('Enregistrer');
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(sent()).toEqual({
    title: 'Menuiserie',
    activityCategory: 'work',
    areaType: 'local',
    visibilityProSearch: 'hidden',
  });
  await refuse({});

  await dispatch(...holding(HELD));
  expect(screen.getByDisplayValue(HELD.title!)).toBeOnTheScreen();
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['pro - edit profile page viewed', { type_edition: 'creation', city_pro: '', postal_code_pro: '', jobs_pro: [] }],
  ]);
});

test('categories that could not be loaded are asked for again', async () => {
  const { dispatch, server } = await openEdition();
  await dispatch(activityCategoriesFailure('Pas de réseau'));
  await act(async () => fireEvent.press(screen.getByText('Réessayer')));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(server).toHaveBeenCalledTimes(1);
});

test.each([
  ['their profile', holding({ ...HELD, title: 'Lue hier' }), [{ id: 'p', title: HELD.title }], HELD.title, 'update'],
  ['a creation, if they have none', [], [], '', 'creation'],
])('a member whose profile can’t be read gets no form, until a retry brings %s', async (_, held, data, title, type) => {
  let answer: (response: object) => void;
  const getProProfileList = () => new Promise<any>((resolve) => (answer = resolve));
  await renderScreen('PRO_PROFILE_EDITION', {
    clients: { platform: { getProProfileList } },
    given: [CATEGORIES, ME, ...held],
  });
  await act(async () => answer({ ok: false, problem: 'NETWORK_ERROR' }));
  expect(screen.getByText('Le chargement a échoué')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Retour' })).toBeOnTheScreen();
  await pressButton('Réessayer');
  expect(screen.queryByText('Enregistrer')).toBeNull();

  await act(async () => answer({ ok: true, data }));
  expect(screen.getByLabelText(TITLE)).toHaveDisplayValue(title!);
  expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.startsWith('pro - '))).toMatchObject([
    ['pro - edit profile page viewed', { type_edition: type }],
  ]);
});

test('what changes elsewhere while the form is open fills what the member hasn’t touched', async () => {
  const { dispatch, sent } = await openEdition({ website: 'https://roy.example.com' });
  await typeInto(TITLE, 'Chauffagiste');
  const changed = { ...toProProfileResponse(HELD), title: 'Plombier', companyName: 'Atelier Roy' };
  await dispatch(proProfileSlice.actions.profileProSuccess(normalizeProProfile(changed)));
  expect(screen.getByLabelText('Nom de l’entreprise')).toHaveDisplayValue('Atelier Roy');
  await pressButton('Enregistrer');
  expect(sent()).toMatchObject({ title: 'Chauffagiste', companyName: 'Atelier Roy', website: undefined });
});
