const amendLibrary = require('./amendLibrary');

const PICKER_SOURCE = require.resolve('react-native-image-crop-picker/ios/src/ImageCropPicker.mm');

const AMENDMENTS = [
  ['NSLock *lock = [[NSLock alloc] init];', '__block BOOL isReading = NO;'],
  ['[lock lock];', 'if (isReading) return; isReading = YES;'],
  ['[lock unlock];', 'isReading = NO;'],
];

function withoutLock(source) {
  const amended = AMENDMENTS.reduce((text, [before, after]) => text.replaceAll(before, after), source);
  if (/\block\b/.test(amended) || AMENDMENTS.some(([, after]) => !amended.includes(after))) {
    throw new Error('react-native-image-crop-picker has changed: look at plugins/withoutPickerLock.js');
  }
  return amended;
}

/**
 * An iPhone's picker reads several photos one after the other on the main thread, under a lock. When one can't be had, as
 * in iCloud while there is no network, it closes with a failure and keeps the lock: the next photo would wait for ever,
 * and the application with it. Instead the rest of them is left unread.
 */
module.exports = (config) => amendLibrary(config, 'ios', PICKER_SOURCE, withoutLock);
Object.assign(module.exports, { withoutLock, PICKER_SOURCE });
