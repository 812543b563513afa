import { screen } from '@testing-library/react-native';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { typeInto, wait } from '@test/gestures';
import { heldOperation } from '@test/network';
import { ok, openReviewScreen, press, pressTwice, refused, route } from '@test/openReviewScreen';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 5, 10, 12) }));

const COMMENT = 'Votre commentaire (obligatoire)';
const dateOfExperience = new Date(2023, 9, 31, 14).toISOString();
const REVIEW = { id: 'r1', profileId: 'p', rating5: 2, comment: 'Un peu cher.', dateOfExperience, status: 'published' };

type Answer = ReturnType<typeof ok>;

async function openForm(...answers: (Answer | Promise<Answer>)[]) {
  const post = jest.fn(async (sent: object) => ok(sent));
  const platform = {
    reviewProProfile: post,
    getProProfileReviewList: async () => answers.shift() ?? ok([]),
    getProProfile: async () => ok({ id: 'p' }),
    searchMembers: async () => ok([]),
  };
  const app = await openReviewScreen(
    'PRO_PROFILE_ADD_REVIEW_SCREEN',
    { proProfileId: 'p' },
    { clients: { platform }, given: [proProfileSlice.actions.profileProSuccess({ id: 'p' })] },
  );
  return { ...app, sent: () => post.mock.calls.map(([review]) => review) };
}

async function choose(...names: string[]) {
  await press(/^Date de la prestation/);
  for (const name of names) await press(name, name.startsWith('Année') ? 'button' : 'radio');
  await press('Valider');
  await wait();
}

test('no form shows until the member’s review is known; deleting it checks nothing', async () => {
  const { sent, events } = await openForm(refused({}), ok([REVIEW]));
  expect(screen.queryByLabelText(COMMENT)).toBeNull();
  await press('Réessayer');
  expect(events('pro - review form viewed')).toMatchObject([{ button_page_origin: 'update', id_pro: 'p' }]);

  await typeInto(COMMENT, 'Non');
  await press('Valider');
  await press('Supprimer');
  expect(sent()).toMatchObject([{ id: 'r1', comment: 'Non', rating5: 2, status: 'deleted' }]);
  expect(route()?.name).toBe('HELP');
});

test('a review that was rewritten on the site is waited for', async () => {
  const reading = heldOperation();
  const { dispatch, sent } = await openForm(ok([REVIEW]), reading());
  await dispatch(NavigationActions.back());
  const params = { proProfileId: 'p' };
  await dispatch(NavigationActions.navigate({ routeName: 'PRO_PROFILE_ADD_REVIEW_SCREEN', params }));
  await wait();
  expect(screen.queryByLabelText(COMMENT)).toBeNull();
  await reading.answer(ok([{ ...REVIEW, comment: 'Parfaite, finalement.' }]));
  await press('Valider');
  expect(sent()).toMatchObject([{ comment: 'Parfaite, finalement.' }]);
});

test('a first review starts at four stars and this month, within nine years back', async () => {
  const { sent, events } = await openForm(ok([]));
  // Their own record didn't come with the profile.
  expect(screen.getByText('Comment avez-vous trouvé la prestation\u00a0?')).toBeTruthy();
  await press(/^Date de la prestation/);
  expect(screen.getByRole('radio', { name: 'juil.' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Année suivante' })).toBeDisabled();
  for (let presses = 0; presses < 10; presses++) await press('Année précédente');
  expect(screen.getByRole('radio', { name: 'juil.' })).toBeEnabled();
  await press('Valider');
  await wait();

  await typeInto(COMMENT, 'Dix lettre');
  await pressTwice('Valider');
  expect(sent()).toMatchObject([{ rating5: 4, dateOfExperience: new Date(2015, 5, 10, 12).toISOString() }]);
  expect(events('pro - review form submitted')).toHaveLength(1);
});

test.each([
  [['févr.'], /^2023-02-28/],
  [['févr.', 'Année suivante'], /^2024-02-28/],
  [['Année suivante', 'juin'], /^2024-06-10/],
  [['Année suivante'], undefined],
])('from 31 October 2023, %j sends %s', async (names, date) => {
  const { sent } = await openForm(ok([REVIEW]));
  await choose(...names);
  await press('Valider');
  expect(sent()).toMatchObject(date ? [{ dateOfExperience: expect.stringMatching(date) }] : []);
  expect(!!screen.queryByText('Veuillez choisir une date antérieure.')).toBe(!date);
});
