import { queryOf, singleValueOf } from '../addresses/query';
import type { ProSearchQuery } from '../linkRequests';

export const DEFAULT_PRO_SEARCH_LIMIT = 30;

const getOffsetFromPage = (page: number, size: number) => (page === 0 ? 0 : (page - 1) * size);

/** The directory search that an address of the web site's own directory asks for. */
export function generateAppFiltersFromPath(path: string): ProSearchQuery {
  const query = queryOf(path);
  const [latitude, longitude] = ['latitude', 'longitude'].map((key) => parseFloat(singleValueOf(query, key) ?? ''));
  const page = parseInt(query.get('page') ?? '', 10);

  const filters: ProSearchQuery['filters'] = { keywords: query.get('terms') ?? '' };
  if (Number.isFinite(latitude) && Number.isFinite(longitude)) {
    const name = query.get('location-name') ?? undefined;
    filters.location = {
      locationValue: { coordinate: { latitude, longitude }, radius: 0, provider: 'local', name, id: '', infos: '' },
      radius: 15,
    };
  }
  const limit = DEFAULT_PRO_SEARCH_LIMIT;
  return { filters, offset: page > 0 ? getOffsetFromPage(page, limit) : 0, limit };
}
