import * as MediaLibrary from 'expo-media-library/legacy';

/** The address of the library's most recent photo. It asks for no permission, and gives nothing without one. */
export const getLatestPhoto = (): Promise<string | undefined> =>
  MediaLibrary.getAssetsAsync({ first: 1, mediaType: 'photo', sortBy: 'creationTime' }).then(
    ({ assets }) => assets.at(0)?.uri,
    () => undefined,
  );
