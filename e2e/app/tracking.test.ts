import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { open } = withApp();

// A development bundle reports nothing.
const inRelease = process.env.APP_URL ? test.skip : test;

inRelease('an error reaches the error reports, with the screens that led to it', async () => {
  const app = await open({ settings: { SENTRY_DSN: 'http://key@127.0.0.1:9999/7' } });
  const reports: string[] = [];
  await app.page.route('http://127.0.0.1:9999/**', (route) => {
    reports.push(route.request().postData() ?? '');
    return route.fulfill({ json: {}, headers: { 'access-control-allow-origin': '*' } });
  });
  await app.start({ gallery: 'text' });
  await app.sees('Parrainage, h1');
  await app.page.waitForFunction('globalThis.__SENTRY__');
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'HELP' });
  await app.settles();
  await app.page.evaluate(`setTimeout(() => { throw new Error('Broken on purpose'); })`);

  await eventually(async () => expect(reports.join()).toContain('Broken on purpose'));
  const report = JSON.parse(reports.find((text) => text.includes('Broken on purpose'))!.split('\n')[2]);
  expect(report.environment).toBe('internal');
  expect(report.breadcrumbs).toContainEqual(
    expect.objectContaining({ category: 'navigation', data: expect.objectContaining({ to: 'HELP' }) }),
  );
  expect(app.errors.splice(0).join()).toContain('Broken on purpose');
});
