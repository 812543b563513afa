import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/navigation/actions';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { TutorialSlice, TutorialTypes } from '../store/TutorialSlice';

const success = (hasTooManyResult: boolean) =>
  NavigationActions.navigate({ routeName: 'SAVE_SEARCH_POPUP_SUCCESS', params: { hasTooManyResult } });

const ACTIONS = {
  Tutorial: TutorialSlice.actions.toggleTutorial({ type: TutorialTypes.SAVED_SEARCH }),
  'Alert saved': success(false),
  'Saved without alert': success(true),
};

/** What no screen opens. The two sheets need a signed-in member. */
export default function SavedSearchesGallery() {
  const dispatch = useDispatch();
  return (
    <GalleryPage title="Saved searches">
      {Object.entries(ACTIONS).map(([text, action]) => (
        <Button key={text} type="secondary" text={text} onPress={() => dispatch(action)} />
      ))}
    </GalleryPage>
  );
}
