import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import CropPicker from 'react-native-image-crop-picker';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { PlatformMember } from '@/domain/members/model/normalizeUser';
import { OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { ProfileDetailsSlice } from '@/domain/members/store/ProfileDetailsSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToEditProfileAction } from '@/navigation/destinations/members';
import { buildSettings } from '@/platform/settings/buildSettings';
import { UploadCareSlice } from '@/services/upload/UploadCareSlice';
import { analytics } from '@/tracking/analytics';
import { typeInto } from '@test/gestures';
import { button, heldOperation, ok, press, refused, routeInFront } from '@test/network';
import { renderScreen } from '@test/renderScreen';

jest.useFakeTimers();
jest.mock('@/forms/camera/checkGalleryPermissions', () => ({ checkGalleryPermissions: (go: () => void) => go() }));

const CAMILLE: PlatformMember = {
  ...{ vanity: 'camille', status: 'verified', firstName: 'Camille', lastName: 'Durand', civility: 'ms', locale: 'fr' },
  ...{ greetings: 'Chère Camille', birthdate: '1988-04-12', street: '24 rue Léon Frot', zip: '75011', city: 'Paris' },
  picture: 'https://pictures.example.com/old',
};

const HELD = CAMILLE as Partial<User>;
const answering = (record: PlatformMember) => async (): Promise<any> => ok({ ...CAMILLE, ...record });

/** The record as it was held since the sign-in, and as the service has it by now. */
async function open({ given = [] as Action[], record = {} as PlatformMember, getUser = answering(record) } = {}) {
  buildSettings.UCARE_CDN_URL = 'https://pictures.example.com';
  const [updateUser, upload] = [heldOperation(), heldOperation()];
  const recorded = jest.spyOn(analytics, 'recordEvent').mockClear();
  const app = await renderScreen('EDIT_MY_PROFILE', {
    given: [CurrentUserSlice.actions.updateProfile({ ...HELD, role: 'MEMBER', greetings: 'Lu hier' }), ...given],
    clients: { platform: { updateUser, getUser, getProProfileList: async () => ok([]) }, upload: { upload } },
    rows: { hosts: { CLASSIFIEDS: () => ({ default: () => null }) } },
  });
  await act(async () => {});
  return {
    ...app,
    updateUser,
    upload,
    sent: () => updateUser.mock.calls.map(([, body]) => body),
    nbSaveEvents: () =>
      recorded.mock.calls.filter(([event]) => /modifications saved/.test(JSON.stringify(event))).length,
  };
}

const pictureShown = () => JSON.stringify(screen.getByTestId('profile_picture').props.source);

async function pickPicture() {
  jest.mocked(CropPicker.openPicker).mockResolvedValue({ path: '/a.jpg', mime: 'image/jpeg', data: 'AAAA' } as never);
  await press('Photo de profil');
  await press('Bibliothèque');
  await act(async () => jest.advanceTimersByTime(1000));
}

test('what an earlier visit left behind neither closes the screen nor is saved', async () => {
  const { dispatch, sent, updateUser, nbSaveEvents } = await open({ given: [ProfileDetailsSlice.actions.success({})] });
  await dispatch(UploadCareSlice.actions.success({ uuid: 'late', imageUrl: 'https://pictures.example.com/late' }));
  expect(pictureShown()).toContain('/old');

  await press('Enregistrer');
  await press('Enregistrer');
  expect(sent()).toEqual([expect.objectContaining({ city: 'Paris', imageUrl: undefined })]);
  expect([routeInFront()?.name, nbSaveEvents()]).toEqual(['EDIT_MY_PROFILE', 1]);
  await updateUser.answer(ok(CAMILLE));
  expect(routeInFront()?.name).not.toBe('EDIT_MY_PROFILE');
});

test('a save waits for the upload, and takes what was typed meanwhile', async () => {
  const { sent, upload } = await open();
  await pickPicture();
  expect(pictureShown()).toContain('data:image/jpeg;base64,AAAA');
  await press('Enregistrer');
  await typeInto('Ville', 'Pantin');
  expect(sent()).toEqual([]);

  await upload.answer(ok({ file: 'new' }));
  expect(sent()).toMatchObject([{ city: 'Pantin', imageUrl: 'https://pictures.example.com/new/image' }]);
});

test('a failed upload puts the old picture back, is told, and drops the save that waited', async () => {
  const { sent, upload } = await open();
  await pickPicture();
  await press('Enregistrer');
  await upload.answer(refused({}, 500));
  expect(pictureShown()).toContain('/old');
  const banner = screen.getByText('Une erreur inconnue est survenue…');
  expect(sent()).toEqual([]);
  expect(button('Enregistrer')).toBeEnabled();
  await act(async () => jest.advanceTimersByTime(6000));
  expect(banner).not.toBeVisible();
});

test('what is emptied is removed on the server too', async () => {
  const record = { twitter: 'camille', webpage: 'camille.example', cellphone: '+33612345678' };
  const { sent } = await open({ record });
  for (const label of ['Twitter (Facultatif)', 'Site Internet (Facultatif)', 'Numéro de mobile'])
    await typeInto(label, '');
  await press('Enregistrer');
  expect(sent()).toMatchObject([{ twitter: '', webpage: '', cellphone: null }]);
});

test('nothing is sent while a rule fails, and the page goes up to the form of address', async () => {
  const { sent } = await open();
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /^Civilité/ })));
  await press('Effacer');
  await typeInto('Code postal', '7501');
  await typeInto('Numéro de mobile', '12');
  await typeInto('année', String(new Date().getFullYear() - 10));
  await press('Enregistrer');

  screen.getByRole('button', { name: /^Civilité, [^,]*$/ });
  for (const message of [/^Ce champ est oblig/, /^Votre code postal/, /de téléphone valide/, /15 ans/]) {
    screen.getByText(message);
  }
  expect([sent(), scrollTo.mock.lastCall]).toEqual([[], [{ y: 0 }]]);
});

test('a new name is saved only once it is confirmed, and a refusal keeps it in the form', async () => {
  const { sent, updateUser, nbSaveEvents } = await open();
  await typeInto('Prénom', 'Camille ');
  await press('Enregistrer');
  await press('Annuler');
  await act(async () => jest.advanceTimersByTime(1000));
  expect([routeInFront()?.name, sent()]).toEqual(['EDIT_MY_PROFILE', []]);

  await press('Enregistrer');
  await press('Confirmer la modification');
  await updateUser.answer(refused({ message: 'Ce prénom n’est pas valide.' }, 400));
  expect([sent(), nbSaveEvents()]).toMatchObject([[{ firstName: 'Camille ' }], 0]);
  screen.getByText('Ce prénom n’est pas valide.');
  expect(screen.getByLabelText('Prénom')).toHaveDisplayValue('Camille ', { normalizer: (text) => text });
});

test('who has no last name saves without giving one, and needn’t confirm anything', async () => {
  const { sent } = await open({ record: { lastName: null as never } });
  await typeInto('Ville', 'Pantin');
  await press('Enregistrer');
  expect(sent()).toEqual([expect.objectContaining({ city: 'Pantin', lastName: undefined })]);
});

test('the form waits for the record as it is by now, and offers a retry when that fails', async () => {
  const getUser = heldOperation();
  const { sent } = await open({ getUser, given: [CurrentUserSlice.actions.updateProfile({ webpage: 'old.example' })] });
  expect(screen.queryByText('Enregistrer')).toBeNull();
  await getUser.answer(refused({}, 500));
  await press('Réessayer');
  await getUser.answer(ok({ ...CAMILLE, description: 'Écrit sur le site' }));
  await press('Enregistrer');
  expect(sent()).toMatchObject([{ webpage: undefined, description: 'Écrit sur le site' }]);
});

test('what changes elsewhere while the form is open fills what the member hasn’t touched', async () => {
  const getUser = heldOperation();
  const { dispatch, sent } = await open({ getUser });
  await getUser.answer(ok(CAMILLE));
  await typeInto('Préférence de salutation', 'Chère Madame');
  await dispatch(OwnRecordSlice.actions.refreshOwnRecord());
  await getUser.answer(ok({ ...CAMILLE, greetings: 'Du site', street: '1 rue Neuve' }));
  await press('Enregistrer');
  expect(sent()).toMatchObject([{ greetings: 'Chère Madame', street: '1 rue Neuve' }]);
});

test('a save after a look at the settings page waits for what was changed there, also when a first reading fails', async () => {
  const getUser = heldOperation();
  const { dispatch, sent } = await open({ getUser });
  await getUser.answer(ok(CAMILLE));
  await typeInto('Ville', 'Pantin');
  await press('Paramètres');
  await dispatch(NavigationActions.back());
  expect(button('Enregistrer')).toBeDisabled();
  await getUser.answer(refused({}, 500));
  await press('Enregistrer');
  expect([sent(), button('Enregistrer').props.accessibilityState]).toMatchObject([[], { busy: true }]);
  await getUser.answer(ok({ ...CAMILLE, street: '1 rue Neuve', cellphone: '+33698765432' }));
  expect(sent()).toMatchObject([{ city: 'Pantin', street: '1 rue Neuve', cellphone: '+33698765432' }]);
});

test.each([
  [ok({ ...CAMILLE, city: 'Pantin' }), []],
  [refused({ message: 'Ville inconnue.' }), ['Ville inconnue.']],
])('the late answer to a form that was left neither closes the next one nor stays untold: %#', async (answer, told) => {
  const { dispatch, store, updateUser } = await open();
  await press('Enregistrer');
  await dispatch(NavigationActions.back());
  await dispatch(navigateToEditProfileAction());
  expect(screen.queryByRole('button', { name: 'Enregistrer' })).toBeNull();

  await updateUser.answer(answer);
  await typeInto('Ville', 'Lyon');
  expect(routeInFront()?.name).toBe('EDIT_MY_PROFILE');
  expect(screen.getByLabelText('Ville')).toHaveDisplayValue('Lyon');
  expect(store.getState().Toast.messages.map(({ text }) => text)).toEqual(told);
});
