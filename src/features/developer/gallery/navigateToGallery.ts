import { StackActions } from '@/navigation/actions';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GALLERY: { page?: string };
  }
}

/** One page of the gallery, or the list of them. */
export const navigateToGallery = (page?: string) => StackActions.push({ routeName: 'GALLERY', params: { page } });
