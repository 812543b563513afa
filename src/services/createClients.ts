import type { Clients } from '@/core/bindings';
import { create as createPlatformClient, type PlatformClient } from './platform/platformClient';

declare module '@/core/bindings' {
  interface Clients {
    platform: PlatformClient;
  }
}

/** The clients that workers are handed, created once for the life of the process. */
export const createClients = (): Clients => ({ platform: createPlatformClient() });
