import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { leaveClassifiedCreationFlowAndNavigateToClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToEditClassifiedCalendarWebview } from '@/navigation/destinations/classifiedManagement';
import { useNavigation } from '@/navigation/useNavigation';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { forgetAd } from '../store/forgetAd';

const VIEWED_EVENT = 'ad creation - confirmation viewed';

/**
 * The ad that was just published, and the two ways out of the flow. Without `paidAd` it is the one that was written. After
 * a payment from an ad's own page it is empty, and the way leads home.
 */
export function useConfirmation(screenName: string, isClassifiedCreation: boolean, paidAd?: NewClassified) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Kept: the store forgets it while the screen still fades out.
  const [classified] = useState(() => paidAd ?? ClassifiedCreationSelectors.item(storeAccess.getState()));

  useEffect(() => {
    const { uuid, category, type, isSecureBookingActivated } = classified;
    if (!uuid) return;
    if (category && type) {
      trackQvlEvent(VIEWED_EVENT, {
        ad_category: category,
        ad_type: type,
        ad_booking_option: isSecureBookingActivated,
        type_edition: isClassifiedCreation ? 'creation' : 'update',
      });
    } else logger.error(`${screenName}: no required attributes for \`${VIEWED_EVENT}\` event`, { classified });
  }, [classified, isClassifiedCreation, screenName]);

  function goToClassified() {
    const { key } = navigation.getParent().state;
    dispatch(
      classified.uuid
        ? leaveClassifiedCreationFlowAndNavigateToClassifiedDetail(toClassified(classified), key)
        : redirectToMainStackFlow(),
    );
    forgetAd().forEach(dispatch);
    dispatch(ReviewAppSlice.actions.askFlagDisplayModal({}));
  }

  function goToCalendar() {
    goToClassified();
    if (classified.uuid) dispatch(navigateToEditClassifiedCalendarWebview({ classifiedId: classified.uuid }));
  }

  return { classified, goToClassified, goToCalendar };
}
