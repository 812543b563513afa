/*
 * Offers the owner of an ad the one removal step that fits its status. The section reads the ad
 * from the context and decides whether the member may see the button; the button then chooses
 * between a web page, the unpublishing flow and the deletion screen. The two native routes share
 * the remove slice: the ad is put there first, then the navigation is dispatched.
 */
import { useDispatch } from 'react-redux';
import { useGetUnpublishedClassifiedNavigationAction } from '@/domain/classified/components/useGetUnpublishedClassifiedNavigationAction';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { HandledByEnum } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToUnpublishClassifiedWebviewAction } from '@/links/destinations/webViews';
import { navigateToDeleteClassifiedAction } from '@/navigation/destinations/classifiedManagement';
import { IconTrash } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from './ClassifiedContext';
import { classifiedDetailT as t } from './texts';

const { PUBLISHED, UNPUBLISHED } = ClassifiedPublicationStatus;

/**
 * An ad without a status is not removable either.
 */
const isRemovable = ({ publicationStatus: status }: NewClassified) => status === PUBLISHED || status === UNPUBLISHED;

export function ClassifiedDeleteSection() {
  const { newClassified: ad, isMyClassified } = useClassifiedContext();
  // Ownership and professional handling are checked only here. `RemovalButton` repeats just the
  // status check, so whoever draws it directly must check the rest.
  if (!ad || !isMyClassified || ad.handledBy === HandledByEnum.PRO || !isRemovable(ad)) return null;
  return (
    <Section>
      <RemovalButton ad={ad} />
    </Section>
  );
}

/** The owner takes a published ad offline, or deletes one that is offline already. Nothing for any other. */
export function RemovalButton({ ad }: { ad: NewClassified }) {
  const dispatch = useDispatch();
  const hasOwnScreens = useFeatureFlag(NewFeaturesEnum.REMOVE_AD)?.isUsed;
  const navigateToUnpublish = useGetUnpublishedClassifiedNavigationAction(ad);
  // This return stays below the hooks, which React needs to run in the same order at each render,
  // even when the status changes.
  if (!isRemovable(ad)) return null;

  const isPublished = ad.publicationStatus === PUBLISHED;
  const remove = () => {
    // Only unpublishing has a web page; an ad that is offline already goes to the deletion screen
    // whatever the flag says.
    if (isPublished && !hasOwnScreens) {
      dispatch(navigateToUnpublishClassifiedWebviewAction(ad.slug ?? '', ad.title));
    } else {
      // The deletion action carries no ad, so the slice must hold it before the navigation.
      dispatch(ClassifiedRemoveSlice.actions.setClassified({ classified: ad }));
      dispatch(isPublished ? navigateToUnpublish() : navigateToDeleteClassifiedAction());
    }
  };

  return (
    <FullWidthButton
      type="secondary"
      size="medium"
      hasHaptic
      text={t(isPublished ? 'deleteSection.unpublish' : 'deleteSection.delete')}
      icon={<IconTrash size={20} color={COLORS.BLACK} />}
      label={TOUCH.DELETE_CLASSIFIED}
      onPress={remove}
    />
  );
}
