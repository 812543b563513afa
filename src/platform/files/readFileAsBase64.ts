import { File } from 'expo-file-system';

/** A capture of the screen comes as a bare path on an iPhone. */
export const readFileAsBase64 = async (uri: string) => new File(uri.startsWith('/') ? `file://${uri}` : uri).base64();
