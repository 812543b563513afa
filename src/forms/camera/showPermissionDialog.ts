import { Alert } from '@/platform/dialogs/Alert';
import type { PermissionStatus } from '@/platform/permissions/permissions';
import type { PermissionRequestTexts } from './PermissionRequestTexts';

/** What a button does. One that yields no status leaves the dialog's promise pending for good. */
type Choice = () => PermissionStatus | Promise<PermissionStatus | void>;

/** One button for each choice, the first of which cancels. */
export const showPermissionDialog = ({ title, message, buttons }: PermissionRequestTexts, ...choices: Choice[]) =>
  new Promise<PermissionStatus>((answer) =>
    Alert.alert(
      title,
      message,
      choices.map((choice, index) => ({
        text: buttons[index]!.text,
        style: index === 0 ? 'cancel' : 'default',
        async onPress() {
          const status = await choice();
          if (status) answer(status);
        },
      })),
    ),
  );
