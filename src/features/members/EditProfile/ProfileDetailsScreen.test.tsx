import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import CropPicker from 'react-native-image-crop-picker';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { ProfileDetailsSlice } from '@/domain/members/store/ProfileDetailsSlice';
import { buildSettings } from '@/platform/settings/buildSettings';
import { UploadCareSlice } from '@/services/upload/UploadCareSlice';
import { analytics } from '@/tracking/analytics';
import { typeInto } from '@test/gestures';
import { button, heldOperation, ok, press, refused, routeInFront } from '@test/network';
import { renderScreen } from '@test/renderScreen';

jest.useFakeTimers();
jest.mock('@/forms/camera/checkGalleryPermissions', () => ({ checkGalleryPermissions: (go: () => void) => go() }));

const CAMILLE: Partial<User> = {
  ...{ vanity: 'camille', role: 'MEMBER', firstName: 'Camille', lastName: 'Durand', civility: 'ms', locale: 'fr' },
  ...{ greetings: 'Chère Camille', birthdate: '1988-04-12', street: '24 rue Léon Frot', zip: '75011', city: 'Paris' },
  picture: 'https://pictures.example.com/old',
};

async function open(given: Action[] = []) {
  buildSettings.UCARE_CDN_URL = 'https://pictures.example.com';
  const [updateUser, upload] = [heldOperation(), heldOperation()];
  const recorded = jest.spyOn(analytics, 'recordEvent').mockClear();
  const app = await renderScreen('EDIT_MY_PROFILE', {
    given: [CurrentUserSlice.actions.updateProfile(CAMILLE), ...given],
    clients: { platform: { updateUser }, upload: { upload } },
    rows: { hosts: { CLASSIFIEDS: () => ({ default: () => null }) } },
  });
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
  const { dispatch, sent, updateUser, nbSaveEvents } = await open([ProfileDetailsSlice.actions.success()]);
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
  screen.getByText('Une erreur inconnue est survenue…');
  expect(sent()).toEqual([]);
  expect(button('Enregistrer')).toBeEnabled();
});

test('what is emptied is removed on the server too', async () => {
  const held = { twitter: 'camille', webpage: 'camille.example', phone: { countryCode: '33', number: '612345678' } };
  const { sent } = await open([CurrentUserSlice.actions.updateProfile(held)]);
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
  await typeInto('Prénom', 'Ca');
  await typeInto('Code postal', '7501');
  await typeInto('Numéro de mobile', '12');
  await typeInto('année', String(new Date().getFullYear() - 10));
  await press('Enregistrer');

  screen.getByRole('button', { name: /^Civilité, [^,]*$/ });
  for (const message of [
    /^Ce champ est oblig/,
    /^Votre prénom est/,
    /^Votre code postal/,
    /de téléphone valide/,
    /15 ans/,
  ]) {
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
