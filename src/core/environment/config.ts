import { buildSettings } from '@/platform/settings/buildSettings';

export interface Environment {
  qvl: { url: string; api_url: string; authorization_header: string };
  authentication: { url: string };
  microservices: { url: string };
}

const createConstrainedEnvDicts = <Table extends Record<string, Environment>>(table: Table) => table;

export function createConfig<Name extends string>(table: {
  defaultEnvName?: string;
  envByName: Record<Name, Environment>;
}) {
  const { envByName } = table;
  const defaultEnvName = table.defaultEnvName as Name;
  if (!Object.hasOwn(envByName, defaultEnvName)) {
    throw new Error(`Oops, seems like you didn't provide any configuration for your default env ${defaultEnvName}`);
  }
  return { defaultEnvName, envByName, defaultEnv: envByName[defaultEnvName] } as const;
}

const environment = (prefix: 'PROD' | 'PREPROD' | 'STAGING', authorization_header = ''): Environment => ({
  qvl: {
    url: buildSettings[`${prefix}_QVL_URL`] ?? '',
    api_url: buildSettings[`${prefix}_QVL_API_URL`] ?? '',
    authorization_header,
  },
  authentication: { url: buildSettings[`${prefix}_AUTHENTICATION_URL`] ?? '' },
  microservices: { url: buildSettings[`${prefix}_MICROSERVICES_URL`] ?? '' },
});

/** The three deployments of the service. */
export const config = createConfig({
  defaultEnvName: buildSettings.DEFAULT_ENV,
  envByName: createConstrainedEnvDicts({
    prod: environment('PROD'),
    preprod: environment('PREPROD', buildSettings.PREPROD_QVL_AUTHORIZATION),
    staging: environment('STAGING', buildSettings.STAGING_QVL_AUTHORIZATION),
  }),
});

export type EnvName = keyof typeof config.envByName;
