/*
 * Shares the profile between the host and its tabs, and gives both the same page-view event.
 */
import { createContext } from 'react';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { proTradeTracking } from '@/domain/pros/model/proTracking';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

/** The profile whose ads the screen shows, for its tabs. */
export const OwnProfileContext = createContext<{ proProfileId: string; proProfile?: ProProfile }>({ proProfileId: '' });

/**
 * A profile not yet loaded still sends the event, with `city_pro` undefined.
 */
export const trackAdsPageViewed = (proProfile?: ProProfile) =>
  trackQvlEvent('pro - ads page viewed', {
    is_owner: true,
    ...proTradeTracking(proProfile),
    city_pro: proProfile?.location?.city,
  });
