import { Alert as SystemAlert, type AlertOptions } from 'react-native';

interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?(): void;
}

/** The system's own dialog. */
export const Alert = {
  alert: (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) =>
    SystemAlert.alert(title, message, buttons, options),
};
