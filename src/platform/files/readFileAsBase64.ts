import { File } from 'expo-file-system';

export const readFileAsBase64 = async (uri: string) => new File(uri).base64();
