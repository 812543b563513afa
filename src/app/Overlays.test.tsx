import { render, screen } from '@testing-library/react-native';
import { buildSettings } from '@/platform/settings/buildSettings';
import { Text } from '@/theme/Text';
import { Overlays } from './Overlays';

const saying = (text: string) => () => ({ default: () => <Text>{text}</Text> });
const rows = { offlineBanner: saying('offline'), developerMenu: saying('developer'), toasts: saying('toast') };

test.each([
  [undefined, ['toast', 'offline']],
  ['', ['toast', 'offline']],
  ['false', ['toast', 'offline']],
  ['true', ['toast', 'offline', 'developer']],
])('with DEV_ENV %j the overlays are, from the bottom: %j', (DEV_ENV, drawn) => {
  buildSettings.DEV_ENV = DEV_ENV;
  render(<Overlays rows={rows} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(drawn);
});

test('an overlay that cannot be drawn takes no other with it', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const fail = () => {
    throw new Error('no such field');
  };
  render(<Overlays rows={{ ...rows, toasts: () => ({ default: fail }) }}>{<Text>screen</Text>}</Overlays>);
  screen.getByText('screen');
  screen.getByText('offline');
});
