import { Directory, File, Paths } from 'expo-file-system';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** The address of a JPEG of what the view shows. On Android the view must be `collapsable={false}`. */
export async function captureView(view: View) {
  const path = await captureRef(view, { format: 'jpg', quality: 0.9 });
  // On an iPhone the path is bare.
  const picture = new File(path.startsWith('/') ? `file://${path}` : path);

  // The library leaves it where no logout would find it.
  const folder = new Directory(Paths.cache, 'Captures');
  folder.create({ idempotent: true });
  await picture.move(folder);
  return picture.uri;
}
