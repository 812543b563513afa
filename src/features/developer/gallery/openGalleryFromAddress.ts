import { put } from 'typed-redux-saga';
import { isInternalFlavor } from '@/core/flavour';
import { getLaunchOption } from '@/platform/settings/getLaunchOption';
import { navigateToGallery } from './navigateToGallery';

/** `?gallery` after the application's address opens the list of pages, `?gallery=buttons` one of them. */
export function* openGalleryFromAddress() {
  const page = getLaunchOption('gallery');
  if (page === undefined || !isInternalFlavor()) return;
  yield* put(navigateToGallery(page || undefined));
}
