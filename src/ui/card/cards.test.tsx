/*
 * Checks the cards from the outside: what an info card shows for given props, that a press reaches
 * the handler and the tracking, and which background a secondary button gets. Each table row
 * supplies its own element or props, and the test body is shared.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { Card } from './Card';
import { EmptyContent } from './EmptyContent';
import { InfoCard, type InfoCardProps } from './InfoCard';
import { InfosCard } from './InfosCard';

// Automocked, so that the reports can be read back from its calls.
jest.mock('@/tracking/trackUserInteraction');
beforeEach(jest.clearAllMocks);

// In the third row the string 'plain' still displaces `text`, though it isn't drawn itself, so the
// card ends up empty.
test.each<[string, InfoCardProps, string]>([
  ['a text', { text: 'text' }, 'text'],
  ['an element before a text', { text: 'text', textComponent: <Text>element</Text> }, 'element'],
  ['nothing for a component that is no element', { text: 'text', textComponent: 'plain' }, ''],
  ['no button unless asked', { buttonProps: { text: 'button' } }, ''],
])('an info card shows %s', (_, props, shown) => {
  render(<InfoCard {...props} />);
  expect(screen.root).toHaveTextContent(shown, { exact: true });
});

/**
 * Shared by all the rows below; the clearing before each test is what makes "called once" hold for
 * every row.
 */
const onPress = jest.fn();

// The last column lists the expected calls with their arguments: [['SIGNIN']] is one call with one
// argument, [] is no call.
test.each([
  ['a card', <Card key="" label="SIGNIN" onPress={onPress} />, [['SIGNIN']]],
  ['an action', <InfosCard key="" action={{ label: 'Go', analyticsLabel: 'SIGNIN', fn: onPress }} />, [['SIGNIN']]],
  [
    'an empty state',
    <EmptyContent key="" isButtonDisplayed text="Go" label="SIGNIN" onPress={onPress} />,
    [['SIGNIN']],
  ],
  ['a close cross', <InfoCard key="" onClose={onPress} />, []],
])('a press on %s runs its handler and reports its label, if any', (_, element, reports) => {
  render(element);
  // `getByRole` throws unless it finds exactly one button, so an element added to the table must
  // have just one.
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(jest.mocked(trackUserInteraction).mock.calls).toEqual(reports);
});

test.each([
  [
    'an info card',
    <InfoCard key="" isButtonDisplayed buttonProps={{ text: 'Go', type: 'secondary' }} />,
    COLORS.GREY_1,
  ],
  ['an empty state', <EmptyContent key="" isButtonDisplayed text="Go" type="secondary" />, COLORS.BRAND],
])('only an info card lets its button be secondary: %s', (_, element, backgroundColor) => {
  render(element);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
});
