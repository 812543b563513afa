import { useDispatch } from 'react-redux';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { NavigationActions } from '@/navigation/actions';

/** Goes back. Having read an ad is a good moment to be asked for a rating. */
export function useLeaveAd() {
  const dispatch = useDispatch();
  return () => {
    dispatch(NavigationActions.back());
    dispatch(ReviewAppSlice.actions.askFlagDisplayModal({}));
  };
}
