/*
 * Gathers the clients of the services into the one object that workers receive. Calling
 * `createClients` builds only the platform client; the other nine are constants of their modules,
 * so a second call would give a new platform client beside the same nine.
 */
import type { Clients } from '@/core/bindings';
import { INTERNAL_VERSION_API, type InternalVersionClient } from './builds/internalVersionApi';
import { identityApi, type IdentityClient } from './identity/identityApi';
import type { ServiceClient } from './microservices/createServiceClient';
import {
  longTermRentalsOpenApi,
  longTermRentalsPublicApi,
  membershipPublicApi,
  messagingPublicApi,
  vacationPublicApi,
} from './microservices/serviceClients';
import { create as createPlatformClient, type PlatformClient } from './platform/platformClient';
import { bareApi, type BareClient } from './upload/bareApi';
import { uploadApi, type UploadClient } from './upload/uploadApi';

/**
 * Merged into the core's interface, which so learns the keys from here. The return type of
 * `createClients` ties the two lists together: a key declared here without a client below doesn't
 * compile.
 */
declare module '@/core/bindings' {
  interface Clients {
    platform: PlatformClient;
    identity: IdentityClient;
    upload: UploadClient;
    bare: BareClient;
    internalVersion: InternalVersionClient;
    vacation: ServiceClient;
    membership: ServiceClient;
    messaging: ServiceClient;
    longTermRentals: ServiceClient;
    longTermRentalsOpen: ServiceClient;
  }
}

/** The clients that workers are handed, created once for the life of the process. */
export const createClients = (): Clients => ({
  platform: createPlatformClient(),
  identity: identityApi,
  upload: uploadApi,
  bare: bareApi,
  internalVersion: INTERNAL_VERSION_API,
  vacation: vacationPublicApi,
  membership: membershipPublicApi,
  messaging: messagingPublicApi,
  longTermRentals: longTermRentalsPublicApi,
  longTermRentalsOpen: longTermRentalsOpenApi,
});
