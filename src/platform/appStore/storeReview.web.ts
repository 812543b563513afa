import { playedPhone } from '../playedPhone';
import type * as phone from './storeReview';

export const storeReview: typeof phone.storeReview = {
  isAvailable: async () => playedPhone().hasRatingDialog ?? true,
  async request() {
    (playedPhone().systemScreens ??= []).push('rating dialog');
  },
};
