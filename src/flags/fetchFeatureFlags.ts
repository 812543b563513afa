import { create } from 'apisauce';
import { isRecord } from '@/core/isRecord';
import { buildSettings } from '@/platform/settings/buildSettings';
import type { FeatureFlagApiRecord } from './FeatureFlagEntry';

type Values = Record<string, string | undefined>;

const withoutEmpty = (values: Values) => Object.fromEntries(Object.entries(values).filter(([, value]) => value));

/** The service has answered, but not with a list: a wrong address or platform value would take features away unseen. */
export class NoFlagList extends Error {}

/** The remote list. Throws when there is no answer, or one that is no list of flags. */
export async function fetchFeatureFlags(platformUrl: string, query: Values, headers: Values, timeout: number) {
  const { FEATURE_FLAGS_PATH: path, FEATURE_FLAGS_PLATFORM: platform } = buildSettings;
  const client = create({ baseURL: platformUrl, headers: withoutEmpty(headers), timeout });
  const { ok, data, status, problem } = await client.get<FeatureFlagApiRecord[]>(
    path || '/api/v2/feature_flags',
    withoutEmpty({ platform: platform || 'app', ...query }),
  );
  if (!status) throw new Error(`${problem}`);
  const records = ok && Array.isArray(data) ? data.filter(isRecord) : [];
  if (!records.length) throw new NoFlagList(`No list of feature flags (${status})`);
  return records;
}
