import type { StyleProp, ViewStyle } from 'react-native';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';

export interface CardProps {
  classified: Classified;
  /** The card is given its height, and its last lines stand at the bottom. */
  hasFixedHeight?: boolean;
  /** Dims an ad that the member has already opened. */
  isViewed?: boolean;
  /** Handed to the ad's page. */
  adClickedTrackerOptions?: Parameters<typeof navigateToClassifiedDetailAction>[1];
  /** Markup in place of the price, while prices are shown by the night. A vacation rental keeps its own. */
  renderPriceLabel?(classified: Classified): string | null | undefined;
  style?: StyleProp<ViewStyle>;
}

const looksOf = ({ classified, renderPriceLabel, ...rest }: CardProps) => ({
  ...rest,
  priceLabel: renderPriceLabel?.(classified),
});

/** A list that is drawn again makes its styles, options and functions anew: only what they hold counts. */
export const isSameCard = (before: CardProps, after: CardProps) =>
  before.classified === after.classified && isDeepEqual(looksOf(before), looksOf(after));
