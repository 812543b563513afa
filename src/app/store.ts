import { buildSettings } from '@/platform/settings/buildSettings';
import { createClients } from '@/services/createClients';
import { createStore } from './createStore';
import { features } from './features';

/** A setting of the build, and no hook. */
const useFixtures = buildSettings.USE_FIXTURES === 'true';

function clientsOfThisBuild() {
  if (!useFixtures) return createClients();
  // Required here, so that nothing of the canned data runs in a build that doesn't ask for it.
  const { fixtureClients } = require('@/fixtures/fixtureClients') as typeof import('@/fixtures/fixtureClients');
  return fixtureClients(createClients());
}

export default createStore(features, clientsOfThisBuild());
