import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { getDefaultCountry } from '../country/countries';
import { CountrySelect } from '../country/CountrySelect';
import { MaterialActionSheetInput } from './MaterialActionSheetInput';
import { Select } from './Select';

jest.mock('@/tracking/trackUserInteraction');

const heard = jest.fn();
beforeEach(() => jest.clearAllMocks());

const show = (field: ReactNode) =>
  renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: () => field }) } } });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const listed = () => ['Belgique', 'Suisse', 'Suède'].filter((name) => screen.queryByText(name));

test('a list offers what its owner allows, keeps its search, and reports only a choice', async () => {
  const isOffered = ({ iso }: { iso: string }) => iso === 'BE' || iso === 'CH';
  await show(<CountrySelect label="Pays" value={getDefaultCountry()} filterData={isOffered} onChange={heard} />);
  press('Pays, France');
  expect(listed()).toEqual(['Belgique', 'Suisse']);
  fireEvent.changeText(screen.getByRole('searchbox'), 'France');
  expect(screen.getByText('Aucun résultat')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByRole('searchbox'), 'SU');
  press('Annuler');
  press('Pays, France');
  expect(listed()).toEqual(['Suisse']);
  await pressBack();
  expect([listed(), heard.mock.calls]).toEqual([[], []]);

  press('Pays, France');
  press('Suisse');
  expect([listed(), heard.mock.calls]).toMatchObject([[], [[{ iso: 'CH' }]]]);
});

test('a sheet of options marks the value, zero too, and closes on a choice', async () => {
  const data = [
    { value: 0, label: 'Aucun' },
    { value: 1, label: 'Un' },
  ];
  await show(<Select label="Garants" modalLabel="Combien ?" data={data} value={0} onChange={heard} />);
  press('Garants, Aucun');
  expect(screen.getByText('Combien ?')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Aucun');
  fireEvent.press(screen.getByRole('radio', { name: 'Un' }));
  expect([heard.mock.calls, screen.queryByRole('radio')]).toEqual([[[1]], null]);
  expect(trackUserInteraction).toHaveBeenCalledWith('AD_CREATION_RADIO_BUTTON');
});

test.each([
  ['a choice', () => press('Madame'), ['ms', 'submitted']],
  ['being dismissed', pressBack, ['submitted']],
])('a list of actions submits once after %s', async (_answer, answer, calls) => {
  const options = [{ value: 'ms', text: 'Madame', onPress: heard }];
  await show(<MaterialActionSheetInput placeholder="Civilité" options={options} onSubmit={() => heard('submitted')} />);
  press('Civilité');
  await answer();
  await waitFor(() => expect(heard.mock.calls.flat()).toEqual(calls));
});
