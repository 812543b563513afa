/*
 * Previews the charter sheet in the gallery, with one button for each occasion on which it is
 * shown.
 */
import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { calendarDate } from '@/core/stayDays';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { HostCharterBottomSheet } from './HostCharterBottomSheet';

const renewalIn = (days: number) => ({ isRenewal: true, closestRenewalDate: calendarDate(addDays(new Date(), days)) });

/**
 * Ten days falls within the 15 that count as close and 180 falls outside, so the three entries
 * show the three subtitles.
 */
const OCCASIONS = { Publishing: {}, 'Renewal in 10 days': renewalIn(10), 'Renewal in 6 months': renewalIn(180) };

export default function HostCharterGallery() {
  // Doubles as the visibility: the empty object of Publishing is truthy and opens the sheet,
  // undefined closes it.
  const [occasion, setOccasion] = useState<object>();
  const close = () => setOccasion(undefined);
  return (
    <GalleryPage title="Host charter">
      {Object.entries(OCCASIONS).map(([name, props]) => (
        <FullWidthButton key={name} type="secondary" text={name} onPress={() => setOccasion(props)} />
      ))}
      <HostCharterBottomSheet {...occasion} isVisible={!!occasion} onVisibilityChange={close} onAcknowledge={close} />
    </GalleryPage>
  );
}
