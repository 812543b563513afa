import { translate } from '@/i18n/translate';
import type { PermissionRequestTexts } from './PermissionRequestTexts';

const explanationOf = (name: 'camerapermission' | 'gallerypermission'): PermissionRequestTexts => ({
  title: translate(`profildetailscreen:${name}.title`),
  message: translate(`profildetailscreen:${name}.desc`),
  openSettingsLabel: translate(`profildetailscreen:${name}.settings`),
  buttons: [
    { text: translate(`profildetailscreen:${name}.no`) },
    { text: translate(`profildetailscreen:${name}.yes`) },
  ],
});

export const permissionTexts = {
  camera: () => explanationOf('camerapermission'),
  photos: () => explanationOf('gallerypermission'),
  limitedPhotos: (): PermissionRequestTexts => ({
    title: translate('galleryLimitedPermission:title'),
    message: translate('galleryLimitedPermission:message'),
    buttons: [
      { text: translate('galleryLimitedPermission:button1') },
      { text: translate('galleryLimitedPermission:button2') },
      { text: translate('galleryLimitedPermission:button3') },
    ],
  }),
};
