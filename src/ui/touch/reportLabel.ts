import { trackUserInteraction } from '@/tracking/trackUserInteraction';

export interface TrackingLabelProps {
  /** What a press reports, usually one of `TOUCH`. It is never shown or read aloud: that is `aria-label`. */
  label?: string;
}

export function reportLabel({ label }: TrackingLabelProps) {
  if (label) trackUserInteraction(label);
}
