/*
 * Runs the page on which pictures are reordered, edited, deleted or made the cover. The list shown
 * is derived at each render from the owner's value and a local list of keys, so uploads and
 * additions can come in without undoing an arrangement. A drag changes only the local order;
 * replacing, deleting, confirming and the delayed cover change pass the whole list to the owner.
 * One selected picture with its view drives the sheets and the editor, so no two of them are open
 * together. In the new look, leaving goes through the same confirmation as the validate button.
 */
import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { useEffectEvent } from '@/core/useEffectEvent';
import type { NewClassified, PictureItem } from '@/domain/classified/model/records/NewClassified';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { CloseButton } from '@/ui/header/CloseButton';
import { Header } from '@/ui/header/Header';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { useModal } from '@/ui/sheet/useModal';
import type { Look } from '../AddTile';
import { CoveringPage, useSystemBack } from '../CoveringPage';
import type { PicturesByUri } from '../uploads/ClassifiedCreationPicturesSlice';
import { isUploading, sortByError } from '../uploads/uploadStates';
import { EditPictureModal } from './EditPictureModal';
import { PictureGrid } from './PictureGrid';
import { BottomSheetDeletePhoto, BottomSheetErroredPictureWarning, PictureOptionsModal } from './pictureSheets';
import { editorT, reorderT } from './texts';

const VIEWED_EVENT = 'ad creation - photo edition page viewed';
/** The tiles reach their places before the new cover is saved. */
const COVER_DELAY = 300;

interface Props {
  /** Only the new one knows of failures, has options for each picture, and can't be left without saving. */
  look: Look;
  /**
   * Its own order counts only until something is arranged here.
   */
  value: readonly PictureItem[];
  /**
   * Used only for the tracking of the page view.
   */
  classified: NewClassified;
  picturesByUri: PicturesByUri;
  /**
   * Gets the complete list in its new order, not just the picture that changed.
   */
  onChange(pictures: PictureItem[]): void;
  onClose(): void;
  openCamera(): void;
}

/**
 * In the new look a picture opens with its options, which lead to the editor or the deletion.
 * Dismissing the deletion returns to the options, while closing the editor ends the selection. The
 * earlier look opens the editor directly.
 */
type PictureView = 'options' | 'deletion' | 'editor';

/** In the order of these keys, with the pictures that have come since at the end. */
const sortByKeys = (pictures: readonly PictureItem[], keys: string[]) => [
  ...keys.flatMap((key) => pictures.filter((one) => one.key === key)),
  ...pictures.filter(({ key }) => !keys.includes(key)),
];

export function PicturesReorder({ look, value, classified, picturesByUri, onChange, onClose, openCamera }: Props) {
  const isNew = look === 'new';
  // Empty until the first arrangement, which leaves the value's own order. With the keys c, a and
  // a value of a, b, c the result is c, a, b. A key whose picture has gone matches nothing, so
  // stale keys do no harm.
  const [order, setOrder] = useState<string[]>([]);
  // Not by its position: a failure moves the tiles at any moment.
  const [selected, setSelected] = useState<{ picture: PictureItem; view: PictureView }>();
  // Starts the timer that saves a new cover. Any save clears it, so the same change is not saved
  // twice.
  const [isCoverUnsaved, setCoverUnsaved] = useState(false);
  // The sheet also needs needsWarning, so it disappears without a press once the last upload ends
  // and none has failed.
  const warning = useModal();

  const pictures = isNew ? sortByError(sortByKeys(value, order), picturesByUri) : sortByKeys(value, order);
  // Taken from the whole map, not just from the pictures listed. In the earlier look it is empty,
  // so nothing there disables the button or raises the warning.
  const uploads = isNew ? Object.values(picturesByUri) : [];
  const nbUploading = uploads.filter(isUploading).length;
  const needsWarning = nbUploading > 0 || uploads.some((upload) => upload?.status === 'FAILURE');

  // Stores keys rather than pictures, so later changes to the value still show.
  const arrange = (list: PictureItem[]) => setOrder(list.map(({ key }) => key));

  function save(list: PictureItem[]) {
    arrange(list);
    setCoverUnsaved(false);
    onChange(list);
  }

  // Without a replacement the picture is dropped: from a, b, c, replacing b by d gives a, d, c,
  // and removing b gives a, c. Saving records the new keys too, so a replacement with another key
  // keeps the place. Clearing the selection first matters to the deletion sheet: when it then
  // reports its closing, switchView finds no view to return to the options from.
  function replace(picture: PictureItem, replacement?: PictureItem) {
    save(pictures.flatMap((one) => (one.key === picture.key ? (replacement ?? []) : one)));
    setSelected(undefined);
  }

  // From a, b, c, choosing c gives c, a, b. The tiles move at once, but the owner hears of it only
  // when the timer or another save runs.
  function setAsCover(picture: PictureItem) {
    arrange([picture, ...pictures.filter(({ key }) => key !== picture.key)]);
    setSelected(undefined);
    setCoverUnsaved(true);
  }

  function saveAndClose() {
    warning.handleClose();
    save(pictures);
    onClose();
  }

  // The validate button is disabled during uploads, so the warning about running uploads is
  // reached by the back button or the system's back. The button itself can still raise the one
  // about failures.
  const confirm = needsWarning ? warning.open : saveAndClose;
  /** A sheet also reports the closing that the next one caused: that must change nothing. */
  const switchView = (from: PictureView, to?: PictureView) => () =>
    setSelected((now) => (now?.view === from ? to && { ...now, view: to } : now));

  // In the earlier look, going back closes without saving, so an order that was only dragged is
  // dropped.
  useSystemBack(isNew ? confirm : onClose);
  // The delay is false when no cover waits, and 300 otherwise.
  useTimeout(() => save(pictures), isCoverUnsaved && COVER_DELAY);
  useTrackViewed(look, classified);

  return (
    <ScreenFrame
      footer={
        <FullWidthButton
          text={reorderT('validate')}
          label={TOUCH.AD_CREATION_CAMERA_VALIDATE_PICTURES}
          isDisabled={nbUploading > 0}
          onPress={confirm}
        />
      }
    >
      <Header
        hasShadow
        title={reorderT('title')}
        left={isNew && <TrackedBackButton label={TOUCH.CLOSE} onBackAction={confirm} />}
        right={!isNew && <CloseButton onClose={onClose} />}
      />
      <PictureGrid
        {...{ look, pictures, picturesByUri }}
        onArrange={arrange}
        onAdd={openCamera}
        onSelect={(picture) => setSelected({ picture, view: isNew ? 'options' : 'editor' })}
        onRemove={replace}
      />
      <PictureOptionsModal
        isVisible={selected?.view === 'options'}
        onClose={switchView('options')}
        onSetAsMainPicture={() => selected && setAsCover(selected.picture)}
        onEdit={switchView('options', 'editor')}
        onDelete={switchView('options', 'deletion')}
      />
      <BottomSheetDeletePhoto
        isVisible={selected?.view === 'deletion'}
        onValidate={() => selected && replace(selected.picture)}
        onClose={switchView('deletion', 'options')}
      />
      <CoveringPage isVisible={selected?.view === 'editor'} aria-label={editorT('title')}>
        {selected && (
          <EditPictureModal
            picture={selected.picture}
            onChange={(replacement) => replace(selected.picture, replacement)}
            onClose={switchView('editor')}
          />
        )}
      </CoveringPage>
      <BottomSheetErroredPictureWarning
        isVisible={warning.isVisible && needsWarning}
        uploadingPicturesCount={nbUploading}
        onValidate={saveAndClose}
        onClose={warning.handleClose}
      />
    </ScreenFrame>
  );
}

/** At each focus, and in the new look also whenever the ad changes. */
function useTrackViewed(look: Look, classified: NewClassified) {
  const isInFront = useIsInFront();
  // Reads the latest ad when called, so the effect need not depend on it in the earlier look.
  const track = useEffectEvent(() => {
    const { category, type } = classified;
    // The new look requires both a category and a type, and logs an error instead of sending an
    // incomplete event. The earlier look sends the event even when they are undefined.
    if (look === 'earlier' || (category && type)) trackQvlEvent(VIEWED_EVENT, { ad_category: category, ad_type: type });
    else logger.error(`NewPicturesReorder: no required attributes for \`${VIEWED_EVENT}\` event`, classified);
  });
  // Constantly false in the earlier look, so a changed ad does not run the effect again there. In
  // the new look a new ad object does, even with the same category and type.
  const watchedAd = look === 'new' && classified;
  useEffect(() => {
    if (isInFront) track();
  }, [isInFront, watchedAd]);
}
