import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fromBase64, toBase64 } from '../base64';
import { fieldsOf } from '../fieldsOf';
import { parseUrl } from '../parseUrl';
import { config, type EnvName } from './config';

interface Credentials {
  user?: string;
  password?: string;
}

interface DevConfig extends Credentials {
  envName: EnvName;
  platformUrl: string;
  authenticationUrl: string;
  microservicesUrl: string;
  /** Developer mode. */
  enabled: boolean;
  isPseudoLocaleUsed: boolean;
}

interface PlatformChoice extends Credentials {
  envName: EnvName;
  platformUrl?: string;
  /** Unless it is false, the member is first signed out of the environment in use. Never stored. */
  logout?: boolean;
}

function decodeBasicBase64AuthorizationHeader(header: string): Credentials {
  const [user, ...password] = fromBase64(header.replace(/^Basic /, '')).split(':');
  return { user, password: password.length ? password.join(':') : undefined };
}

function fromConfigEnvToDevConfigState(envName: EnvName) {
  const { qvl, authentication, microservices } = config.envByName[envName];
  return {
    envName,
    platformUrl: qvl.url,
    ...decodeBasicBase64AuthorizationHeader(qvl.authorization_header),
    authenticationUrl: authentication.url,
    microservicesUrl: microservices.url,
  };
}

export const initialState: DevConfig = {
  ...fromConfigEnvToDevConfigState(config.defaultEnvName),
  enabled: false,
  isPseudoLocaleUsed: false,
};

const fields = fieldsOf<DevConfig>()(
  'enabled',
  'envName',
  'platformUrl',
  'authenticationUrl',
  'microservicesUrl',
  'user',
  'password',
);

/** The environment in use. Clients read it at each request, so a change needs no new client. */
export const DevConfigSlice = createSlice({
  name: 'devConfig',
  initialState,
  reducers: {
    setPlatform(state, { payload }: PayloadAction<PlatformChoice>) {
      // The session must not meet the new address: the worker signs out, then comes back with `logout: false`.
      if (payload.logout !== false) return;
      const defaults = fromConfigEnvToDevConfigState(payload.envName);
      const { platformUrl = defaults.platformUrl, user = defaults.user, password = defaults.password } = payload;
      Object.assign(state, defaults, { platformUrl, user, password });
    },
    enableDevConfig(state) {
      state.enabled = true;
    },
    setPseudoLocaleUsage(state, { payload }: PayloadAction<{ isUsed: boolean }>) {
      state.isPseudoLocaleUsed = payload.isUsed;
    },
  },
  selectors: {
    ...fields,
    devConfig: (state) => state,
    isPseudoLocaleUsed: (state) => state.isPseudoLocaleUsed === true,
    authorizationHeader: createSelector([fields.user, fields.password], (user, password) =>
      user && password ? `Basic ${toBase64(`${user}:${password}`)}` : undefined,
    ),
    /** Kept, since a phone parses addresses slowly. */
    apiUrl: createSelector([fields.platformUrl], (platformUrl) => new URL('/api', platformUrl).href),
    platformUrlWithHttpCredentials: createSelector(
      [fields.platformUrl, fields.user, fields.password],
      (platformUrl, username, password) => {
        const url = parseUrl(platformUrl);
        if (!username || !password || !url || url.username) return platformUrl;
        const { href } = Object.assign(url, { username, password });
        // Callers append a path: the parser's closing slash would double theirs.
        return platformUrl.endsWith('/') ? href : href.replace(/\/$/, '');
      },
    ),
    /** True when requests go to another host than the one this build was made for. */
    isNotUsingProdAPI: createSelector([fields.platformUrl], (platformUrl) => {
      const [host, defaultHost] = [platformUrl, config.defaultEnv.qvl.url].map((url) => parseUrl(url)?.host);
      return !!host && !!defaultHost && host !== defaultHost;
    }),
  },
});

export const DevConfigSelectors = DevConfigSlice.selectors;
