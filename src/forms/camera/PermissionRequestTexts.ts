type Button = { text: string };

export interface PermissionRequestTexts {
  title: string;
  message: string;
  /** Never shown: with it, a blocked permission leads to the settings. */
  openSettingsLabel?: string;
  /** Refuse and accept; for a limited permission keep, select more and grant all. */
  buttons: readonly [Button, Button, Button?];
}
