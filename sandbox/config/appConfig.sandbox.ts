import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';

const version = { min: '1.0.0', 'suggested-min': '1.0.0' };

const appConfig = seeded(() => ({ iOS: { version }, android: { version }, config: { imgProvider: 'twicpics' } }));

export default sandboxModule(({ api, control }) => {
  api.get('/v2/appconfig', (c) => c.json(appConfig));

  // Each record given replaces the whole record of its key.
  control.post('/appconfig', async (c) => c.json(Object.assign(appConfig, await bodyOf(c))));
});
