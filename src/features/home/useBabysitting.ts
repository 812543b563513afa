import { useDispatch } from 'react-redux';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToBabysittingGenericWebviewAction } from '@/navigation/destinations/members';

/** One way into the babysitting service: it needs the service's flag, and its own. */
export function useBabysitting(entryFlag: NewFeaturesEnum) {
  const dispatch = useDispatch();
  const service = useFeatureFlag(NewFeaturesEnum.BABYSITTING);
  const entry = useFeatureFlag(entryFlag);
  return {
    isOffered: !!service?.isUsed && !!entry?.isUsed,
    open: () => void dispatch(navigateToBabysittingGenericWebviewAction({ path: '/' })),
  };
}
