import { File } from 'expo-file-system';

/** It takes the address as a picker gives it, escapes and all. */
export const readFileBytes = async (uri: string): Promise<ArrayBuffer> => new File(uri).arrayBuffer();
