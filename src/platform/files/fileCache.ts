import { Directory, File, Paths } from 'expo-file-system';
import { open } from 'react-native-file-viewer-turbo';

/** Neither holds a separator. */
export interface CachePath {
  folder: string;
  name: string;
}

const documentsFolder = () => new Directory(Paths.cache, 'Documents');
const fileAt = ({ folder, name }: CachePath) => new File(documentsFolder(), folder, name);

/** Downloaded documents. The system backs none of them up, and may clear them when it lacks room. */
export const fileCache = {
  holds: (path: CachePath) => fileAt(path).exists,

  /** A file that is there counts as whole, so a write that fails leaves none. */
  write(path: CachePath, content: ArrayBuffer) {
    const file = fileAt(path);
    try {
      file.create({ intermediates: true, overwrite: true });
      file.write(new Uint8Array(content));
    } catch (error) {
      if (file.exists) file.delete();
      throw error;
    }
  },

  clear() {
    if (documentsFolder().exists) documentsFolder().delete();
  },

  // A bare path: in an address, the viewer leaves "#" and "?" escaped.
  view: (path: CachePath) => open(decodeURIComponent(fileAt(path).uri.replace(/^file:\/\//, ''))),
};
