import type * as phone from './readFileBytes';

export const readFileBytes: typeof phone.readFileBytes = async (uri) => (await fetch(uri)).arrayBuffer();
