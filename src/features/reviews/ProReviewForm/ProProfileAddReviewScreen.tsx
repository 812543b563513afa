import { useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { proProfileSelector, proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { failureText } from '@/services/answers/failureText';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ProReviewForm } from './ProReviewForm';

const { requestProfilePro, getReviewProProfile } = proProfileSlice.actions;
const { profile, currentUserReview } = proProfileSelector;

/** The member writes, changes or deletes their review of a professional. */
export default function ProProfileAddReviewScreen() {
  const dispatch = useDispatch();
  const proProfileId = useNavigationParam('PRO_PROFILE_ADD_REVIEW_SCREEN', 'proProfileId') ?? '';
  const hasProfile = useTypedSelector((state) => !!profile.proProfileItem(state, proProfileId));
  const hasOwner = useTypedSelector((state) => !!profile.completeProProfileByProfileId(state, proProfileId).profile);
  const profileError = useTypedSelector((state) => profile.proProfileGetError(state, proProfileId));
  const reviewStatus = useTypedSelector((state) => currentUserReview.getStatus(state, proProfileId));
  const reviewError = useTypedSelector((state) => currentUserReview.getError(state, proProfileId));

  // Until it is known whether the member has a review, the form would post a second one. A reload doesn't close it.
  const [readyId, setReadyId] = useState<string>();
  if (hasProfile && reviewStatus === 'RESOLVED' && readyId !== proProfileId) setReadyId(proProfileId);

  function loadMissing() {
    // The owner, whom the form names, comes with the profile.
    if (!hasOwner) dispatch(requestProfilePro({ proProfileId }));
    if (reviewStatus !== 'RESOLVED') dispatch(getReviewProProfile({ proProfileId }));
  }
  const loadOnce = useEffectEvent(loadMissing);
  useLayoutEffect(() => loadOnce(), [proProfileId]);

  const error = (hasProfile ? undefined : profileError) ?? reviewError;
  return (
    <Loaded
      value={readyId === proProfileId ? readyId : undefined}
      status={error ? 'REJECTED' : 'PENDING'}
      missing={<LoadFailure text={failureText(error, 'detail')} onRetry={loadMissing} />}
    >
      {(id) => <ProReviewForm key={id} proProfileId={id} />}
    </Loaded>
  );
}
