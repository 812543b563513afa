import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { createStore } from '@/app/createStore';
import { features } from '@/app/features';
import type { Clients } from '@/core/bindings';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { config } from '@/core/environment/config';
import type { Feature } from '@/core/feature';
import { buildSettings } from '@/platform/settings/buildSettings';
import { createClients } from '@/services/createClients';
import type { sandboxSettings } from '@sandbox/sandboxSettings';

export interface StoreOptions {
  /** Operations that stand in for the real ones: `{ platform: { getAppConfig: async () => … } }`. */
  clients?: { [Name in keyof Clients]?: Partial<Clients[Name]> };
  /** Becomes the staging environment, and the one in use. */
  sandbox?: { settings: ReturnType<typeof sandboxSettings> };
  /** Rows of the test's own, beside the application's. */
  rows?: Feature;
}

/** The application's real store with all its rows and its root task; `actions` holds all that was dispatched. */
export function startStore({ clients: fakes = {}, sandbox, rows = {} }: StoreOptions = {}) {
  const actions: UnknownAction[] = [];
  const record: Middleware = () => (next) => (action) => {
    actions.push(action as UnknownAction);
    return next(action);
  };
  const clients = Object.entries(createClients()).map(([name, real]) => [
    name,
    { ...real, ...fakes[name as keyof Clients] },
  ]);
  const store = createStore([...features, rows], Object.fromEntries(clients), record);

  if (sandbox) {
    const { qvl, authentication, microservices } = config.envByName.staging;
    qvl.url = sandbox.settings.STAGING_QVL_URL;
    qvl.api_url = sandbox.settings.STAGING_QVL_API_URL;
    authentication.url = sandbox.settings.STAGING_AUTHENTICATION_URL;
    microservices.url = sandbox.settings.STAGING_MICROSERVICES_URL;
    buildSettings.GOOGLE_MAPS_URL = sandbox.settings.GOOGLE_MAPS_URL;
    buildSettings.LOCATIONIQ_URL = sandbox.settings.LOCATIONIQ_URL;
    store.dispatch(DevConfigSlice.actions.setPlatform({ envName: 'staging', logout: false }));
    actions.length = 0;
  }
  return { store, actions };
}
