/** Whether a pressable's `android_ripple` shows, when the system is Android. */
export const canDrawRipple: boolean = true;
