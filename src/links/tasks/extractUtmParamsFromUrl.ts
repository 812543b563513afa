import { queryOf } from '../addresses/query';

const CAMPAIGN_KEYS = [
  'gclid',
  'msclkid',
  'search_id',
  'utm_campaign',
  'utm_content',
  'utm_medium',
  'utm_source',
  'utm_term',
];

export function extractUtmParamsFromUrl(link: string) {
  const query = queryOf(link);
  return Object.fromEntries(CAMPAIGN_KEYS.map((key) => [key, query.getAll(key).join(',')]));
}
