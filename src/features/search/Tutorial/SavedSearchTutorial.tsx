import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IconArrow } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Button } from '@/ui/button/Button';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { SearchHeader } from '../components/SearchHeader';
import { TutorialSlice, TutorialTypes } from '../store/TutorialSlice';
import { t } from './texts';

export function SavedSearchTutorial() {
  const dispatch = useDispatch();
  const close = () => dispatch(TutorialSlice.actions.toggleTutorial({ type: TutorialTypes.SAVED_SEARCH }));

  return (
    <>
      <SearchHeader isTransparent placeholder={t('searchbar_placeholder')} onPress={close} />
      <IconArrow size={scale(120)} color={COLORS.WHITE} />
      <View style={styles.content}>
        <Text size="h6" fontWeight={700} style={[styles.text, styles.indicator]}>
          {t('indicator')}
        </Text>
        <Text size="h6" fontWeight={700} style={[styles.text, styles.explanations]}>
          {t('explanations')}
        </Text>
        <Button
          type="tertiary"
          text={t('understand')}
          label={TOUCH.CLOSE_TUTORIAL}
          onPress={close}
          style={styles.button}
          buttonStyle={styles.buttonSurface}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: METRICS.SPACING_32, paddingHorizontal: METRICS.SPACING_24 },
  text: { lineHeight: 26, color: COLORS.WHITE },
  indicator: { marginTop: METRICS.SPACING_8 },
  explanations: { ...PAGE_COLUMN, textAlign: 'center' },
  button: { width: 160, alignSelf: 'center' },
  // Its green can't be read on the dimmed screen.
  buttonSurface: { backgroundColor: COLORS.WHITE },
});
