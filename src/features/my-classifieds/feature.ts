import { feature } from '@/core/feature';

export const myClassifiedsFeature = feature({
  hosts: { FAVORITES_SCREEN: () => import('./Favorites/FavoritesScreen') },
  screens: {
    MY_CLASSIFIEDS: () => import('./MyClassifieds/MyClassifiedsScreen'),
    MY_CLASSIFIEDS_OPTIONS_MODAL: () => import('./OptionsModal/MyClassifiedsOptionsModal'),
    UNPUBLISH_CLASSIFIED: () => import('./Unpublish/ClassifiedUnpublishScreen'),
    UNPUBLISH_CLASSIFIED_WEBVIEW: () => import('./Unpublish/ArchiveClassifiedWebviewScreen'),
    DELETE_CLASSIFIED: () => import('./Delete/ClassifiedDeleteScreen'),
    DELETE_CLASSIFIED_WEBVIEW: () => import('./Delete/DeleteClassifiedWebViewScreen'),
    EDIT_CLASSIFIED_CALENDAR_WEBVIEW: () => import('./Calendar/EditClassifiedCalendar'),
    USER_CLASSIFIEDS: () => import('./UserClassifieds/UserClassifiedsScreen'),
    FAVORITES_CLASSIFIEDS: () => import('./Favorites/SavedAdsScreen'),
  },
});
