import { useCallback } from 'react';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import type { EventName, EventProperties } from '@/tracking/EventTypes';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';

interface Options {
  data?: EventProperties;
  /** The event goes by itself, once, as soon as this holds. */
  shouldTrack?: boolean;
}

/** An event of the member's own professional profile. Nothing is sent until that is loaded. */
export function useTrackProDashboard(name: EventName, { data, shouldTrack = false }: Options = {}) {
  const profile = useCurrentProProfile();

  const track = useCallback(
    (extra?: EventProperties) => {
      if (!profile) return;
      trackQvlEvent(name, {
        is_owner: true,
        id_pro: profile.id,
        activity_category: profile.activityCategory,
        jobs_pro: profile.jobs?.map(({ label }) => label),
        city_pro: profile.location?.city,
        postal_code_pro: profile.location?.postalCode,
        ...data,
        ...extra,
      });
    },
    [profile, name, data],
  );

  const isDue = shouldTrack && !!profile;
  useEffectOnce(() => {
    if (isDue) track();
    return isDue;
  }, [isDue]);

  return track;
}
