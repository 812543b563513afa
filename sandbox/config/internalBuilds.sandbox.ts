/*
 * Serves one build record as JSON; the control route merges the posted fields into that same
 * object, so the next read shows them.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';

const latestBuild = seeded(() => ({ commitHash: 'f00d' }));

export default sandboxModule(({ services, control }) => {
  services.get('/files/internal-app-builds/index.json', (c) => c.json({ result: latestBuild }));

  control.post('/internal-build', async (c) => c.json(Object.assign(latestBuild, await bodyOf(c))));
});
