import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { logger } from '@/core/logger';
import { InAppUpdateSlice } from '@/core/update/InAppUpdateSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { Text } from '@/theme/Text';
import { trackScreen } from '@/tracking/trackScreen';
import { getNavigationType } from '@/ui/focus/navigationType';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { NavigationActions, StackActions } from '../actions';
import { navigationRef } from '../navigationRef';
import type { RouteName } from '../RouteName';
import type { Params } from '../RouteParams';
import { useNavigation } from '../useNavigation';
import { useNavigationParam } from '../useNavigationParam';
import { useOnNavigate } from '../useOnNavigate';
import { NestedStack } from './NestedStack';

jest.mock('@/tracking/trackScreen');

const go = (routeName: RouteName, params?: Params) => NavigationActions.navigate({ routeName, params });
const pushAd = (slug: string) =>
  StackActions.push({ routeName: 'CLASSIFIED_DETAIL', params: { classified: { slug } } });
const openAds = () => screen.queryAllByText('CLASSIFIED_DETAIL', { includeHiddenElements: true }).length;
const late = (Screen: () => unknown) => async () => ({ default: Screen });
const rows = { screens: { CLASSIFIED_DETAIL: late(() => <Text>CLASSIFIED_DETAIL</Text>) } };

let warned: jest.SpyInstance;
beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  warned = jest.spyOn(logger, 'warn').mockImplementation();
  await changeLanguage('fr');
});

test('an equal push is dropped during the transition only', async () => {
  const { dispatch } = await renderScreen('HELP', { rows });
  await dispatch(pushAd('a'), pushAd('a'));
  expect([openAds(), warned.mock.calls]).toEqual([1, [['Preventing double tap']]]);

  await dispatch(pushAd('b'));
  await wait(400);
  await dispatch(pushAd('b'));
  expect(openAds()).toBe(3);
});

test('a push is not left blocked by a quick system back', async () => {
  const { dispatch } = await renderScreen('HELP', { rows });
  await dispatch(pushAd('a'));
  act(() => navigationRef.goBack());
  expect(getNavigationType()).toBe('Navigation/BACK');

  await wait(400);
  await dispatch(pushAd('a'));
  expect(screen.getByText('CLASSIFIED_DETAIL')).toBeOnTheScreen();
});

test('a move whose end the library does not report ends after 400 ms, once', async () => {
  const { dispatch, actions } = await renderScreen('HOME_PRO_LIST');
  await wait(1000);
  actions.length = 0;
  await dispatch(go('HOME_PRO_LIST', { page: 2 }));
  const ends = () => actions.filter(({ type }) => type === StackActions.COMPLETE_TRANSITION).length;

  await wait(399);
  expect(ends()).toBe(0);
  await wait(1);
  expect(ends()).toBe(1);
  await wait(1000);
  expect(ends()).toBe(1);
});

test('once an update is required, nothing leads away', async () => {
  const { dispatch } = await renderScreen('HELP');
  await dispatch(go('MANDATORY_UPDATE_SCREEN'), InAppUpdateSlice.actions.setRequiredUpdate());
  await dispatch(go('LOGIN'), pushAd('a'), NavigationActions.back());
  expect(screen.getByText('Télécharger')).toBeOnTheScreen();
});

test('each change of the active screen is tracked once, new parameters are not', async () => {
  const { dispatch } = await renderScreen('NOTIFICATION_CENTER');
  for (const action of [go('HELP'), go('HELP', { topic: 1 }), NavigationActions.back()]) await dispatch(action);
  await wait(400);
  expect(jest.mocked(trackScreen).mock.calls.flat()).toEqual(['NOTIFICATION_CENTER', 'HELP', 'NOTIFICATION_CENTER']);
});

test('a screen that is loaded late hears its opening, its first focus, and what follows until it closes', async () => {
  const heard: unknown[] = [];
  function Help() {
    const { addListener } = useNavigation();
    useOnNavigate((params) => heard.push(params));
    useOnNavigate('ABOUT_SCREEN', () => heard.push('about'), {});
    useEffect(() => addListener('didFocus', () => heard.push('focus')).remove, [addListener]);
    useEffect(() => addListener('didBlur', () => heard.push('blur')).remove, [addListener]);
    return <Text>{`Topic ${useNavigationParam('HELP', 'topic')}`}</Text>;
  }
  const { dispatch } = await renderScreen('HELP', { params: { topic: 1 }, rows: { screens: { HELP: late(Help) } } });
  await dispatch(go('ABOUT_SCREEN'));
  await dispatch(go('HELP', { topic: 2 }));
  expect(screen.getByText('Topic 2')).toBeOnTheScreen();

  await dispatch(go('LOGIN'));
  await dispatch(go('ABOUT_SCREEN'));
  expect(heard).toEqual([{ topic: 1 }, 'focus', 'about', 'blur', { topic: 2 }, 'focus']);
});

test('a host draws its navigator, and can reset the stack around it', async () => {
  let stackKey: string | undefined;
  function Funnel() {
    const { key } = useNavigation().getParent().state;
    useEffect(() => void (stackKey = key), [key]);
    return (
      <>
        <Text>Step header</Text>
        <NestedStack />
      </>
    );
  }
  const screens = {
    RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION: late(() => <Text>Pitch</Text>),
    RLX_CONTACT_MEMBER_FUNNEL__FORM: late(() => <Text>Form</Text>),
  };
  const rows = { hosts: { RLX_CONTACT_MEMBER_FUNNEL: late(Funnel) }, screens };
  const { dispatch } = await renderScreen('RLX_CONTACT_MEMBER_FUNNEL__FORM', { rows });
  expect(screen.getByText('Step header')).toBeOnTheScreen();
  expect(screen.getByText('Form')).toBeOnTheScreen();

  await dispatch(StackActions.reset({ index: 1, key: stackKey, actions: [go('MAIN_MENU_NAVIGATOR'), go('HELP')] }));
  await wait(1000);
  expect(screen.getByText('Autres questions fréquentes')).toBeOnTheScreen();
  expect(screen.queryByText('Step header', { includeHiddenElements: true })).toBeNull();
});

test('a screen whose code did not arrive offers to try again', async () => {
  jest.spyOn(logger, 'error').mockImplementationOnce(() => {});
  const load = jest.fn(late(() => <Text>Help</Text>)).mockRejectedValueOnce(new Error('offline'));
  await renderScreen('HELP', { rows: { screens: { HELP: load } } });
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  expect(await screen.findByText('Help')).toBeOnTheScreen();
});

test('open screens follow a change of language', async () => {
  await renderScreen('LOGIN');
  await act(() => changeLanguage('en_GB'));
  expect(screen.getByText('Log in to Quorvel')).toBeOnTheScreen();
});

test('another platform than the build’s is marked, and the mark opens the developer configuration', async () => {
  const { dispatch } = await renderScreen('LOGIN');
  const mark = () => screen.queryByRole('button', { name: 'Configuration développeur' });
  expect(mark()).toBeNull();

  await dispatch(DevConfigSlice.actions.setPlatform({ envName: 'staging', logout: false }));
  fireEvent.press(mark()!);
  expect(await screen.findByText('Feature Flags')).toBeOnTheScreen();
});
