import { act, render, screen } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';
import { Path } from 'react-native-svg';
import { CoeurMibble } from './CoeurMibble';
import type { LoadDrawing } from './Drawing';
import * as illustrations from './illustrations';
import { mascot } from './mascot';

jest.unmock('./useLazyImport');

const { CautionSign, FoxDigging, IconMibbleLockHeart, IconMibbleSepa } = illustrations;
const square = { default: { viewBox: '0 0 1 1', paths: [{ fill: '#000000', d: 'M0 0h1v1z' }] } };

const arrival = () => act(async () => {});
const paths = () => screen.UNSAFE_queryAllByType(Path).map(({ props }) => props);
const canvasSize = () => [screen.root.props.width, screen.root.props.height];

test('a drawing holds its place until it arrives, and is there at once the next time', async () => {
  const load = jest.fn(async () => square);
  const Square = mascot('Square', 40, load);
  expect(load).not.toHaveBeenCalled();

  render(<Square />);
  expect([canvasSize(), paths()]).toEqual([[40, 40], []]);
  await arrival();
  expect([canvasSize(), paths()]).toEqual([[40, 40], square.default.paths]);

  render(<Square size={80} />);
  expect([canvasSize(), paths()]).toEqual([[80, 80], square.default.paths]);
  expect(load).toHaveBeenCalledTimes(1);
});

test.each<[string, LoadDrawing]>([
  ['rejects', () => Promise.reject(new Error('offline'))],
  [
    'throws',
    () => {
      throw new Error('offline');
    },
  ],
])('a load that %s leaves the place empty, and the next showing tries again', async (_, fail) => {
  const Square = mascot('Square', 40, jest.fn(async () => square).mockImplementationOnce(fail as never));
  render(<Square />);
  await arrival();
  expect([canvasSize(), paths()]).toEqual([[40, 40], []]);

  render(<Square />);
  await arrival();
  expect(paths()).toHaveLength(1);
});

test('every name shows the drawing of that name', async () => {
  for (const [name, Illustration] of Object.entries(illustrations)) {
    render(<Illustration />);
    await arrival();
    expect([screen.root.props.testID, paths()]).toEqual([name, require(`./drawings/${name}`).default.paths]);
  }
});

test.each([
  ['a size makes a square', <FoxDigging key="" size={90} />, [90, 90]],
  ['width and height win', <IconMibbleLockHeart key="" size={10} width={86} height={98} />, [86, 98]],
  ['a side left out keeps its default', <CautionSign key="" width={100} height={undefined} />, [100, 80]],
  ['a mascot reads nothing but its size', <IconMibbleSepa key="" {...{ size: 40, width: 7 }} />, [40, 40]],
])('%s', async (_, element, size) => {
  render(element);
  await arrival();
  expect(canvasSize()).toEqual(size);
});

test('the heart holds its place, then loops every three seconds unless told otherwise', async () => {
  const style = { width: 64, aspectRatio: 1 };
  const player = () => screen.UNSAFE_getByType(LottieView).props;
  render(<CoeurMibble style={style} />);
  expect(screen.root.props.style).toEqual(style);

  await arrival();
  const { source, speed } = player();
  expect(player()).toMatchObject({ autoPlay: true, loop: true, style });
  expect((source.op - source.ip) / source.fr / speed).toBe(3);

  screen.rerender(<CoeurMibble speed={1} loop={false} source={{ uri: 'other' }} />);
  expect(player()).toMatchObject({ autoPlay: true, loop: false, speed: 1, source: { uri: 'other' } });
});
