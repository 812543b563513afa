import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { appleKit } from '@/platform/signIn/signInKits';
import { renderScreen } from '@test/renderScreen';
import { LoginView } from './LoginView';

const loginAction = jest.fn();
const nothing = () => {};

function show(props: Partial<ComponentProps<typeof LoginView>>) {
  const Refresh = () => (
    <LoginView
      title="Confirmez"
      hasBackButton={false}
      currentUserEmail="camille@example.com"
      hasPlayService
      loginAction={loginAction}
      appleLoginAction={nothing}
      facebookLoginAction={nothing}
      googleLoginAction={nothing}
      onPressBiometrics={nothing}
      onPressForgottenPassword={nothing}
      {...props}
    />
  );
  return renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Refresh }) } } });
}

const offered = () =>
  screen.queryAllByText(/^Se connecter/).map(({ props }) => String(props.children).replace('Se connecter avec ', ''));

test.each([
  [{}, true, ['Se connecter', 'Google', 'Facebook', 'Apple']],
  [{ hasPlayService: false }, false, ['Se connecter', 'Facebook']],
  [{ onlyShowMethod: 'apple' }, true, ['Apple']],
  [{ onlyShowMethod: 'google', hasPlayService: false }, true, []],
] as const)('%j, with Apple: %s, offers %j', async (props, hasApple, methods) => {
  jest.spyOn(appleKit, 'isSupported').mockReturnValue(hasApple);
  await show(props);
  expect(offered()).toEqual(methods);
});

test('for the password alone, the member’s address is sent without being asked', async () => {
  await show({ onlyShowMethod: 'password' });
  expect([screen.queryByPlaceholderText('E-mail'), screen.queryByText('ou')]).toEqual([null, null]);
  await act(async () => fireEvent.changeText(screen.getByPlaceholderText('Mot de passe'), 'secret'));
  await act(async () => fireEvent.press(screen.getByText('Se connecter')));
  expect(loginAction.mock.calls).toEqual([['camille@example.com', 'secret']]);
});
