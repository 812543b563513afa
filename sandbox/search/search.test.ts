/*
 * Tests searching, category suggestions and saved searches through the sandbox's HTTP routes,
 * using its seeded data. The complete list of ads is loaded once and then serves as the reference:
 * a filter is right when it returns the ads that a plain predicate picks from that list. The stay
 * tests also compare the answers with the calendars and quotes that the sandbox computes itself.
 * Changes to the seeds can therefore leave a test without the ad it looks for.
 */
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { findAd } from '../ads/ads';
import { calendarOf, dayAfter, inDays, type Period } from '../calendars/calendars';
import { priceOfStay } from '../calendars/priceOfStay';
import { memberOf } from '../members/members';
import { findPlace } from '../places/gazetteer';

const { sandbox, call } = testedSandbox();

type Listed = Record<string, any>;

/**
 * The large page size is there to bring the matching ads back in one answer; a result cut into
 * pages couldn't be compared with the reference.
 */
const list = async (query: string): Promise<Listed[]> => (await call(`/api/v2/ads?perPage=5000&${query}`)).data;
const slugs = (ads: Listed[]) => ads.map(({ slug }) => slug);
const periodsOf = (uuid: string) => calendarOf(findAd(uuid)!).periods;

let all: Listed[];
// The list is fetched by the first test that runs and kept for the others, so they must not change
// the ads in it.
beforeEach(async () => {
  all ??= await list('');
});

// A row pairs a query with the condition its ads must meet. Some rows fix a looser meaning than
// the query shows: VELOS finds "Vélo" despite case, accent and plural, nbPieces[]=6 takes in
// larger homes, and a radius of 15 around Paris reaches Versailles while 0 does not.
test.each<[string, (ad: Listed, attributes: Listed) => unknown]>([
  ['category=home', (ad) => ad.category.startsWith('home')],
  ['type=give', (ad) => ad.type === 'give'],
  ['terms=VELOS+pliant', (ad) => ad.title.startsWith('Vélo pliant')],
  ['minPrice=100&maxPrice=200', (ad) => ad.price >= 100 && ad.price <= 200],
  ['ownerTypes[]=ASSO&ownerTypes[]=PRO', (ad) => ad.owner_type !== 'INDIVIDUAL'],
  ['rootLocales[]=en', (ad) => ad.rootLocale === 'en'],
  ['imageProvided=true', (ad) => ad.nbImages],
  ['hasDiscount=true', (ad) => ad.initialPrice > ad.price],
  ['osmIds[]=1007', (ad) => ad.city === 'Biarritz'],
  ['osmIds[]=2002', (ad) => ad.country === 'GB'],
  [`googlePlaceIds[]=${findPlace(1001)?.googleId}&radius=0`, (ad) => ad.city === 'Paris'],
  [`googlePlaceIds[]=${findPlace(1001)?.googleId}&radius=15`, (ad) => ['Paris', 'Versailles'].includes(ad.city)],
  ['lat=48.8&lon=2.12&radius=5', (ad) => ad.city === 'Versailles'],
  ['latitudeMin=47&latitudeMax=47.12&longitudeMin=2.3&longitudeMax=2.5', (ad) => ad.city === 'Bourges'],
  ['propertyTypes[]=land', (_, { propertyType }) => propertyType === 'land'],
  ['maxSquareMeters=30', (_, { nbSquareMeters }) => nbSquareMeters <= 30],
  ['nbPieces[]=1&nbPieces[]=6', (_, { nbPieces }) => nbPieces === 1 || nbPieces >= 6],
  ['category=realestate&nbBedrooms[]=5', (_, { nbRooms }) => nbRooms >= 5],
  ['dpe[]=A&dpe[]=C&ges[]=D', (_, { dpe, ges }) => 'AC'.includes(dpe) && ges === 'D'],
  ['accommodationTypes[]=cottage&minNbBedrooms=2', (_, one) => one.propertyType === 'cottage' && one.nbBedrooms > 1],
  ['minNbSleeps=8', (_, { nbSleepingPlaces }) => nbSleepingPlaces >= 8],
  [
    'equipmentsAndServices[]=garden&equipmentsAndServices[]=petsAllowed',
    (_, { equipments = [] }) => equipments.includes('garden') && equipments.includes('petsAllowed'),
  ],
  ['clothingSizes[]=sh38&clothingSizes[]=4y', (_, { size }) => ['sh38', '4y'].includes(size)],
  ['maxKilometers=60000&minYear=2021', (_, one) => one.nbKilometers <= 60_000 && one.yearOfCirculation >= 2021],
  ['minTicket=3', (_, { nbTickets }) => nbTickets >= 3],
  [
    `minEventDate=${inDays(15)}&maxEventDate=${inDays(33)}`,
    (_, { eventDate }) => eventDate >= inDays(15) && eventDate <= inDays(33),
  ],
])('the filter in row %# finds some ads, and only those that fit', async (query, fits) => {
  const found = slugs(await list(query));
  // Without this line a row would pass when neither the filter nor the condition matched an ad.
  expect(found).not.toEqual([]);
  // Both sides are sorted because the order of results isn't tested here. Equality catches ads
  // that are missing as well as ads that don't belong.
  expect(found.sort()).toEqual(slugs(all.filter((ad) => fits(ad, ad.attributes))).sort());
});

const staying = (arrival: string, departure: string) =>
  list(`category=vacations__rentals&availabilityDateFrom=${arrival}&availabilityDateTo=${departure}`);

test('with dates a rental has the total of its quote', async () => {
  const [arrival, departure] = [inDays(200), inDays(203)];
  // Takes a discounted rental, because the last check compares its two prices.
  const { uuid, slug, ...listed } = (await staying(arrival, departure)).find((ad) => ad.hasDiscount)!;
  // The quote counts in hundredths, hence the division by 100 below.
  const { amounts } = priceOfStay(findAd(uuid)!, arrival, departure);
  const nightly = all.find((ad) => ad.slug === slug)!;
  expect([nightly.isFixedPrice, listed.isFixedPrice, listed.price]).toEqual([
    false,
    true,
    amounts.totalAmount100 / 100,
  ]);
  // The discount must grow with the three nights: a gap of 25 a night becomes 75 for the stay. The
  // comparison is approximate because the prices may have decimals.
  expect(listed.initialPrice - listed.price).toBeCloseTo(3 * (nightly.initialPrice - nightly.price));
});

test('a rental is found neither for too short a stay nor for nights that are closed', async () => {
  // A rental without any calendar period is chosen, so that only its minimum of seven nights can
  // decide. Day 200 to day 206 is six nights and fails; day 207 makes it seven.
  const weekly = all.find(({ uuid, attributes }) => attributes.defaultMinNights === 7 && !periodsOf(uuid).length)!;
  expect(slugs(await staying(inDays(200), inDays(206)))).not.toContain(weekly.slug);
  expect(slugs(await staying(inDays(200), inDays(207)))).toContain(weekly.slug);

  const isClosed = (period: Period) => period.isClosed && period.first > inDays(1);
  const taken = all.find(({ uuid }) => periodsOf(uuid).some(isClosed))!;
  // The stay begins on the last closed day, so a single closed night must be enough to rule the
  // rental out. Seven nights meet the longest minimum given to the seeded rentals, so too short a
  // stay can't be the cause.
  const { last } = periodsOf(taken.uuid).find(isClosed)!;
  expect(slugs(await staying(last, dayAfter(last, 7)))).not.toContain(taken.slug);
});

// "holiday house" matches two categories equally in second place, so that row also checks that the
// order of the table decides.
test.each([
  ['q=Canapé+en+cuir', ['home__furniture']],
  ['q=holiday+house&limit=2', ['vacations__rentals', 'realestate__rent']],
  ['q=poussE', ['clothing__baby']],
  ['q=gîte&exclude[]=vacations__rentals', []],
])('%s suggests %j', async (query, names) => {
  // toMatchObject ignores the score sent with each name, but the number of suggestions and their
  // order must agree.
  expect((await call(`/api/v2/ad_category_suggestions?${query}`)).data).toMatchObject(names.map((name) => ({ name })));
});

test('saved searches are their owner’s alone, and need a name', async () => {
  const [owner, token] = [await sandbox.signIn('member'), await sandbox.signIn('host')];
  const { vanity } = memberOf('member');
  const ofMember = `/api/v2/ad_searches?owner.vanity=${vanity}`;
  const [{ uuid, name, path, search }] = (await call(ofMember, { token: owner })).data;

  // The host tries the member's list, the member's search, a blank name and then a name that the
  // member already uses. The last one succeeds because names have to differ only within one
  // member's searches.
  const answers = [
    await call(ofMember, { token }),
    await call(`/api/v2/ad_searches/${uuid}`, { token, method: 'DELETE' }),
    await call('/api/v2/ad_searches', { token, body: { name: ' ', path, search } }),
    await call('/api/v2/ad_searches', { token, body: { name, path, search } }),
  ];
  expect(answers.map(({ status }) => status)).toEqual([403, 404, 422, 201]);
});
