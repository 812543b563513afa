/*
 * Exercises the photos card on a rendered screen: its preview, the upload progress, the choice of
 * a cover and the rotation of a picture. `show` mounts the card in a small step that stands in for
 * its field, keeps the list, starts the uploads and reports each change to `heard`. Tracking and
 * resizing are mocked, time is faked and uploads stay pending, so each test decides what happens
 * and when. Buttons are found by their French names.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { resizeToJpeg } from '@/platform/pictures/resizeToJpeg';
import type { UploadOptions } from '@/services/upload/uploadApi';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { pictureAt } from './pictureAt';
import { PicturesCardInput } from './PicturesCardInput';
import { ClassifiedCreationPicturesSlice } from './uploads/ClassifiedCreationPicturesSlice';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/platform/pictures/resizeToJpeg');
jest.useFakeTimers();
// `heard` and the mocks are shared by all tests, so their recorded calls must go before each one.
// Implementations are left in place by this.
beforeEach(() => jest.clearAllMocks());

const { uploadPictureRequest } = ClassifiedCreationPicturesSlice.actions;
/**
 * The rank in the address tells the pictures apart after a reordering: `stored(2)` ends in 0 and
 * 1.
 */
const stored = (count: number) => Array.from({ length: count }, (_, rank) => pictureAt(`https://example.com/${rank}`));
const heard = jest.fn();

async function show(photos: ReturnType<typeof stored>, isNew = true) {
  function Step() {
    const dispatch = useDispatch();
    const [value, setValue] = useState(photos);
    // Does a field's work in order: records the list, asks for its upload, then gives it back to
    // the card as its value.
    const change = (next: typeof photos) => void [heard(next), dispatch(uploadPictureRequest(next)), setValue(next)];
    return <PicturesCardInput title="Photos" value={value} onChange={change} />;
  }
  // Collects the options of each upload. The promise never settles, so a test can report progress
  // through them while the server's answer stays out.
  const sent: UploadOptions[] = [];
  const featureId = NewFeaturesEnum.CREATE_CLASSIFIED__NEW_UPLOADING_XP_2023;
  const shown = await renderScreen('HELP', {
    rows: { screens: { HELP: () => ({ default: Step }) } },
    clients: { upload: { upload: (options) => new Promise(() => sent.push(options)) } },
    given: [
      FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: isNew }),
      ClassifiedCreationSlice.actions.getClassifiedSuccess({
        classified: { category: 'realestate__rent', type: 'offering' },
      }),
      uploadPictureRequest(photos),
    ],
  });
  return { ...shown, sent };
}

/**
 * The card stays mounted beneath the page that covers it, so a name can match several buttons. The
 * last match is taken, and the async `act` lets pending promises settle.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
const NEW = 'RecommandéPhotosVous disposez de 10 photos gratuites';

// Columns are the look, the number of pictures, the card's text and the number of add buttons.
// Once there is a picture, the new look fills three places and the earlier one five. When there
// are too many, the last place counts the rest: 7 - 2 = 5 in the new look, 5 - 4 = 1 in the
// earlier.
test.each([
  [true, 0, `${NEW}Ajouter`, 1],
  [true, 1, `${NEW}Photo principale1AjouterAjouterModifier`, 2],
  [true, 2, `${NEW}Photo principale12AjouterModifier`, 1],
  [true, 7, `${NEW}Photo principale12+5 photosModifier`, 0],
  [false, 0, 'FacultatifPhotosAjouter', 1],
  [false, 1, 'FacultatifPhotosPhoto principaleModifier', 4],
  [false, 4, 'FacultatifPhotosPhoto principaleModifier', 1],
  [false, 5, 'FacultatifPhotosPhoto principale+1 photoModifier', 0],
])('new look: %s, %i pictures', async (isNew, count, text, nbPlaceholders) => {
  await show(stored(count), isNew);
  expect(screen.getByLabelText('Photos')).toHaveTextContent(text);
  expect(screen.queryAllByRole('button', { name: 'Ajouter' })).toHaveLength(nbPlaceholders);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a stored picture counts as finished, and one whose bytes have left does not until it is answered', async () => {
  const { sent } = await show([...stored(3), pictureAt('file:///new.jpg')]);
  act(() => sent[0].onUploadProgress?.({ loaded: 4, total: 10 }));
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 70 });

  // All bytes have left but the promise is still pending, so the picture is unfinished and the
  // page can't be confirmed.
  act(() => sent[0].onUploadProgress?.({ loaded: 10, total: 10 }));
  await press('Modifier');
  expect(screen.getByRole('button', { name: 'Valider' })).toBeDisabled();
  await press('Retour');
  await press('Fermer quand même');
  // Leaving in spite of the warning keeps the unfinished picture in the list.
  expect(heard.mock.lastCall[0]).toHaveLength(4);
});

test('the new cover shows at once and is saved a moment later', async () => {
  const [a, b, c] = stored(3);
  await show([a, b, c]);
  await press('Modifier');
  const viewed = { ad_category: 'realestate__rent', ad_type: 'offering' };
  expect(trackQvlEvent).toHaveBeenCalledWith('ad creation - photo edition page viewed', viewed);
  fireEvent.press(within(screen.getByLabelText('Photo 3')).getByRole('button'));
  await press('Définir comme couverture');
  // One millisecond short of the 300 that the save waits. The next millisecond brings it.
  await wait(299);
  expect(heard).not.toHaveBeenCalled();
  await wait(1);
  // Comparing the whole call list also proves a single save. The third picture moves to the front
  // and the other two keep their order.
  expect(heard.mock.calls).toEqual([[[c, a, b]]]);
});

describe('the editor', () => {
  // Opens the editor on a single picture, turns it the given number of times and confirms.
  async function turn(times: number) {
    await show(stored(1), false);
    await press('Modifier');
    await press('Éditer la photo');
    for (let count = 0; count < times; count++) await press('Pivoter');
    await press('Valider');
  }

  test('changes nothing after a whole turn', async () => {
    await turn(4);
    // Well past the 300 milliseconds of a delayed save, so a late one would be caught.
    await wait(1000);
    expect(screen.queryByText('Pivoter')).toBeNull();
    expect([jest.mocked(resizeToJpeg).mock.calls, heard.mock.calls]).toEqual([[], []]);
  });

  test('stays open when the picture can’t be turned, and says so', async () => {
    jest
      .mocked(resizeToJpeg)
      .mockRejectedValueOnce(new Error('Unreadable'))
      .mockResolvedValueOnce('file:///turned.jpg');
    await turn(3);
    expect(screen.getByText(/^Une erreur inconnue/)).toBeOnTheScreen();
    await press('Valider');
    // Three quarter turns make 270 degrees, and the angle survives the failed first attempt: the
    // second confirmation sends it without turning again.
    expect(resizeToJpeg).toHaveBeenLastCalledWith('https://example.com/0', expect.objectContaining({ angle: 270 }));
    expect(heard.mock.calls).toEqual([[[pictureAt('file:///turned.jpg')]]]);
  });

  test('drops a turned file that is ready only after the member has left', async () => {
    jest
      .mocked(resizeToJpeg)
      .mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 100, 'file:///late.jpg')));
    // The file would be ready after 100 milliseconds, but the editor is closed before that. The
    // wait then passes that moment.
    await turn(1);
    await press('Fermer');
    await wait(1000);
    expect(heard).not.toHaveBeenCalled();
  });
});
