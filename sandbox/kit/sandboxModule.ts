import type { Hono } from 'hono';

/** One router for each server that the sandbox plays. Paths are relative to the server's own base. */
interface Servers {
  /** The platform API, under `/api`. */
  api: Hono;
  /** The identity server, under `/identity`. */
  identity: Hono;
  /** The microservices: the client keeps only their host, so each has its own path at the root (`/vacation`). */
  services: Hono;
  /** The root of the origin: web pages, and the API host (`/events`). */
  site: Hono;
  /** What tests read and steer, under `/_test`: never journalled, never faulted. */
  control: Hono;
}

export type SandboxModule = (servers: Servers) => void;

/**
 * The default export of a `*.sandbox.ts` file, which the server finds by itself.
 * Handlers are written with the files beside this one: `seeded` (state that a reset restores), `signedIn`,
 * `problem`, `paged`, `queryOf`, `bodyOf`, `sendFrame`, `sendMail` and `pictureUrl`.
 */
export const sandboxModule = (addRoutes: SandboxModule) => addRoutes;
