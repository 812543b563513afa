import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { Platform } from 'react-native';
import CropPicker from 'react-native-image-crop-picker';
import { fileCache } from './fileCache';

/** Where the libraries leave their copies. The rest of the cache is nobody's: fonts, unsent error reports. */
const FOLDERS = ['Camera', 'DocumentPicker', 'ImageManipulator', 'react-native-image-crop-picker'];

function removeFolder(name: string) {
  const folder = new Directory(Paths.cache, name);
  if (folder.exists) folder.delete();
}

/** The documents and pictures that were seen, picked or edited. One that resists spares no other; it never rejects. */
export async function clearMemberFiles() {
  const steps = [
    () => fileCache.clear(),
    ...FOLDERS.map((name) => () => removeFolder(name)),
    // An iPhone's picker writes outside the cache. On older Androids this call would ask for a permission.
    () => Platform.OS === 'ios' && CropPicker.clean(),
    () => Image.clearMemoryCache(),
    () => Image.clearDiskCache(),
  ];
  await Promise.allSettled(steps.map(async (step) => step()));
}
