import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { PillInput } from './PillInput';

beforeEach(() => jest.useFakeTimers());

const JOBS = ['Avocat', 'Maçon', 'Peintre', 'Plombier', 'Traiteur', 'Vitrier'].map((label) => ({ id: label, label }));

const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
const field = () => screen.getByPlaceholderText('Choisir un métier pour l’ajouter');
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
async function pick(label: string) {
  await type(label);
  await wait(300);
  await press(label);
}

async function openPicker(value: ProJob[]) {
  const onChange = jest.fn();
  const getJobs = jest.fn(async ({ label }: { label?: string } = {}): Promise<ApiResponse<ProJob[]>> => ({
    ok: true,
    data: JOBS.filter((job) => job.label.startsWith(label!)),
  }));
  const Page = () => <PillInput label="Métiers" value={value} onChange={onChange} />;
  await renderScreen('HELP', {
    clients: { platform: { getJobs } },
    rows: { screens: { HELP: () => ({ default: Page }) } },
  });
  await press('Métiers');
  return { onChange, getJobs };
}

test('a fifth profession is taken, neither a sixth nor one that was saved with more fields', async () => {
  const saved = JOBS.slice(0, 4).map((job) => ({ ...job, slug: 'saved' }));
  const { onChange } = await openPicker(saved);
  await pick('Traiteur');
  await pick('Vitrier');
  expect(screen.getByText('Vous ne pouvez pas renseigner plus de 5 métiers')).toBeOnTheScreen();
  await pick('Avocat');
  expect(screen.getByText('Vous avez déjà renseigné ce métier')).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('');

  await press('Valider');
  expect(onChange.mock.calls).toEqual([[[...saved, JOBS[4]]]]);
});

test('a removal counts only once it is confirmed', async () => {
  const { onChange } = await openPicker(JOBS.slice(0, 2));
  await press(/.Avocat/);
  await press('Retour');
  await wait(300);
  await press('Métiers');
  await press(/.Maçon/);
  await press('Valider');
  expect(onChange.mock.calls).toEqual([[[JOBS[0]]]]);
});

test('only a pause searches, and a failure is not told as no match', async () => {
  const { getJobs } = await openPicker([]);
  getJobs.mockResolvedValueOnce({ ok: false, problem: 'NETWORK_ERROR', data: { message: 'Pas de réseau' } });
  for (const text of ['D', 'Do', 'Dom']) {
    await type(text);
    await wait(200);
  }
  await wait(100);
  expect(getJobs.mock.calls).toEqual([[{ label: 'Dom' }]]);
  expect(screen.getByText('Pas de réseau')).toBeOnTheScreen();
  expect(screen.queryByText(/pas trouvé de métier/)).toBeNull();

  await press('Réessayer');
  expect(screen.getByText(/pas trouvé de métier/)).toBeOnTheScreen();
  await type('');
  await wait(300);
  expect(getJobs).toHaveBeenCalledTimes(2);
  expect(screen.queryByText(/pas trouvé de métier/)).toBeNull();
});
