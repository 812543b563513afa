import { systemLinks } from '@/platform/links/systemLinks';

// The system's own operations, for workers to `call`. They take any scheme: not for an address that came from outside.

export const openUrlNonClassBasedProxy = (url: string) => systemLinks.open(url);

export const canOpenUrlNonClassBasedProxy = (url: string) => systemLinks.canOpen(url);
