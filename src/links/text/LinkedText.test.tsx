import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { systemLinks } from '@/platform/links/systemLinks';
import { startStore } from '@test/startStore';
import { LinkedText } from './LinkedText';
import { splitAtLinks } from './splitAtLinks';

test.each([
  ['Voir https://a.example/b?c=1&d=é.', ['https://a.example/b?c=1&d=é']],
  ['(www.a.example), Http://b.example !', ['https://www.a.example', 'http://b.example']],
  ['https://a.example/Paris_(ville)…', ['https://a.example/Paris_(ville)']],
  ['mon-site.fr/gîte et autre.com.', ['https://mon-site.fr/gîte', 'https://autre.com']],
  ['lea@example.fr, lea.fr@mail.example.com, hôtel.fr', []],
  ['Très propre.Chambre au calme.Commerces à 2.5 km. http:// www.', []],
  ['javascript:alert(1) qvl://page tel:0600000000', []],
])('%j leads to %j, and loses no letter', (text, urls) => {
  const runs = splitAtLinks(text);
  expect(runs.flatMap(({ url }) => url ?? [])).toEqual(urls);
  expect(runs.map((run) => run.text).join('')).toBe(text);
});

test('a link opens outside, and says so when it cannot', async () => {
  const { actions } = startStore();
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValueOnce().mockRejectedValueOnce(new Error('No browser'));
  const toasts = () => actions.filter(({ type }) => type === 'Toast/pushError');
  const press = () => act(async () => fireEvent.press(screen.getByRole('link', { name: 'www.a.example' })));
  render(<LinkedText>Voir www.a.example</LinkedText>);

  await press();
  expect([open.mock.calls, toasts()]).toEqual([[['https://www.a.example']], []]);
  await press();
  expect(toasts()).toHaveLength(1);
});
