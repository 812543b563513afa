import { setBackgroundColorAsync } from 'expo-system-ui';

/** The colour of the system's view behind the application, which shows while the keyboard moves. */
export const setRootBackgroundColor = (color: string) => setBackgroundColorAsync(color);
