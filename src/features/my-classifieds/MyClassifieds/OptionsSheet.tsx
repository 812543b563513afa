/*
 * Shows what the owner can do with one ad and turns the choice into store actions.
 * `ownerOptionsOf` decides which options appear and in what order, `allAction` gives their look,
 * and `actionsOf` gives what each one dispatches. A removal inside the app takes two steps: the ad
 * is put in the store, then the screen that reads it from there is opened.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { useGetUnpublishedClassifiedNavigationAction } from '@/domain/classified/components/useGetUnpublishedClassifiedNavigationAction';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToUnpublishClassifiedWebviewAction } from '@/links/destinations/webViews';
import { navigateToClassifiedOverviewScreen } from '@/navigation/destinations/classifiedCreation';
import {
  navigateToDeleteClassifiedAction,
  navigateToEditClassifiedCalendarWebview,
} from '@/navigation/destinations/classifiedManagement';
import { COLORS, METRICS } from '@/theme/tokens';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { AdCreationModal } from '@/ui/sheet/AdCreationModal';
import { allAction, ownerOptionsOf, type OptionId } from './options';
import { cardT } from './texts';

interface Props {
  classified: Classified;
  isVisible: boolean;
  onClose(): void;
}

/** One sheet serves the whole list: a row's own would pass to another ad when the row is recycled. */
export function OptionsSheet({ classified, isVisible, onClose }: Props) {
  const dispatch = useDispatch();
  // A flag that is not found gives undefined, which counts as off and leads to the web page.
  const hasUnpublishScreen = useFeatureFlag(NewFeaturesEnum.REMOVE_AD)?.isUsed;
  const navigateToUnpublish = useGetUnpublishedClassifiedNavigationAction(classified);

  // Only builds the action. Nothing is held until an option dispatches it.
  const holdForRemoval = ClassifiedRemoveSlice.actions.setClassified({ classified });
  // Publishing, republishing and updating open the same flow with the same parameters, so the ad
  // itself is all that tells them apart.
  const edit = () => [
    navigateToClassifiedOverviewScreen(classified, { isClassifiedCreation: false, initialRoute: 'MY_CLASSIFIEDS' }),
  ];
  // The entries are functions, so only the chosen option's actions are built. The record type
  // demands an entry for every `OptionId`.
  const actionsOf: Record<OptionId, () => UnknownAction[]> = {
    publishClassifiedOption: edit,
    republishClassifiedOption: edit,
    updateClassifiedOption: edit,
    updateCalendarClassifiedOption: () => [
      navigateToEditClassifiedCalendarWebview({ classifiedId: classified.uuid ?? '', selectionMode: 'edition' }),
    ],
    // The order matters: the ad has to be in the store before the screen that acts on it opens.
    deleteClassifiedOption: () => [holdForRemoval, navigateToDeleteClassifiedAction()],
    // With the flag on, the hook's action picks the screen: a flat let by an individual opens
    // UNPUBLISH_RENTAL_CLASSIFIED, an ad without those fields UNPUBLISH_CLASSIFIED. With it off,
    // the web page gets slug and title through its route and nothing is held.
    archiveClassifiedOption: () =>
      hasUnpublishScreen
        ? [holdForRemoval, navigateToUnpublish()]
        : [navigateToUnpublishClassifiedWebviewAction(classified.slug, classified.title)],
  };

  function choose(id: OptionId) {
    // Closes before navigating, so that the sheet is not left open over the next screen.
    onClose();
    for (const action of actionsOf[id]()) dispatch(action);
  }

  return (
    <AdCreationModal title={cardT('modalTitle')} isVisible={isVisible} onClose={onClose}>
      {ownerOptionsOf(classified).map((id) => {
        const { i18nKey, Icon } = allAction[id];
        return (
          <ListItemWithRightAndLeftIcons
            key={id}
            icon={<Icon size={METRICS.SCALED.GRID_16} color={COLORS.BLACK} />}
            title={cardT(i18nKey)}
            onPress={() => choose(id)}
          />
        );
      })}
    </AdCreationModal>
  );
}
