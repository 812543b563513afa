/** Where a request stands. */
export const StatusType = { IDLE: 'IDLE', PENDING: 'PENDING', RESOLVED: 'RESOLVED', REJECTED: 'REJECTED' } as const;
export type StatusType = keyof typeof StatusType;

/** The older vocabulary, which a few fields still hold. One field never mixes the two. */
export const LEGACY_STATUS_TYPE = { INFO: 'info', ERROR: 'error', WARNING: 'warning', SUCCESS: 'success' } as const;
export type LEGACY_STATUS_TYPE = (typeof LEGACY_STATUS_TYPE)[keyof typeof LEGACY_STATUS_TYPE];
/** @public */
export const LEGACY_STATUS_TYPE_ERROR = LEGACY_STATUS_TYPE.ERROR;
/** @public */
export const LEGACY_STATUS_TYPE_SUCCESS = LEGACY_STATUS_TYPE.SUCCESS;
