import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { removeWebviewsParamsToUrl } from '@/links/addresses/removeWebviewsParamsToUrl';
import { openInBrowser } from '@/links/resolution/openInBrowser';
import { IconOptionsVertical } from '@/theme/icons/icons';
import { COLORS, scale } from '@/theme/tokens';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useModal } from '@/ui/sheet/useModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { menuT } from './texts';

/** The three dots on the right of a web page's bar. */
export function WebScreenMoreMenu({ initialUrl }: { initialUrl: string }) {
  const dispatch = useDispatch();
  const { isVisible, open, handleClose } = useModal();

  function leave() {
    handleClose();
    const opening = openInBrowser(removeWebviewsParamsToUrl(initialUrl));
    if (opening) dispatch(opening);
  }

  return (
    <>
      <TrackedTouchableOpacity label="MORE_ACTIONS_MENU" aria-label={menuT('more')} onPress={open} style={styles.dots}>
        <IconOptionsVertical size={scale(20)} color={COLORS.BLACK} />
      </TrackedTouchableOpacity>
      <BottomSheetActions
        isVisible={isVisible}
        onClose={handleClose}
        items={[{ label: 'OPEN_WEBVIEW_IN_BROWSER', text: menuT('openInBrowser'), action: leave }]}
      />
    </>
  );
}

const styles = StyleSheet.create({ dots: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 14 } });
