import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { memberOf } from '@sandbox/members/members';
import type { Ad } from './Ad';
import { wordedFieldsOf } from './wordedFields';

const { sandbox, call } = testedSandbox();

test('following the paging headers gives every ad once, newest first and older than a minute', async () => {
  const dates: number[] = [];
  let headers: Record<string, string> = { 'next-page': '1' };
  while (headers['next-page']) {
    const page = await call(`/api/v2/ads?perPage=5&page=${headers['next-page']}`);
    expect(page.data.length).toBeLessThanOrEqual(5);
    dates.push(...page.data.map((ad: { displayDate: number }) => ad.displayDate));
    headers = page.headers;
  }
  expect(headers).toMatchObject({ 'total-items': `${dates.length}`, 'last-page': `${Math.ceil(dates.length / 5)}` });
  expect(dates).toEqual([...new Set(dates)].sort((a, b) => b - a));
  expect(dates[0]).toBeLessThan(Date.now() / 1000 - 60);

  const count = await call('/api/v2/ads?itemsPerPage=0');
  expect(count).toMatchObject({ data: [], headers: { 'total-items': `${dates.length}` } });
});

test('a slug gives the older form of an ad, its uuid the current one', async () => {
  const older = (await call('/api/v2/ads/studio-refait-a-neuf')).data;
  const current = (await call(`/api/v2/ads/${older.uuid}`)).data;
  expect(current).toMatchObject({ ownerType: 'pro', status: 'published', owner: { uuid: older.owner.uuid } });
  expect(older).toMatchObject({
    owner_type: 'PRO',
    owner: { vanity: 'sophie-lefevre' },
    displayDate: Date.parse(current.displayDate) / 1000,
    images: current.photos.map((original: string) => ({ original })),
    rentalCharge: current.attributes.rentalCharge,
  });
});

test('a draft is for its owner only', async () => {
  const read = async (token: string) => (await call('/api/v2/ads/ecran-27-pouces', { token })).status;
  expect([await read(await sandbox.signIn('member')), await read(await sandbox.signIn('host'))]).toEqual([200, 404]);
  expect(JSON.stringify((await call('/api/v2/ads?perPage=1000')).data)).not.toContain('ecran-27-pouces');
});

test('a list holds nothing newer than its `dateTo`', async () => {
  const all: { slug: string; displayDate: number }[] = (await call('/api/v2/ads?perPage=8')).data;
  const older = await call(`/api/v2/ads?perPage=5&dateTo=@${all[3].displayDate}`);
  expect(older.data).toEqual(all.slice(3));
});

test.each(['myAds', 'savedAds'])('the list %s belongs to whoever asks', async (type) => {
  const token = await sandbox.signIn('empty');
  expect((await call(`/api/v2/ads?type=${type}`)).status).toBe(401);
  expect((await call(`/api/v2/ads?type=${type}`, { token })).data).toEqual([]);
});

test.each([
  [{ size: 'sh385' }, 'Pointure 38,5', 'Shoe size 38.5'],
  [{ size: 'sh50+' }, 'Pointure 50 et plus', 'Shoe size 50 and over'],
  [{ size: 'birth' }, 'Taille Naissance', 'Size Newborn'],
  [{ size: '12m' }, 'Taille 12 mois', 'Size 12 months'],
  [{ size: 'xl' }, 'Taille XL', 'Size XL'],
  [{ eventDate: '2031-06-05' }, 'Date 5 juin 2031', 'Date 5 June 2031'],
  [{ birthday: `${new Date().getUTCFullYear() - 20}-01-01` }, 'Âge 20 ans', 'Age 20 years'],
  [{ nbPlaces: 3, nbGuests: 120 }, 'Places 3, Invités 120', 'Seats 3, Guests 120'],
  [{ nbKilometers: 90_000 }, 'Kilométrage 90 000 km', 'Mileage 90,000 km'],
])('the characteristics %j are worded for their reader', (attributes, ...texts) => {
  const read = (account: 'member' | 'english') =>
    wordedFieldsOf({ attributes } as unknown as Ad, memberOf(account))
      .map(({ label, value_text }) => `${label} ${value_text}`)
      .join(', ')
      .replace(/\s/g, ' ');
  expect([read('member'), read('english')]).toEqual(texts);
});
