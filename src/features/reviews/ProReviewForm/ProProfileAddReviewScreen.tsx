import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { proProfileSelector, proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { failureText } from '@/services/answers/failureText';
import { useFreshRecord } from '@/ui/hooks/useFreshRecord';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ProReviewForm } from './ProReviewForm';

const { requestProfilePro, getReviewProProfile } = proProfileSlice.actions;
const { profile, currentUserReview } = proProfileSelector;

/**
 * Until it is known whether the member has a review, the form would post a second one. It may also have been rewritten on
 * the site, and all of it is sent.
 */
function FreshReview({ proProfileId }: { proProfileId: string }) {
  const dispatch = useDispatch();
  const hasProfile = useTypedSelector((state) => !!profile.proProfileItem(state, proProfileId));
  const hasOwner = useTypedSelector((state) => !!profile.completeProProfileByProfileId(state, proProfileId).profile);
  const profileStatus = useTypedSelector((state) => profile.proProfileGetStatus(state, proProfileId));
  const profileError = useTypedSelector((state) => profile.proProfileGetError(state, proProfileId));
  const reviewError = useTypedSelector((state) => currentUserReview.getError(state, proProfileId));

  const { status, retry } = useFreshRecord({
    status: useTypedSelector((state) => currentUserReview.getStatus(state, proProfileId)),
    isSaving: useTypedSelector((state) => currentUserReview.postStatus(state, proProfileId)) === 'PENDING',
    load() {
      // The owner, whom the form names, comes with the profile.
      if (!hasOwner) dispatch(requestProfilePro({ proProfileId }));
      dispatch(getReviewProProfile({ proProfileId }));
    },
  });

  const error = (hasProfile ? undefined : profileError) ?? reviewError;
  return (
    <Loaded
      value={hasProfile && status === 'RESOLVED' ? proProfileId : undefined}
      status={status === 'RESOLVED' ? profileStatus : status}
      missing={<LoadFailure text={failureText(error, 'detail')} onRetry={retry} />}
    >
      {(id) => <ProReviewForm proProfileId={id} />}
    </Loaded>
  );
}

/** The member writes, changes or deletes their review of a professional. */
export default function ProProfileAddReviewScreen() {
  const proProfileId = useNavigationParam('PRO_PROFILE_ADD_REVIEW_SCREEN', 'proProfileId') ?? '';
  // The link of another professional may reach the open screen.
  return <FreshReview key={proProfileId} proProfileId={proProfileId} />;
}
