import { useDispatch } from 'react-redux';
import { useGetUnpublishedClassifiedNavigationAction } from '@/domain/classified/components/useGetUnpublishedClassifiedNavigationAction';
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

/** The owner takes a published ad offline, or deletes one that is offline already. */
export function ClassifiedDeleteSection() {
  const dispatch = useDispatch();
  const { newClassified: ad, isMyClassified } = useClassifiedContext();
  const hasOwnScreens = useFeatureFlag(NewFeaturesEnum.REMOVE_AD)?.isUsed;
  const navigateToUnpublish = useGetUnpublishedClassifiedNavigationAction(ad);

  if (!ad || !isMyClassified || ad.handledBy === HandledByEnum.PRO) return null;
  const isPublished = ad.publicationStatus === PUBLISHED;
  if (!isPublished && ad.publicationStatus !== UNPUBLISHED) return null;

  const remove = () => {
    if (isPublished && !hasOwnScreens) {
      dispatch(navigateToUnpublishClassifiedWebviewAction(ad.slug ?? '', ad.title));
    } else {
      dispatch(ClassifiedRemoveSlice.actions.setClassified({ classified: ad }));
      dispatch(isPublished ? navigateToUnpublish() : navigateToDeleteClassifiedAction());
    }
  };

  return (
    <Section>
      <FullWidthButton
        type="secondary"
        size="medium"
        hasHaptic
        text={t(isPublished ? 'deleteSection.unpublish' : 'deleteSection.delete')}
        icon={<IconTrash size={20} color={COLORS.BLACK} />}
        label={TOUCH.DELETE_CLASSIFIED}
        onPress={remove}
      />
    </Section>
  );
}
