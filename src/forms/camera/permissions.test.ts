import { Alert } from '@/platform/dialogs/Alert';
import { device } from '@/platform/device/device';
import type { PermissionStatus } from '@/platform/permissions/permissions';
import { playedPhone } from '@/platform/playedPhone';
import { checkAndSafeRequest } from './checkAndSafeRequest';
import { checkCameraPermissions } from './checkCameraPermissions';
import { checkGalleryPermissions } from './checkGalleryPermissions';
import { explainRefusal } from './explainRefusal';
import type { PermissionRequestTexts } from './PermissionRequestTexts';

jest.mock('@/platform/permissions/permissions', () => require('@/platform/permissions/permissions.web'));
jest.useFakeTimers();

type System = typeof device.system;
type Answer = PermissionStatus | 'never';

const LATER = 'Plus tard';
const YES = 'Avec plaisir\u00a0!';
const KEEP = 'Conserver la sélection active';
const MORE = 'Sélectionner plus de photos';
const ALL = 'Accorder l’accès à toutes vos photos';
const CAMERA = 'Peut-on accéder à votre appareil photo\u00a0?';
const PHOTOS = 'Peut-on accéder à vos photos\u00a0?';
const LIMITED = 'Quorvel souhaite accéder à vos photos.';

/** A phone whose member presses this button of any dialog. Gives the list of all that they come to see. */
function phone(system: System, status: PermissionStatus, button?: string, answer?: Answer) {
  const seen: string[] = [];
  const forAll = (value?: Answer) => ({ camera: value, photos: value, contacts: value });
  device.system = system;
  Object.assign(playedPhone(), {
    permissions: forAll(status),
    promptAnswers: forAll(answer),
    hasSettings: true,
    systemScreens: seen,
  });
  jest.spyOn(Alert, 'alert').mockImplementation((title, _, buttons) => {
    seen.push(title);
    buttons!.find(({ text }) => text === button)?.onPress!();
  });
  return seen;
}

type Case = [status: PermissionStatus, button: string | undefined, answer: Answer | undefined, seen: string[]];
const _ = undefined;

const camera: Record<System | 'both', Case[]> = {
  both: [
    ['granted', _, _, ['opens']],
    ['unavailable', _, _, []],
    ['blocked', LATER, _, [CAMERA]],
    ['blocked', YES, _, [CAMERA, 'settings']],
    ['limited', YES, _, [CAMERA, 'settings']],
  ],
  android: [
    ['denied', LATER, _, [CAMERA]],
    ['denied', YES, 'granted', [CAMERA, 'camera prompt', 'opens']],
    ['denied', YES, 'denied', [CAMERA, 'camera prompt']],
    ['denied', YES, 'blocked', [CAMERA, 'camera prompt', 'settings']],
    ['denied', YES, 'never', [CAMERA, 'camera prompt']],
  ],
  ios: [
    ['denied', _, 'granted', ['camera prompt', 'opens']],
    ['denied', _, 'blocked', ['camera prompt']],
    ['denied', _, 'unavailable', ['camera prompt']],
    ['denied', _, 'never', ['camera prompt']],
  ],
};

const photos: typeof camera = {
  both: [
    ['granted', _, _, ['opens']],
    ['unavailable', _, _, ['opens']],
    ['blocked', LATER, _, [PHOTOS]],
    ['blocked', YES, _, [PHOTOS, 'settings']],
    ['limited', KEEP, _, [LIMITED, 'opens']],
    ['limited', MORE, _, [LIMITED, 'opens', 'photo selection']],
    ['limited', ALL, _, [LIMITED, 'settings']],
  ],
  android: [
    ['denied', LATER, _, [PHOTOS]],
    ['denied', YES, 'granted', [PHOTOS, 'photos prompt', 'opens']],
    ['denied', YES, 'limited', [PHOTOS, 'photos prompt', 'opens', 'photo selection']],
    ['denied', YES, 'denied', [PHOTOS, 'photos prompt']],
    ['denied', YES, 'blocked', [PHOTOS, 'photos prompt', 'settings']],
    ['denied', YES, 'never', [PHOTOS, 'photos prompt']],
  ],
  ios: [
    ['denied', _, 'granted', ['photos prompt', 'opens']],
    ['denied', _, 'limited', ['photos prompt', 'opens', 'photo selection']],
    ['denied', _, 'unavailable', ['photos prompt', 'opens']],
    ['denied', _, 'blocked', ['photos prompt']],
    ['denied', _, 'never', ['photos prompt']],
  ],
};

describe.each([
  ['the camera', 'android', checkCameraPermissions, camera],
  ['the camera', 'ios', checkCameraPermissions, camera],
  ['the library', 'android', checkGalleryPermissions, photos],
  ['the library', 'ios', checkGalleryPermissions, photos],
] as const)('%s on %s', (_name, system, check, cases) => {
  test.each([...cases.both, ...cases[system]])('%s, button %s, prompt %s: %j', async (status, button, answer, all) => {
    const seen = phone(system, status, button, answer);
    check(() => seen.push('opens'));
    await jest.runAllTimersAsync();
    expect(seen).toEqual(all);
  });
});

test.each<[PermissionStatus, string, { hasSettings?: boolean; label?: string }, PermissionStatus | 'nothing']>([
  ['denied', 'no', {}, 'denied'],
  ['denied', 'yes', {}, 'nothing'],
  ['denied', 'yes', { hasSettings: false }, 'blocked'],
  ['blocked', 'no', {}, 'denied'],
  ['blocked', 'yes', {}, 'nothing'],
  ['blocked', 'yes', { hasSettings: false }, 'nothing'],
  ['blocked', 'yes', { label: '' }, 'blocked'],
  ['limited', 'yes', { label: '' }, 'limited'],
])('with texts of its own, a caller of a %s permission (button %s, %j) hears %s', async (...row) => {
  const [status, button, { hasSettings = true, label = 'settings' }, expected] = row;
  phone('android', status, button, 'blocked');
  playedPhone().hasSettings = hasSettings;
  const buttons: PermissionRequestTexts['buttons'] = [{ text: 'no' }, { text: 'yes' }];
  let heard = 'nothing';
  void checkAndSafeRequest('contacts', { title: '', message: '', openSettingsLabel: label, buttons }).then(
    (answer) => (heard = answer),
  );
  await jest.runAllTimersAsync();
  expect(heard).toBe(expected);
});

test.each([
  ['E_NO_CAMERA_PERMISSION', true, [CAMERA, 'settings']],
  ['E_NO_LIBRARY_PERMISSION', true, [PHOTOS, 'settings']],
  ['E_NO_IMAGE_DATA_FOUND', false, []],
])('a pick that ends with %s is for want of a permission: %s', async (code, isRefusal, expected) => {
  const seen = phone('ios', 'blocked', YES);
  expect(explainRefusal(Object.assign(new Error(), { code }))).toBe(isRefusal);
  await jest.runAllTimersAsync();
  expect(seen).toEqual(expected);
});
