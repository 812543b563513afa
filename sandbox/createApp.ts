import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { except } from 'hono/combine';
import { HTTPException } from 'hono/http-exception';
import { applyFaults } from './control/faults';
import { keepJournal } from './control/journal';
import { countUnderway } from './control/underway';
import { answerUnserved } from './control/unserved';
import { problem } from './kit/problem';
import { loadModules, loadSeeds } from './loadFiles';
import { answerFrames } from './site/answerFrames';

const EXPOSED_HEADERS = ['next-page', 'last-page', 'total-items', 'tracking-search-id', 'api-context'];

/** Every HTTP server that the client talks to, on one origin. */
export function createApp() {
  const app = new Hono();

  app.use(async (c, next) => {
    await next();
    // Browsers silently repeat a request that dies on a reused connection, which would hide an ordered abort.
    c.header('connection', 'close');
  });
  app.use(cors({ origin: (asking) => asking, credentials: true, exposeHeaders: EXPOSED_HEADERS, maxAge: 600 }));
  app.use(except('/_test/*', countUnderway, answerFrames, keepJournal, applyFaults));

  const servers = {
    api: app.basePath('/api'),
    identity: app.basePath('/identity'),
    services: app,
    site: app,
    control: app.basePath('/_test'),
  };
  loadSeeds();
  for (const addRoutes of loadModules()) addRoutes(servers);

  app.notFound(answerUnserved);
  app.onError((error) => {
    if (error instanceof HTTPException) return error.getResponse();
    // A client may hang up in the middle of its body, as a cancelled upload does.
    if (!('code' in error && error.code === 'ECONNRESET')) console.error(error);
    return problem(500, error.message).getResponse();
  });
  return app;
}
