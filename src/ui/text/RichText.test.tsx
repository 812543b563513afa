import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { logger } from '@/core/logger';
import { ts18n } from '@/i18n/ts18n';
import { getFontWeight } from '@/theme/getFontWeight';
import { Text } from '@/theme/Text';
import { COLORS, DEFAULT_FONT } from '@/theme/tokens';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { ClickableText } from './ClickableText';
import { RichText } from './RichText';
import { B } from './tags';
import { xmlParser, type MarkupNode } from './xmlParser';

jest.mock('@/tracking/trackUserInteraction');

const BOLD = getFontWeight(600, DEFAULT_FONT);
const REGULAR = getFontWeight(400, DEFAULT_FONT);

const outline = ({ children, nodeData: { content, tagId = '', id } }: MarkupNode): string =>
  content ?? `${tagId}${id ? `#${id}` : ''}[${children.map(outline).join('|')}]`;

/** The looks of a piece of text, with what it inherits. */
function looksOf(text: string) {
  let looks = {};
  for (let node = screen.getByText(text); node; node = node.parent!) {
    if (typeof node.type === 'string') looks = { ...StyleSheet.flatten(node.props.style), ...looks };
  }
  return looks;
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['<a><u>dates</u></a> et\nprix', '[a[u[dates]]| et\nprix]'],
  [`<a id='one'>1</a><u class="x" id="two">2</u>`, '[a#one[1]|u#two[2]]'],
  ['âge < 12 <b>ans</b> <3, 2 > 1', '[âge < 12 |b[ans]| <3, 2 > 1]'],
  ['a <b et <lea@mail.fr> <', '[a <b et <lea@mail.fr> <]'],
])('%j is read as %j', (markup, expected) => expect(outline(xmlParser(markup))).toBe(expected));

test.each(['<b>open', 'closed</b>', '<b><i>crossed</b></i>'])('%j gives way to the fallback, alone', (broken) => {
  const error = jest.spyOn(logger, 'error').mockImplementation();
  render(
    <RichText fallbackComponent={<Text>?</Text>}>
      {'<b>before</b> '}
      {broken} {3}
    </RichText>,
  );
  expect(screen.getByText('before ? 3')).toBeVisible();
  expect(error).toHaveBeenCalledWith('RichText - ParseTextError', expect.stringContaining(` in text: "${broken}"`));
});

test.each(['</b>', `<a id='pay'>ici</a>`, '<i>Léa</i> <3 & co'])('a member named %j is no markup', (name) => {
  const t = ts18n.useTranslations('test', { fr: { hello: 'Bonjour <b>{name}</b>, {name}.' }, en: {} });
  render(<RichText>{t('hello', { name })}</RichText>);
  expect(screen.getByText(`Bonjour ${name}, ${name}.`)).toBeVisible();
});

test.each([{ size: 13, fontWeight: 400 }, { style: { fontSize: 13 } }] as const)(
  'a piece has the looks of all that encloses it, within %j',
  (props) => {
    render(<RichText {...props}>{'1 <a>2 <u>3 <s>inner</s></u></a> <constructor>plain</constructor>'}</RichText>);
    expect(looksOf('inner')).toMatchObject({ fontSize: 13, fontFamily: BOLD, color: COLORS.BRAND });
    expect(looksOf('plain')).toEqual({
      fontSize: 13,
      fontFamily: REGULAR,
      ...(Platform.OS === 'android' && { includeFontPadding: false }),
    });
  },
);

test("a caller's tags replace the usual ones", () => {
  render(<RichText options={{ parser: { strong: B } }}>{'<strong>one</strong> <b>two</b>'}</RichText>);
  expect([looksOf('one'), looksOf('two')]).toMatchObject([{ fontFamily: BOLD }, { fontFamily: REGULAR }]);
});

test('only pieces with an id are links, and none when disabled', () => {
  const error = jest.spyOn(logger, 'error').mockImplementation();
  const charter = jest.fn();
  const markup = `I accept <a id='charter'>the <b>charter</b></a>, <a>this</a> and <u id="toString">that</u>`;
  render(<RichText options={{ actionsById: { charter } }}>{markup}</RichText>);
  screen.getAllByRole('link').forEach((link) => fireEvent.press(link));
  expect(charter.mock.calls).toEqual([[]]);
  expect(error.mock.calls).toEqual([['No action found for id: ', 'toString']]);

  screen.rerender(<RichText options={{ actionsById: { charter }, isDisabled: true }}>{markup}</RichText>);
  expect(screen.queryAllByRole('link')).toEqual([]);
});

test('a clickable text dims while pressed, and reports its label', () => {
  render(
    <ClickableText label="TERMS" onPress={() => {}}>
      terms
    </ClickableText>,
  );
  const link = screen.getByRole('link');
  fireEvent(link, 'pressIn');
  expect(link).toHaveStyle({ opacity: 0.2 });
  fireEvent(link, 'pressOut');
  fireEvent.press(link);
  expect(link).not.toHaveStyle({ opacity: 0.2 });
  expect(jest.mocked(trackUserInteraction).mock.calls).toEqual([['TERMS']]);
});
