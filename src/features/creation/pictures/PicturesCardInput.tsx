/*
 * Shows an ad's photos in a card and connects it to the two places where they are changed: the
 * camera sheet and the reorder page. Both start from the same list and report a whole new one
 * through `onChange`, so the component holds no copy. Added pictures are handed on first and then
 * the reorder page opens to arrange them. The state of the uploads is read from the store and
 * passed down by picture address.
 */
import { useRef } from 'react';
import { useTypedSelector } from '@/core/useTypedSelector';
import { getFreeTierPicturesCount } from '@/domain/classified/model/categories/categoryGroups';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { useModal } from '@/ui/sheet/useModal';
import { Card, RecommendationStatus } from '../cards/Card';
import type { CardInputProps } from '../cards/cardInput';
import { cardT } from '../cards/texts';
import { CameraModal, MAX_PICTURES } from './adding/CameraModal';
import { CoveringPage } from './CoveringPage';
import { PicturesPreview } from './preview/PicturesPreview';
import { PicturesReorder } from './reorder/PicturesReorder';
import { reorderT } from './reorder/texts';
import { picturesCardT } from './texts';
import { ClassifiedCreationPicturesSelectors } from './uploads/ClassifiedCreationPicturesSlice';

/**
 * One shared array, so that an ad without pictures gives its children the same reference at each
 * render. A fresh `[]` would look like a change.
 */
const NO_PICTURES: PictureItem[] = [];

/** The photos of an ad, the cover first. Its field hands each new list to `uploadPictureRequest`. */
export function PicturesCardInput({ value, onChange, title, icon, isRequired, ref }: CardInputProps<PictureItem[]>) {
  // A flag that isn't found counts as off, which gives the earlier look.
  const isNew = !!useFeatureFlag(NewFeaturesEnum.CREATE_CLASSIFIED__NEW_UPLOADING_XP_2023)?.isUsed;
  const classified = useTypedSelector(ClassifiedCreationSelectors.item);
  const picturesByUri = useTypedSelector(ClassifiedCreationPicturesSelectors.picturesByUri);
  const sheet = useRef<SheetHandle>(null);
  const reorderPage = useModal();

  const pictures = value ?? NO_PICTURES;
  const sharedProps = { value: pictures, picturesByUri, look: isNew ? 'new' : 'earlier' } as const;
  const count = getFreeTierPicturesCount(classified.category);
  const openCamera = () => sheet.current?.open();

  function addPictures(all: PictureItem[]) {
    onChange(all);
    reorderPage.open();
  }

  // The sheet stands beside the page and not inside it, because both the card's preview and the
  // page open it through `openCamera`.
  return (
    <>
      <Card
        {...{ ref, title, icon, isRequired }}
        recommendationStatus={isNew ? RecommendationStatus.RECOMMENDED : undefined}
        description={isNew ? picturesCardT('picturesAvailableCount', { count }) : undefined}
        buttonLabel={pictures.length ? cardT('edit') : undefined}
        buttonAction={reorderPage.open}
      >
        <PicturesPreview {...sharedProps} onGoToCamera={openCamera} onGoToPhotoEdition={reorderPage.open} />
      </Card>
      <CoveringPage isVisible={reorderPage.isVisible} aria-label={reorderT('title')}>
        <PicturesReorder {...sharedProps} {...{ classified, onChange, openCamera }} onClose={reorderPage.handleClose} />
      </CoveringPage>
      <CameraModal
        ref={sheet}
        maxPictures={MAX_PICTURES}
        classifiedCategory={classified.category}
        classifiedType={classified.type}
        value={pictures}
        onChange={addPictures}
      />
    </>
  );
}
