/*
 * Declares the call that lists banners by page, optionally limited to some types.
 */
import { endpoints } from '../../catalogue/endpoints';
import { query, type Page } from '../../catalogue/payloads';

export const bannerEndpoints = endpoints({
  getBanners: ['GET v2/banners', 'AdvancedApiError', query<Page & { types?: string[] }>()],
});
