import { isVacationRental } from '@/core/isVacationRental';
import type { CardProps } from './card/CardProps';
import { ClassifiedCardView } from './ClassifiedCardView';
import { RLXClassifiedCardView } from './RLXClassifiedCardView';

/** The card that suits the ad. */
export function ClassifiedCard(props: CardProps) {
  return isVacationRental(props.classified) ? <RLXClassifiedCardView {...props} /> : <ClassifiedCardView {...props} />;
}
