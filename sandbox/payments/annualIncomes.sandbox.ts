/*
 * Lists a member's yearly income reports and serves each one as a PDF. The list needs a session
 * and gives absolute addresses; the key at their end is what the second route looks up.
 */
import { origin } from '@sandbox/kit/origin';
import { pdfOf } from '@sandbox/kit/pdfOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { memberUuid } from '@sandbox/members/members';

/**
 * Covers the two years before the current one: in 2030, 2029 and 2028. The keys derive from the
 * distance in years, so they stay the same when the year changes.
 */
const reports = seeded(() =>
  [1, 2].map((yearsAgo) => ({
    key: uuidOf(`annual report ${yearsAgo}`),
    ownerUuid: memberUuid('host'),
    year: String(new Date().getFullYear() - yearsAgo),
  })),
);

export default sandboxModule(({ api, site }) => {
  api.get('/v2/annual-incomes', (c) => {
    const { uuid } = signedIn(c);
    const own = reports.filter(({ ownerUuid }) => ownerUuid === uuid);
    return c.json(own.map(({ key, year }) => ({ year, documentUri: `${origin()}/annual-reports/${key}` })));
  });

  // The system's viewer has no session: the address is the secret.
  site.get('/annual-reports/:key', (c) => {
    const report = reports.find(({ key }) => key === c.req.param('key'));
    if (!report) throw problem(404, 'Ce rapport n’existe pas.');
    return c.body(new Uint8Array(pdfOf(`Rapport annuel ${report.year}`)), 200, { 'content-type': 'application/pdf' });
  });
});
