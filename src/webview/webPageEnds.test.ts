import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { startStore } from '@test/startStore';
import { webPageEnds, type WebPageEnd } from './webPageEnds';

function watch(...rows: (Partial<WebPageEnd> & { url: string })[]) {
  const acted: string[] = [];
  const ends = rows.map((row): WebPageEnd => ({ on: (url) => url === row.url, act: (url) => acted.push(url), ...row }));
  const { reached, mayLoad } = webPageEnds();
  return {
    acted,
    reach: (url: string, loading = false) => reached(ends, { url, loading }),
    mayLoad: (url: string) => mayLoad(ends, url),
  };
}

test('the first end is the last, except for those that act again', () => {
  const { acted, reach } = watch(
    { url: '/paid', when: 'loaded' },
    { url: '/home' },
    { url: '/help', isRepeated: true },
  );
  reach('/paid', true);
  for (const url of ['/help', '/paid', '/paid', '/home', '/help']) reach(url);
  expect(acted).toEqual(['/help', '/paid', '/help']);
});

test('a refused address acts once and stays refused', () => {
  const { acted, mayLoad } = watch({ url: '/done', blocksPage: true });
  expect(['/form', '/done', '/done'].map(mayLoad)).toEqual([true, false, false]);
  expect(acted).toEqual(['/done']);
});

test('a route counts on the service’s own site only', () => {
  startStore();
  const { acted, reach } = watch({ url: '', on: ['qox_app_member_show', 'next__ui__stripe-account__status'] });
  const own = buildQvlURL('/uk/ui/stripe-account/status?done=1');
  for (const url of ['https://bank.example/uk/ui/stripe-account/status', buildQvlURL('/uk/ui/status'), own]) reach(url);
  expect(acted).toEqual([own]);
});
