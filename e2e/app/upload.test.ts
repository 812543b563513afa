import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();
const MB = 1024 * 1024;

async function startOnASlowLine() {
  const app = await open();
  await app.start();
  await app.page.waitForFunction('globalThis.qvl?.store.getState().session.isReady');
  const browser = await app.page.context().newCDPSession(app.page);
  await browser.send('Network.enable');
  const line = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: 6 * MB };
  await browser.send('Network.emulateNetworkConditions', line);
  return app;
}

const isUnderWay = (share: number) => share > 0 && share < 1;

test('a member’s picture goes up with its progress, and can be fetched at its address', async () => {
  const app = await startOnASlowLine();
  await app.page.evaluate(`{
    globalThis.shares = [];
    qvl.store.subscribe(() => shares.push(qvl.store.getState().uploadCare.progress));
    const path = URL.createObjectURL(new Blob([new Uint8Array(${6 * MB})]));
    qvl.store.dispatch({ type: 'uploadCare/upload', payload: { picture: { path, mime: 'image/png' } } });
  }`);
  await eventually(async () => expect(await app.state('uploadCare')).toHaveProperty('imageUrl'));

  const { uuid, imageUrl } = await app.state('uploadCare');
  expect(imageUrl).toBe(`${sandbox.settings.UCARE_CDN_URL}/${uuid}/image`);
  expect((await (await fetch(imageUrl)).arrayBuffer()).byteLength).toBe(6 * MB);
  expect((await app.page.evaluate<number[]>('shares')).some(isUnderWay)).toBe(true);
  expect((await sandbox.requests('/uploads/base/'))[0].body).toEqual({
    UPLOADCARE_PUB_KEY: 'sandbox',
    UPLOADCARE_STORE: 'auto',
    file: { name: 'image', type: 'image/png', size: 6 * MB },
  });
});

test('of three uploads side by side one is stored, one cancelled and one too large', async () => {
  const app = await startOnASlowLine();
  await sandbox.fault({ path: '/uploads/base/', method: 'POST', delay: 3000 });
  type Outcome = { answers: object[]; reports: string[] };
  const { answers, reports } = await app.page.evaluate<Outcome>(`qvl.store.dispatch(async (_, __, clients) => {
    const reports = [];
    const send = (name, size) => {
      const form = new FormData();
      form.append('UPLOADCARE_PUB_KEY', 'sandbox');
      form.append(name, new Blob([new Uint8Array(size * ${MB})]));
      const request = new AbortController();
      const onUploadProgress = () => {
        reports.push(name);
        if (name === 'cancelled') request.abort();
      };
      return clients.upload.upload({ onUploadProgress, signal: request.signal }, form).finally(() => reports.push(name + ' ended'));
    };
    return { answers: await Promise.all([send('stored', 4), send('cancelled', 9), send('large', 11)]), reports };
  })`);

  expect(answers).toMatchObject([
    { ok: true, data: { stored: expect.any(String) } },
    { ok: false, problem: 'CANCEL_ERROR' },
    { ok: false, status: 413 },
  ]);
  expect(reports.slice(0, reports.indexOf('stored ended'))).toEqual(
    expect.arrayContaining(['stored', 'cancelled', 'large']),
  );
  expect(await sandbox.requests('/uploads/base/')).toHaveLength(2);
});
