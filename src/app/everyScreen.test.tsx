import { format } from 'node:util';
import { act, screen } from '@testing-library/react-native';
import { isIos } from '@/core/flavour';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { navigationRef } from '@/navigation/navigationRef';
import type { RouteName } from '@/navigation/RouteName';
import { createClients } from '@/services/createClients';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { renderScreen } from '@test/renderScreen';
import { brokenWords } from '@test/tour/brokenWords';
import { loadRecords } from '@test/tour/loadRecords';
import { isShown, itineraries, stepsTo, type Traveller } from '@test/tour/Stop';
import { stopsOn } from '@test/tour/stops';

// Only the bundler can list these.
jest.mock('@/features/developer/gallery/galleryPages', () => ({ galleryPages: {} }));

const sandbox = withSandbox();
const { reconnectRequest, setSessionToken, updateProfile } = CurrentUserSlice.actions;

type Drawn = string | { type: string; props: Record<string, any>; children: Drawn[] | null };

/** Every text that is drawn, with the native view that holds it. */
const textsIn = (nodes: Drawn[], holder = ''): { text: string; holder: string }[] =>
  nodes.flatMap((node) =>
    typeof node === 'string' ? [{ text: node, holder }] : textsIn(node.children ?? [], node.type),
  );

const wordsIn = (node: Drawn): string =>
  typeof node === 'string'
    ? node
    : (node.props['aria-label'] ??
      node.props.accessibilityLabel ??
      (node.children ?? []).map(wordsIn).filter(Boolean).join(' '));

/** For VoiceOver a view that is one element hides all controls inside, but for those that it offers as its actions. */
const unreachableIn = (nodes: Drawn[], element?: Exclude<Drawn, string>): string[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string' || node.props['aria-hidden'] === true) return [];
    const { accessible, onClick } = node.props;
    const offered: { label?: string }[] = element?.props.accessibilityActions ?? [];
    const isLost = element && accessible && onClick && !offered.some(({ label }) => label === wordsIn(node));
    return [
      ...(isLost ? [wordsIn(node)] : []),
      ...unreachableIn(node.children ?? [], element ?? (accessible ? node : undefined)),
    ];
  });

/** The real clients, and the calls of theirs that are under way. */
function watchedClients() {
  const calls = new Set<unknown>();
  const watched =
    (operation: (...args: unknown[]) => unknown) =>
    (...args: unknown[]) => {
      const call = operation(...args);
      calls.add(call);
      void Promise.allSettled([call]).then(() => calls.delete(call));
      return call;
    };
  const clients = Object.entries(createClients()).map(([name, client]) => [
    name,
    Object.fromEntries(
      Object.entries(client).map(([key, value]) => [
        key,
        typeof value === 'function' ? watched(value as never) : value,
      ]),
    ),
  ]);
  return { calls, clients: Object.fromEntries(clients) };
}

async function startAs(traveller: Traveller) {
  const { calls, clients } = watchedClients();
  const app = await renderScreen('SPLASHSCREEN', { sandbox, clients, hasHome: true });

  /** Dispatches, and draws every answer to what follows from it. */
  async function run(actions: Parameters<typeof app.dispatch>) {
    await app.dispatch(...actions);
    do await act(async () => void (await Promise.allSettled(calls)));
    while (calls.size);
  }

  if (traveller !== 'visitor') {
    const sessionToken = await sandbox.signIn(traveller);
    await run([
      setSessionToken({ sessionToken }),
      updateProfile({ vanity: memberOf(traveller).vanity }),
      reconnectRequest(),
    ]);
  }
  return run;
}

test('every screen draws its real records with the phone’s own modules', async () => {
  const stops = stopsOn(await loadRecords(sandbox));
  // Timers stand still, so that nothing is drawn outside `act`. Requests need the others.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const errors: string[] = [];
  jest.spyOn(console, 'error').mockImplementation((...values) => errors.push(format(...values).slice(0, 400)));

  const faults: Partial<Record<RouteName, string[]>> = {};
  for (const [traveller, routes] of itineraries(stops)) {
    let run = await startAs(traveller);
    for (const route of routes) {
      try {
        for (const step of stepsTo(route, stops)) await run(step);
      } catch (error) {
        // A screen that throws takes the whole application with it.
        faults[route] = [String((error as Error).stack)];
        run = await startAs(traveller);
        continue;
      }
      const inFront = navigationRef.getCurrentRoute()?.name;
      const drawn = [screen.toJSON() ?? []].flat() as Drawn[];
      const texts = textsIn(drawn);
      const found = [
        ...errors.splice(0),
        ...(isShown(route, inFront) || stops[route].excused?.staying ? [] : [`ends on ${inFront}`]),
        ...brokenWords(
          texts.map(({ text }) => text),
          stops[route],
        ),
        // A browser draws these; a phone throws.
        ...texts
          .filter(({ text, holder }) => text && !/Text/.test(holder))
          .map(({ text }) => `"${text}" lies outside a Text`),
        ...(isIos() ? unreachableIn(drawn).map((name) => `"${name}" is out of VoiceOver's reach`) : []),
      ];
      if (found.length) faults[route] = found;
    }
    screen.unmount();
  }
  expect(faults).toEqual({});
}, 600_000);
