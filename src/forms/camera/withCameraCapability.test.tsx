import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import CropPicker from 'react-native-image-crop-picker';
import { Alert } from '@/platform/dialogs/Alert';
import { playedPhone } from '@/platform/playedPhone';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { Text } from '@/theme/Text';
import { Button } from '@/ui/button/Button';
import { renderScreen } from '@test/renderScreen';
import { FileUploadInput } from '../upload/FileUploadInput';
import { pickImage } from './pickImage';
import { withCameraCapability } from './withCameraCapability';

jest.mock('@/platform/permissions/permissions', () => require('@/platform/permissions/permissions.web'));

const PickButton = withCameraCapability(Button);
const openPicker = CropPicker.openPicker as jest.Mock;
const openCamera = CropPicker.openCamera as jest.Mock;
const report = jest.spyOn(errorReporting, 'captureException');
const PICTURE = { path: 'file:///cache/a.jpg', mime: 'image/jpeg' };
const FAILURE = 'Une erreur inconnue est survenue… Veuillez réessayer.';

const show = (Page: () => ReactNode) =>
  renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });

async function press(...names: string[]) {
  for (const name of names) await act(async () => fireEvent.press(screen.getByRole('button', { name })));
}

beforeEach(() => jest.clearAllMocks());

test('the camera crops to a square by default, and the picture goes to the latest handler', async () => {
  let shoot: (picture: object) => void;
  openCamera.mockReturnValue(new Promise((resolve) => (shoot = resolve)));
  const onImageSelected = jest.fn();
  await show(function Page() {
    const [draft, setDraft] = useState('old');
    return (
      <>
        <Button text="type" onPress={() => setDraft('new')} />
        <PickButton text="pick" onImageSelected={(image) => onImageSelected(draft, image)} />
      </>
    );
  });

  await press('pick', 'Prendre une photo', 'type');
  await act(async () => shoot(PICTURE));
  expect(openCamera.mock.calls).toMatchObject([
    [{ cropping: true, width: 800, height: 800, includeBase64: true, cropperChooseText: 'Choisir' }],
  ]);
  expect(onImageSelected.mock.calls).toEqual([['new', PICTURE]]);
});

test.each([
  ['E_PICKER_CANCELLED', 0],
  ['E_NO_IMAGE_DATA_FOUND', 1],
])('a picker that ends with %s gives no picture, and is told %i time(s)', async (code, times) => {
  openPicker.mockRejectedValue(Object.assign(new Error(), { code }));
  const onImageSelected = jest.fn();
  await show(() => <PickButton text="pick" onImageSelected={onImageSelected} />);

  await press('pick', 'Bibliothèque');
  expect(screen.queryAllByText(FAILURE)).toHaveLength(times);
  expect(report).toHaveBeenCalledTimes(times);
  expect(onImageSelected).not.toHaveBeenCalled();
});

test('a refusal of long ago leads to the settings, and is no failure', async () => {
  playedPhone().permissions = { camera: 'blocked' };
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  openCamera.mockRejectedValue(Object.assign(new Error(), { code: 'E_NO_CAMERA_PERMISSION' }));
  expect(await pickImage('camera', {})).toBeUndefined();
  await act(async () => {});
  expect(ask).toHaveBeenCalledTimes(1);
  expect(report).not.toHaveBeenCalled();
});

test('the upload input takes one uncropped photo, even when disabled, and lets go of it', async () => {
  await show(function Page() {
    const [value, setValue] = useState<string>();
    return (
      <>
        <FileUploadInput isDisabled actionText="pick" value={value} onChange={setValue} />
        <Text>{value ?? 'empty'}</Text>
      </>
    );
  });

  openPicker.mockResolvedValue([PICTURE, PICTURE]);
  await press('pick', 'Bibliothèque');
  screen.getByText('empty');
  expect(screen.getByTestId('upload-box')).toHaveStyle({ borderStyle: 'dashed' });

  openPicker.mockResolvedValue({ ...PICTURE, path: '/tmp/bare.jpg' });
  await press('pick', 'Bibliothèque');
  screen.getByText('file:///tmp/bare.jpg');
  expect(screen.getByTestId('upload-box')).toHaveStyle({ borderStyle: 'solid' });
  expect(openPicker).toHaveBeenLastCalledWith({
    cropping: false,
    includeBase64: false,
    mediaType: 'photo',
    forceJpg: true,
    maxFiles: expect.any(Number),
  });

  await press('Supprimer l’image');
  screen.getByText('empty');
});
