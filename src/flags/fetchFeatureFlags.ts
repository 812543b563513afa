import { create } from 'apisauce';
import type { FeatureFlagApiRecord } from './FeatureFlagEntry';

/** How the flag service tells the application from the web site. */
export const APP_PLATFORM = 'app';

type Values = Record<string, string | undefined>;

const present = (values: Values) => Object.fromEntries(Object.entries(values).filter(([, value]) => value));

/** The remote list. Throws when there is no answer, or one that is not a list. */
export async function fetchFeatureFlags(platformUrl: string, query: Values, headers: Values, timeout: number) {
  const client = create({ baseURL: platformUrl, headers: present(headers), timeout });
  const answer = await client.get<FeatureFlagApiRecord[]>('/api/v2/feature_flags', present(query));
  if (!answer.ok) throw new Error(`${answer.problem} ${answer.status ?? ''}`);
  if (!Array.isArray(answer.data)) throw new Error('The answer is not a list');
  return answer.data;
}
