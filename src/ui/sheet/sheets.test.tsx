import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { createContext, createRef, use, useImperativeHandle, type ReactNode } from 'react';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { Text } from '@/theme/Text';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { useAndroidBackButton } from '../hooks/useAndroidBackButton';
import { BasicModal } from './BasicModal';
import { BottomSheet } from './BottomSheet';
import { BottomSheetActions } from './BottomSheetActions';
import { BottomSheetModal } from './BottomSheetModal';
import { carryIntoSheets } from './carryIntoSheets';
import { NoticeSheet } from './NoticeSheet';
import type { SheetHandle } from './SheetHandle';
import { useControlledModalize } from './useControlledModalize';
import { useSheets } from './useSheets';

jest.mock('@/tracking/trackUserInteraction');

/** How React Native turns a render into an update of a phone's view. */
const { diff } = jest.requireActual<{ diff: (before: object, after: object, attributes: object) => object | null }>(
  'react-native/Libraries/ReactNative/ReactFabricPublicInstance/ReactNativeAttributePayload',
);

type Name = 'a' | 'b';
type Sheets = ReturnType<typeof useSheets<Name>>;

/** A screen that reads "page", with these sheets. */
async function pageWith(draw: (sheets: Sheets) => ReactNode, ...atStart: Name[]) {
  const flags = createRef<Sheets>();
  function Page() {
    const sheets = useSheets(...atStart);
    useImperativeHandle(flags, () => sheets);
    return (
      <>
        <Text>page</Text>
        {draw(sheets)}
      </>
    );
  }
  const app = await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });
  return {
    ...app,
    open: (name: Name) => act(() => flags.current!.open(name)),
    close: (name: Name) => act(() => flags.current!.close(name)),
  };
}

/** Which of the texts a member can reach. */
const reachable = () => ['page', 'A', 'B'].filter((text) => screen.queryByText(text));
const backdrop = () => screen.queryByTestId('sheet-backdrop');
const A = <Text>A</Text>;

async function pressBackdrop() {
  // The second of the double tap that opened the sheet.
  fireEvent.press(backdrop()!);
  expect(reachable()).toEqual(['A']);
  await waitFor(() => {
    fireEvent.press(backdrop()!);
    expect(reachable()).toEqual(['page']);
  });
}

test.each<[string, (props: ReturnType<Sheets['bind']>) => ReactNode]>([
  ['BottomSheet', (props) => <BottomSheet {...props}>{A}</BottomSheet>],
  [
    'BottomSheet with `onDismiss`',
    (props) => (
      <BottomSheet {...props} onDismiss={props.onClose} onClose={() => {}}>
        {A}
      </BottomSheet>
    ),
  ],
  ['BottomSheetModal', (props) => <BottomSheetModal {...props} title="A" />],
  ['BasicModal', ({ isVisible, onClose }) => <BasicModal isVisible={isVisible} setModalVisible={onClose} title="A" />],
])('%s opens again however it was closed, and reports each closing once', async (_name, draw) => {
  const closed = jest.fn();
  const page = await pageWith(({ bind, close }) => draw({ ...bind('a'), onClose: () => (closed(), close('a')) }));
  expect([reachable(), closed.mock.calls.length]).toEqual([['page'], 0]);

  const ways = [pressBackdrop, pressBack, () => page.close('a')];
  for (const [index, closeIt] of ways.entries()) {
    page.open('a');
    expect(reachable()).toEqual(['A']);
    await closeIt();
    expect([reachable(), closed.mock.calls.length]).toEqual([['page'], index + 1]);
  }
});

test("back closes the top sheet first, ahead of the screen's own handler", async () => {
  const screenBack = jest.fn(() => true);
  const OwnBack = () => (useAndroidBackButton(screenBack), null);
  const page = await pageWith(
    ({ bind }) => (
      <>
        <BottomSheetModal {...bind('b')} title="B" />
        <BottomSheetModal {...bind('a')} title="A" />
        <OwnBack />
      </>
    ),
    'a',
  );
  page.open('b');

  const seen = [reachable()];
  for (let press = 0; press < 3; press++) {
    await pressBack();
    seen.push(reachable());
  }
  expect(seen).toEqual([['B'], ['A'], ['page'], ['page']]);
  expect(screenBack).toHaveBeenCalledTimes(1);
});

test('a sheet waits unreported while its screen is covered; a locked one leaves only with its screen', async () => {
  const [onClose, onShown] = [jest.fn(), jest.fn()];
  const { dispatch } = await pageWith(() => <NoticeSheet isVisible isLocked title="A" {...{ onClose, onShown }} />);
  expect(backdrop()).toBeNull();

  await dispatch(NavigationActions.navigate({ routeName: 'ALL_SPONSORS' }));
  expect(reachable()).toEqual([]);
  await pressBack();
  expect(reachable()).toEqual(['A']);

  await pressBack();
  expect(reachable()).toEqual([]);
  expect([onClose.mock.calls.length, onShown.mock.calls.length]).toEqual([0, 1]);
});

test("content has its screen's route and the carried contexts, also in a sheet within a sheet", async () => {
  const AdContext = carryIntoSheets(createContext('no ad'));
  const Content = () => <Text>{`${useNavigation().state.routeName}, ${use(AdContext)}`}</Text>;
  const page = await pageWith(({ bind }) => (
    <AdContext value="bicycle">
      <BottomSheet {...bind('a')}>
        <BottomSheetModal>
          <Content />
        </BottomSheetModal>
      </BottomSheet>
    </AdContext>
  ));
  page.open('a');
  expect(screen.getByText('HELP, bicycle')).toBeOnTheScreen();
  page.close('a');
  expect([reachable(), screen.queryByText('HELP, bicycle')]).toEqual([['page'], null]);
});

test('a sheet without backdrop leaves its screen usable, stays below dialogs, and comes back by its handle', async () => {
  const ref = createRef<SheetHandle>();
  const page = await pageWith(({ bind }) => (
    <>
      <BottomSheet ref={ref} isVisible backdropComponent={null} snapPoints={[100, 300]}>
        {A}
      </BottomSheet>
      <BottomSheetModal {...bind('b')} title="B" />
    </>
  ));
  expect(reachable()).toEqual(['page', 'A']);
  act(() => ref.current!.dismiss());
  expect(reachable()).toEqual(['page']);

  page.open('b');
  act(() => ref.current!.snapToIndex(0));
  expect(reachable()).toEqual(['B']);
  const layer = () => screen.getAllByTestId('sheet', { includeHiddenElements: true })[0]!;
  const covered = layer().props;
  page.close('b');
  expect(reachable()).toEqual(['page', 'A']);
  // What a phone's view is told: without it, the layer would keep the touches from the screen.
  const attributes = { pointerEvents: true, style: { pointerEvents: true } };
  expect(diff(covered, layer().props, attributes)).toEqual({ pointerEvents: 'box-none' });
});

test('an action is reported and run, and leaves its sheet open', async () => {
  const action = jest.fn();
  await pageWith(() => <BottomSheetActions items={[{ text: 'A', label: 'OPEN_A', action }]} />);
  fireEvent.press(screen.getByRole('button', { name: 'A' }));
  expect(trackUserInteraction).toHaveBeenCalledWith('OPEN_A');
  expect([action.mock.calls, reachable()]).toEqual([[[]], ['A']]);
});

test('a sheet bound to a flag is not closed while closed', () => {
  const calls: string[] = [];
  const sheet = { current: { open: () => void calls.push('open'), close: () => void calls.push('close') } };
  const { result, rerender } = renderHook((flag: boolean) => useControlledModalize(sheet, flag), {
    initialProps: false,
  });
  [true, false, true].forEach((flag) => rerender(flag));
  result.current.current = false;
  rerender(false);
  expect(calls).toEqual(['open', 'close', 'open']);
});
