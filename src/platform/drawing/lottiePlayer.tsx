import LottieView, { type LottieViewProps } from 'lottie-react-native';
import type { ComponentType } from 'react';

/** The player is heavy in a browser: import this module only from one that loads late. */
export const lottiePlayer = async (): Promise<ComponentType<LottieViewProps>> => LottieView;
