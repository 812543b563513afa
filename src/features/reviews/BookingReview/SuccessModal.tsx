import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { User } from '@/core/member/User';
import { useEffectEvent } from '@/core/useEffectEvent';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { type Review, ReviewMemberType, ReviewStatus } from '@/domain/reviews/model/Review';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import type { RouteParams } from '@/navigation/RouteParams';
import { IconMibbleOK } from '@/theme/illustrations/illustrations';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import type { ButtonProps } from '@/ui/button/Button';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { Notice } from '@/ui/sheet/Notice';
import { type Stay, STAY_TRACKING } from './Stay';
import { t } from './texts';

const { clearSendStatus, requestAdReviews, requestMemberReviews } = ReviewsSlice.actions;
const SCROLLED_TO_REVIEWS = { shouldScrollToReviews: true, replaceRoute: true };

const profileActions = (member?: User) =>
  member
    ? [requestMemberReviews({ memberToId: member.uuid }), navigateToUserProfileAction(member, SCROLLED_TO_REVIEWS)]
    : [NavigationActions.back()];

/** An old booking may have lost its ad: the host's profile has the same reviews. */
const adActions = ({ classified, landlord }: Stay['booking']) =>
  classified && landlord
    ? [
        requestAdReviews({ adOwnerId: landlord.uuid, adId: classified.uuid }),
        navigateToClassifiedDetail(toClassified(classified), SCROLLED_TO_REVIEWS),
      ]
    : profileActions(landlord);

interface Props extends Pick<RouteParams['ADD_BOOKING_REVIEW_SCREEN'], 'trackingParams'> {
  stay: Stay;
  /** The member's own: the sheet shows while there is one. */
  review?: Review;
}

export function SuccessModal({ stay: { booking, role, reviewedUser }, review, trackingParams }: Props) {
  const dispatch = useDispatch();

  const reportShown = useEffectEvent(() =>
    trackQvlEvent('reviews - confirmation review page viewed', {
      member_type: role,
      ...STAY_TRACKING,
      ...trackingParams,
    }),
  );
  useEffect(() => {
    if (review) reportShown();
  }, [review]);

  function leave(actions: Action[]) {
    for (const action of [clearSendStatus(), ...actions]) dispatch(action);
  }

  const { firstName = '', vanity = '' } = reviewedUser ?? {};
  const isTenant = role === ReviewMemberType.TENANT;
  const sendMessage: ButtonProps = {
    text: t('successModal.sendMessageButton'),
    onPress() {
      trackQvlEvent('reviews - messaging button clicked', { ...STAY_TRACKING, page: 'confirmation' });
      leave([navigateToContactWebviewAction({ firstName, vanity })]);
    },
  };
  const viewSent: ButtonProps = {
    text: t('successModal.showOwnReviewButton'),
    onPress() {
      trackQvlEvent('reviews - view his review button cliked', STAY_TRACKING);
      leave(isTenant ? adActions(booking) : profileActions(booking.tenant));
    },
  };
  const viewReceived: ButtonProps = {
    text: t('successModal.showOtherPartyReviewButton', { firstName }),
    onPress() {
      trackQvlEvent('reviews - view review button cliked', STAY_TRACKING);
      leave(isTenant ? profileActions(booking.tenant) : adActions(booking));
    },
  };

  const isWaiting = review?.status === ReviewStatus.WAITING_FOR_BACK_REVIEW;
  const [first, second] = isWaiting ? [sendMessage, viewSent] : [viewReceived, sendMessage];
  const body = isWaiting ? 'otherPartyDidNotPostReview' : 'otherPartyPostedReview';
  const title = t('successModal.title');
  return (
    <BottomSheetModal
      isVisible={!!review}
      onClose={() => leave([NavigationActions.back()])}
      closeOnOverlayTap={false}
      aria-label={title}
    >
      <Notice
        picture={<IconMibbleOK />}
        title={title}
        text={t(`successModal.body.${body}`, { firstName })}
        buttons={[first, { ...second, type: 'secondary' }]}
      />
    </BottomSheetModal>
  );
}
