import { getDocumentAsync } from 'expo-document-picker';

/** Copies that the application may read; none when the member leaves the picker. In a browser it is a file input. */
export async function pickPdfs({ multiple }: { multiple: boolean }): Promise<{ uri: string; name?: string }[]> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', multiple, copyToCacheDirectory: true });
  return assets ?? [];
}
