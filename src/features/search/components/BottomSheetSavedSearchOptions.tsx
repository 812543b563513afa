import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { SavedSearch } from '@/domain/search/model/saved/SavedSearch';
import { SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { IconBellCrossedOutline, IconBellOutline, IconTrash } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { optionsT as t } from './texts';

const { updateAlertPreferenceRequest, deleteSearchRequest } = SavedSearchSlice.actions;

interface Props {
  savedSearch: SavedSearch | undefined;
  isVisible: boolean;
  onClose(): void;
}

/** Switches the alert of a saved search, or deletes it. The workers tell how it went. */
export function BottomSheetSavedSearchOptions({ savedSearch, isVisible, onClose }: Props) {
  return (
    <BottomSheetModal isVisible={isVisible && !!savedSearch} onClose={onClose} aria-label={savedSearch?.name}>
      {savedSearch && <Options savedSearch={savedSearch} onDone={onClose} />}
    </BottomSheetModal>
  );
}

function Options({ savedSearch, onDone }: { savedSearch: SavedSearch; onDone(): void }) {
  const dispatch = useDispatch();
  const { uuid: id, notificationEnabled, search } = savedSearch;
  const Bell = notificationEnabled ? IconBellCrossedOutline : IconBellOutline;

  return (
    <View style={styles.rows}>
      {search.ui.isNotificationAllowed !== false && (
        <ListItemWithRightAndLeftIcons
          icon={<Bell size={16} color={COLORS.BLACK} />}
          title={t(notificationEnabled ? 'disableNotifications' : 'enableNotifications')}
          onPress={() => {
            dispatch(updateAlertPreferenceRequest({ id, notificationEnabled }));
            onDone();
          }}
        />
      )}
      <ListItemWithRightAndLeftIcons
        icon={<IconTrash size={16} color={COLORS.ERROR} />}
        title={t('deleteSearch')}
        titleColor={COLORS.ERROR}
        onPress={() => {
          dispatch(deleteSearchRequest({ id }));
          onDone();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { paddingVertical: METRICS.SPACING_12 } });
