import { applicationId } from 'expo-application';
import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { Platform } from 'react-native';
import CropPicker from 'react-native-image-crop-picker';
import { fileCache } from './fileCache';

/** Where the libraries and we leave copies. The rest of the cache is nobody's: fonts, unsent error reports. */
const CACHE_FOLDERS = [
  'Camera',
  'Captures',
  'DocumentPicker',
  'Download',
  'ImageManipulator',
  'react-native-image-crop-picker',
];
const SHARED_FOLDERS = ['cache/temp', 'files'];

function deleteFolder(folder: Directory) {
  if (folder.exists) folder.delete();
}

/** Android's pickers, a web page's too, also write to our folder on the shared storage, whose address no library tells. */
function deleteSharedFolder(name: string) {
  const [, user = '0'] = /\/user\/(\d+)\//.exec(Paths.cache.uri) ?? [];
  deleteFolder(new Directory(`file:///storage/emulated/${user}/Android/data/${applicationId}/${name}`));
}

/** An iPhone's copies of what was shared, or given to a web page. The libraries count on the other folders. */
function deleteTemporaryCopies() {
  for (const entry of new Directory(Paths.cache, '../../tmp').list()) {
    if (entry instanceof File || /^WK(Web|Video)/.test(entry.name)) entry.delete();
  }
}

/** One that resists spares no other; it never rejects. */
const runAll = (steps: (() => unknown)[]) => Promise.allSettled(steps.map(async (step) => step()));

/**
 * What was picked, shot, edited or shared: several megabytes a photo, which no library deletes, and which Android keeps in
 * part for good. A new process needs nothing of the former one's.
 */
export async function clearUsedCopies() {
  await runAll([
    ...CACHE_FOLDERS.map((name) => () => deleteFolder(new Directory(Paths.cache, name))),
    ...(Platform.OS === 'android' ? SHARED_FOLDERS : []).map((name) => () => deleteSharedFolder(name)),
    // An iPhone's picker writes outside the cache. On older Androids this call would ask for a permission.
    () => Platform.OS === 'ios' && CropPicker.clean(),
  ]);
}

/** The documents and pictures that were seen, picked or edited, and the service's answers. */
export async function clearMemberFiles() {
  await runAll([
    clearUsedCopies,
    () => fileCache.clear(),
    () => deleteFolder(new Directory(Paths.cache, 'http-cache')),
    () => Platform.OS === 'ios' && deleteTemporaryCopies(),
    () => Image.clearMemoryCache(),
    () => Image.clearDiskCache(),
  ]);
}
