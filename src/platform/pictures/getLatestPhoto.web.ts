import { playedPhone } from '../playedPhone';
import type * as phone from './getLatestPhoto';

export const getLatestPhoto: typeof phone.getLatestPhoto = async () => playedPhone().latestPhoto;
