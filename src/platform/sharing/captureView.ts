import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** The address of a JPEG of what the view shows. On Android the view must be `collapsable={false}`. */
export const captureView = async (view: View) => captureRef(view, { format: 'jpg', quality: 0.9 });
