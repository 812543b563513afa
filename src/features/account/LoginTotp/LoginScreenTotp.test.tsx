import { act, fireEvent, screen } from '@testing-library/react-native';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { TotpSlice } from '@/domain/account/store/TotpSlice';
import { renderScreen } from '@test/renderScreen';

const { setTotp, totpFailure } = TotpSlice.actions;

const field = () => screen.getByLabelText('Code de vérification');
const type = (code: string) => act(async () => fireEvent.changeText(field(), code));
const shown = () => ({
  isEditable: field().props.editable,
  hasBack: !!screen.queryByRole('button', { name: 'Retour' }),
  hasError: !!screen.queryByText('Refusé'),
});

test('the sixth digit sends the code and locks the screen; a refusal stays until the next one', async () => {
  const { actions, dispatch } = await renderScreen('LOGIN_TOTP', {
    clients: { identity: { login: () => new Promise(() => {}) } },
    given: [LoginSlice.actions.requestGoogleSignIn()],
  });
  await type('12345');
  await type('123456');
  expect(shown()).toEqual({ isEditable: false, hasBack: false, hasError: false });

  await dispatch(totpFailure({ error: 'Refusé' }));
  await type('12345');
  await act(async () => fireEvent(field(), 'focus'));
  expect(shown()).toEqual({ isEditable: true, hasBack: true, hasError: true });

  await type('123457');
  expect(actions.filter(setTotp.match)).toEqual([setTotp({ code: '123456' }), setTotp({ code: '123457' })]);
});
