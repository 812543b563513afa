import type { Context, MiddlewareHandler } from 'hono';
import { getRouteUrlParam } from '@/links/routes/getRouteUrlParam';
import type { WebRouteId } from '@/links/routes/WebRouteId';

type Answer = (c: Context, params: Record<string, string>) => Response | Promise<Response>;

/** For `site.get('*', …)` and `site.post('*', …)`: answers one route of the web site, in all its languages. */
export const webRoute =
  (id: WebRouteId, answer: Answer): MiddlewareHandler =>
  async (c, next) => {
    const params = getRouteUrlParam(id, c.req.url);
    return params ? answer(c, params) : next();
  };
