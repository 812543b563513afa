import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeleteAccountSlice } from '@/domain/members/store/DeleteAccountSlice';
import { pressText } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/domain/members/tasks/deleteAccount', () => ({ *deleteAccount() {} }));
beforeEach(() => jest.useFakeTimers());

const { requestDeleteAccount, failureDeleteAccount } = DeleteAccountSlice.actions;
const button = () => screen.getByRole('button', { name: 'Supprimer ce compte' });

test('it takes a reason and the box, and an explanation goes with "other" alone', async () => {
  const { actions, dispatch } = await renderScreen('DELETE_ACCOUNT_SCREEN');
  async function attempt() {
    await pressText('Supprimer ce compte');
    expect(button()).toBeDisabled();
    await dispatch(failureDeleteAccount('Refusé'));
  }

  await pressText(/^Je confirme/);
  expect(button()).toBeDisabled();
  await pressText('Autre');
  await attempt();
  await act(async () => fireEvent.changeText(screen.getByLabelText('La raison'), 'Je pars.'));
  await pressText('J’ai deux comptes');
  await attempt();
  await pressText('Autre');
  await attempt();
  await pressText(/^Je confirme/);
  expect(button()).toBeDisabled();

  expect(actions.filter(requestDeleteAccount.match).map(({ payload }) => payload)).toStrictEqual([
    { reason: 'other' },
    { reason: 'multiple_account' },
    { reason: 'other', details: 'Je pars.' },
  ]);
});
