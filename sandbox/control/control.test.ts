/*
 * Exercises the control routes through real HTTP requests: ordered faults, the journal, the list
 * of unserved calls and the reset. Most cases order a state through the sandbox helper, call an
 * endpoint and compare both the answer and what was recorded. The two cases about requests caught
 * by a reset depend on the exact order of their steps.
 */
import { once } from 'node:events';
import { request } from 'node:http';
import { testedSandbox } from '@sandbox/kit/testedSandbox';

const { sandbox, call } = testedSandbox();

const CONFIG = '/api/v2/appconfig';
const origin = 'http://localhost:8081';

test('a preflight allows what it asks for, whatever fault is ordered, and stays out of the journal', async () => {
  await sandbox.fault({ path: CONFIG, status: 500 });
  const asking = { origin, 'access-control-request-method': 'PUT', 'access-control-request-headers': 'appversion' };
  // The CORS middleware answers a preflight itself and runs ahead of the journal and the faults,
  // so the ordered 500 is never reached.
  expect(await call(CONFIG, { method: 'OPTIONS', headers: asking })).toMatchObject({
    status: 204,
    headers: { 'access-control-allow-origin': origin, 'access-control-allow-headers': 'appversion' },
  });
  expect(await sandbox.requests()).toEqual([]);
});

test.each([
  ['/api/v2/ads', 200],
  ['/api/v2/members/camille-durand', 401],
  ['/api/nowhere', 501],
  [CONFIG, 503],
])('a page of another origin can read the answer of %s (%d)', async (path, status) => {
  // The fault is ordered for every row but hits only the last one, whose path it names.
  await sandbox.fault({ path: CONFIG, status: 503 });
  expect(await call(path, { headers: { origin } })).toMatchObject({
    status,
    headers: {
      'access-control-allow-origin': origin,
      'access-control-allow-credentials': 'true',
      'access-control-expose-headers': expect.stringContaining('next-page,last-page,total-items,tracking-search-id'),
    },
  });
});

test.each([
  [{ status: 500 }, { status: 500, data: '' }],
  [{ status: 200 }, { status: 200, data: '' }],
  [
    { status: 422, body: { title: 'No' } },
    { status: 422, data: { title: 'No' } },
  ],
  [{ body: '<html>' }, { status: 200, data: '<html>' }],
  [{ abort: true }, { aborted: true }],
])('the fault %j hits as many times as ordered', async (fault, outcome) => {
  await sandbox.fault({ path: 'appconfig', times: 2, ...fault });
  const attempt = () => call(CONFIG).catch(() => ({ aborted: true }));
  // The calls go one after the other so that the first two use up the fault and the third gets the
  // usual configuration.
  const answers = [await attempt(), await attempt(), await attempt()];
  expect(answers).toMatchObject([outcome, outcome, { data: { android: { version: { min: '1.0.0' } } } }]);
  // An aborted request has no status in the journal, because its socket is already destroyed when
  // the entry would be completed.
  expect((await sandbox.requests())[0].status).toBe('status' in outcome ? outcome.status : undefined);
});

test('a delay holds back the usual answer', async () => {
  await sandbox.fault({ path: CONFIG, delay: 300 });
  const start = Date.now();
  expect((await call(CONFIG)).data).toHaveProperty('iOS');
  // The limit sits 10 ms under the delay to leave room for the rounding of timers and clocks.
  expect(Date.now() - start).toBeGreaterThan(290);
});

test('a fault keeps to its method and path, and lasts until the reset', async () => {
  await sandbox.fault({ path: 'appconfig', method: 'get', status: 500 });
  // The method of a fault is compared in upper case, so "get" hits the two plain calls. Without a
  // number of times the fault is never used up.
  const answers = [call(CONFIG), call(CONFIG), call(CONFIG, { body: {} }), call('/api/v2/ads')];
  expect((await Promise.all(answers)).map(({ status }) => status)).toEqual([500, 500, 501, 200]);
  await sandbox.reset();
  expect((await call(CONFIG)).status).toBe(200);
});

test('a request held back across a reset is dropped', async () => {
  await sandbox.fault({ path: 'appconfig', delay: 1000 });
  const outcome = call(CONFIG).catch(() => 'dropped');
  // The journal notes a request just before a fault starts to hold it. Resetting before that entry
  // appears could remove the fault before the request meets it.
  while ((await sandbox.requests()).length === 0);
  await sandbox.reset();
  expect(await outcome).toBe('dropped');
});

test('a request that is still arriving at a reset leaves nothing behind', async () => {
  // Only half of the body is sent at first, which keeps the request under way in the server while
  // it reads the journal entry's body.
  const late = request(`${sandbox.origin}/events`, { method: 'POST', headers: { 'content-type': 'application/json' } });
  late.write('{ "name":');
  await once(late, 'socket').then(([socket]) => once(socket, 'connect'));
  // Whatever was sent before this question has been read once it is answered.
  const isRead = () => sandbox.events();
  await isRead();
  // Not awaited here: the reset waits for the late request, whose body ends only further down, so
  // awaiting it now would never finish.
  const reset = sandbox.reset();
  await isRead();
  late.end('"late" }');
  await Promise.all([reset, once(late, 'response')]);
  // The late request was handled to its end before the seeds were restored, so both its event and
  // its journal entry are gone.
  expect(await sandbox.events()).toEqual([]);
  expect(await sandbox.requests()).toEqual([]);
});

test('the journal keeps lists, headers, JSON and forms', async () => {
  await call('/api/json?ids[]=a&page=2', { body: { price: 12 }, headers: { appOrigin: 'ios' } });
  const form = new FormData();
  form.append('appVanity', 'camille');
  form.append('file', new File(['12345'], 'a.jpg', { type: 'image/jpeg' }));
  await fetch(`${sandbox.origin}/api/form`, { method: 'POST', body: form });

  // The brackets of ids[] mark a list and are dropped from the name, header names come out in
  // lower case, and the file is reduced to its name, type and size, here 5 bytes.
  expect(await sandbox.requests()).toMatchObject([
    { method: 'POST', query: { ids: ['a'], page: '2' }, headers: { apporigin: 'ios' }, body: { price: 12 } },
    { body: { appVanity: 'camille', file: { name: 'a.jpg', type: 'image/jpeg', size: 5 } }, status: 501 },
  ]);
  expect(await sandbox.requests('form')).toMatchObject([{ path: '/api/form' }]);
});

test('an API call that nobody serves is a 501 and is noted; a missing page, file or record is not', async () => {
  await sandbox.fault({ path: CONFIG, status: 501 });
  const statusOf = async (path: string, accept = '*/*') =>
    (await fetch(sandbox.origin + path, { headers: { accept } })).status;
  expect([
    await statusOf('/api/v2/nothing'),
    await statusOf('/weather/today', 'application/json'),
    await statusOf('/ui/anything', 'text/html'),
    await statusOf('/favicon.ico'),
    await statusOf('/api/v2/ads/no-such-ad'),
    await statusOf(CONFIG),
  ]).toEqual([501, 501, 200, 404, 404, 501]);
  // The 501 of the configuration came from a fault, not from the fallback for unserved calls, so
  // it is not in this list.
  expect(await sandbox.unserved()).toEqual(['GET /api/v2/nothing', 'GET /weather/today']);
});

test('the application configuration can be set, until the reset', async () => {
  // Only the iOS part is replaced; the minimum for Android stays at 1.0.0.
  await sandbox.control('appconfig', { iOS: { version: { min: '9.0.0' } } });
  const withMinimum = (min: string) => ({ iOS: { version: { min } }, android: { version: { min: '1.0.0' } } });
  expect((await call(CONFIG)).data).toMatchObject(withMinimum('9.0.0'));
  await sandbox.reset();
  expect((await call(CONFIG)).data).toMatchObject(withMinimum('1.0.0'));
});
