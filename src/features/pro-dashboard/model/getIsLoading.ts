import type { StatusType } from '@/core/StatusType';

/** The dashboard asks for everything as it opens: what is still idle is about to be asked for. */
export const getIsLoading = (status?: StatusType) => status === 'IDLE' || status === 'PENDING';
