/*
 * Renders the list against a real store, signed in as member 1, and checks what each state of the
 * paged data puts on screen. The helper `show` returns the mocked `load`, so a test can also tell
 * which pages the list asked for by itself. One table covers loading, empty, failed and further
 * pages, the other the dimming of ads already viewed.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Paged } from '@/core/paging';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { Text } from '@/theme/Text';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { ClassifiedsList, type ClassifiedsListProps } from './ClassifiedsList';

jest.useFakeTimers();

/**
 * The slug doubles as id and title, so one word finds an ad both by text and by test id. Owner 2
 * is not the signed-in member, so an ad is the member's own only when 1 is passed.
 */
const adOf = (slug: string, ownerId = 2) => ({ uuid: slug, slug, title: slug, user: { id: ownerId } }) as Classified;
const items = [adOf('vélo')];
const section = (key: string, isDisplayed: boolean) => ({ key, isDisplayed, render: () => <Text>{key}</Text> });

function show(props: Omit<ClassifiedsListProps, 'load'>) {
  const { store } = startStore();
  becomeMember(store, { id: 1 });
  const load = jest.fn();
  render(
    <Provider store={store}>
      <ClassifiedsList load={load} {...props} />
    </Provider>,
  );
  return load;
}

// Items held during `PENDING` stay hidden behind the four default placeholders. A resolved list
// with `hasNext` asks for `next` at once, but not while `nextStatus` is pending, when one loading
// mark shows instead.
test.each<[Paged<Classified>, string[], number, string[]]>([
  [{ status: 'PENDING' }, [], 4, []],
  [{ status: 'PENDING', items, hasNext: true }, [], 4, []],
  [{ status: 'RESOLVED', items: [] }, ['rien'], 0, []],
  [{ status: 'REJECTED' }, ['Réessayer'], 0, []],
  [{ status: 'RESOLVED', items, hasNext: true }, ['vélo'], 0, ['next']],
  [{ status: 'RESOLVED', nextStatus: 'PENDING', items, hasNext: true }, ['vélo'], 1, []],
  [{ status: 'RESOLVED', items }, ['vélo', 'fin'], 0, []],
])('the list %j shows %j under its sections, and %i placeholders', (list, texts, nbWaiting, asked) => {
  const load = show({
    list,
    sections: [section('titre', true), section('caché', false)],
    emptyContent: { subtitle: 'rien' },
    endList: () => <Text>fin</Text>,
  });
  // The pattern also names the hidden section, so its text would break the equality if it were
  // drawn. Order counts too: the section's title comes before the ads.
  const shown = screen.queryAllByText(/^(titre|caché|vélo|rien|fin|Réessayer)$/).map(({ children }) => children[0]);
  expect(shown).toEqual(['titre', ...texts]);
  expect(screen.queryAllByLabelText('Chargement')).toHaveLength(nbWaiting);
  expect(load.mock.calls.flat()).toEqual(asked);
});

test.each([
  [false, ['vue', 'mienne']],
  [true, ['vue']],
])('sparing the member’s own ads: %s, dims %j', (disableIsViewedIfAuthor, dimmed) => {
  // `constructor` is a name that plain objects inherit. It must stay undimmed, which holds because
  // the list looks only at the record's own keys.
  const ads = [adOf('vue'), adOf('mienne', 1), adOf('constructor')];
  show({
    list: { status: 'RESOLVED', items: ads },
    numColumns: 2,
    classifiedsViewedSlugRecord: { vue: true, mienne: true },
    disableIsViewedIfAuthor,
  });
  for (const { slug } of ads) {
    const card = expect(screen.getByTestId(`card_${slug}`));
    (dimmed.includes(slug) ? card : card.not).toHaveStyle({ opacity: 0.4 });
  }
});
