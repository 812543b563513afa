import { useState } from 'react';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useNavigation } from '@/navigation/useNavigation';
import { isOnline } from '../../model/boostRules';
import { ProBoosterSheetsView } from './ProBoosterSheetsView';

interface Props {
  /** The screen's parameter of the same name, which this writes back. */
  isBoosterSheetOpen?: boolean;
  isMyClassifed?: boolean;
}

/** The boost sheets on the page of a professional's own ad. */
export function ClassifiedProBoosters({ isBoosterSheetOpen = false, isMyClassifed }: Props) {
  const { classified, newClassified } = useClassifiedContext();
  const { setParams } = useNavigation<'CLASSIFIED_DETAIL'>();
  const [isBuyBoostVisible, setIsBuyBoostVisible] = useState(false);
  // The older record may be what a card knew of the ad.
  if (!isMyClassifed || !isOnline(newClassified) || !classified?.isPro || !classified.proProfileId) return null;

  return (
    <ProBoosterSheetsView
      classified={classified}
      profileId={classified.proProfileId}
      isBoostVisible={isBoosterSheetOpen}
      setIsBoostVisible={(isVisible) => setParams({ isBoosterSheetOpen: isVisible })}
      isBuyBoostVisible={isBuyBoostVisible}
      setIsBuyBoostVisible={setIsBuyBoostVisible}
    />
  );
}
