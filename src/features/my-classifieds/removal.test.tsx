import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { Text } from '@/theme/Text';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => jest.useFakeTimers());

const AD = { uuid: 'a1', slug: 'maison', category: 'realestate__sale', type: 'offering' } as const;
const TRACKED = { ad_category: 'realestate__sale', ad_type: 'offering' };
const REFUSED: ApiResponse = { ok: false, problem: 'CLIENT_ERROR', data: { title: 'Refusé' } };
const UNPUBLISH = 'Mettre l’annonce hors ligne';
const DELETE = 'Confirmer et supprimer';

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string, role: 'button' | 'radio' = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
const route = () => navigationRef.getCurrentRoute();

async function open(routeName: 'UNPUBLISH_CLASSIFIED' | 'DELETE_CLASSIFIED') {
  const waiting: ((answer: ApiResponse) => void)[] = [];
  const server = jest.fn((..._: unknown[]) => new Promise<any>((answer) => waiting.push(answer)));
  const elsewhere = () => ({ default: () => <Text>Ailleurs</Text> });
  const { store, dispatch } = await renderScreen('HELP', {
    clients: { platform: { unpublishClassified: server, deleteClassified: server } },
    rows: { screens: { HELP: elsewhere, DONATE_WEBVIEW: elsewhere } },
  });
  const openFor = (uuid: string) =>
    dispatch(
      ClassifiedRemoveSlice.actions.setClassified({ classified: { ...AD, uuid } }),
      NavigationActions.navigate({ routeName }),
    );
  await openFor(AD.uuid);
  const toasts = () => store.getState().Toast.messages.map(({ text }) => text);
  const answer = (given: ApiResponse) => act(async () => waiting.shift()!(given));
  return { store, server, openFor, toasts, answer };
}

test('"other" needs a comment, which outlives a refusal and is sent to nobody', async () => {
  const { server, answer, toasts } = await open('UNPUBLISH_CLASSIFIED');
  await press('Autre', 'radio');
  expect(button(UNPUBLISH)).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Précisez votre raison'), 'Je la garde');
  await press(UNPUBLISH);
  await press(UNPUBLISH);
  expect(server.mock.calls).toEqual([[{ uuid: 'a1' }]]);
  expect(trackQvlEvent).toHaveBeenLastCalledWith('ad - ad removed', { ...TRACKED, ad_reason_removed: 'other' });

  await answer(REFUSED);
  expect(toasts()).toEqual(['Refusé']);
  expect(screen.getByDisplayValue('Je la garde')).toBeOnTheScreen();
  expect(button(UNPUBLISH)).toBeEnabled();
});

test.each([
  [{ ownerType: 'pro' }, 'HELP'],
  [{ ownerType: 'individual' }, 'DONATE_WEBVIEW'],
  [{ ownerType: 'pro', category: 'realestate__rent' }, 'DONATE_WEBVIEW'],
])('once %j is offline the screen gives way to %s', async (fields, name) => {
  const { answer, store } = await open('UNPUBLISH_CLASSIFIED');
  await press(UNPUBLISH);
  await answer({ ok: true, data: { ...AD, ...fields } });
  await act(async () => jest.advanceTimersByTime(1000));
  expect(route()?.name).toBe(name);
  expect(store.getState().ClassifiedRemove).toEqual({ statusType: 'IDLE' });
});

test('a refused deletion is told once; one that succeeds, a second later over the donation page', async () => {
  const { answer, toasts } = await open('DELETE_CLASSIFIED');
  await press(DELETE);
  expect(button(DELETE)).toBeDisabled();
  expect(trackQvlEvent).toHaveBeenLastCalledWith('ad - ad deleted', TRACKED);
  await answer(REFUSED);
  expect(toasts()).toEqual(['Refusé']);

  await press(DELETE);
  await answer({ ok: true });
  expect(route()).toMatchObject({ name: 'DONATE_WEBVIEW', params: { redirectRoute: 'MY_CLASSIFIEDS' } });
  expect(toasts()).toEqual([]);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(toasts()).toContain('Votre annonce a bien été supprimée.');
});

test('the late answer about an ad whose screen was closed is awaited there, and not taken for the next ad’s', async () => {
  const { answer, openFor, server } = await open('DELETE_CLASSIFIED');
  await press(DELETE);
  await press('Fermer');
  await act(async () => jest.advanceTimersByTime(1000));
  await openFor('a1');
  expect(button(DELETE)).toBeDisabled();
  await press('Fermer');
  await act(async () => jest.advanceTimersByTime(1000));
  await openFor('a2');
  await answer({ ok: true });
  expect(route()?.name).toBe('DELETE_CLASSIFIED');

  await press(DELETE);
  expect(server.mock.calls).toEqual([[{ uuid: 'a1' }], [{ uuid: 'a2' }]]);
});
