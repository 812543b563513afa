import { lottiePlayer } from '@/platform/drawing/lottiePlayer';
import source from './drawings/heartAnimation.json';

/** The player and the document, in one module so that they arrive as one file. */
export const heartPlayer = async () => ({ default: { Player: await lottiePlayer(), source } });
