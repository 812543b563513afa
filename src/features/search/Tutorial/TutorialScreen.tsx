import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { COLORS } from '@/theme/tokens';
import { TutorialSelectors, TutorialTypes } from '../store/TutorialSlice';
import { SavedSearchTutorial } from './SavedSearchTutorial';
import { t } from './texts';

/** Dims the whole application while a tutorial is active. */
export default function TutorialScreen() {
  const isActive = useTypedSelector(TutorialSelectors.isActive);
  const type = useTypedSelector(TutorialSelectors.type);
  return (
    isActive && (
      <View role="dialog" aria-modal aria-label={t('indicator')} style={styles.layer}>
        {type === TutorialTypes.SAVED_SEARCH && <SavedSearchTutorial />}
      </View>
    )
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, backgroundColor: `${COLORS.BLACK}80` } });
