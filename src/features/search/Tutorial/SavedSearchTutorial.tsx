import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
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
  const { bottom } = useSafeAreaInsets();
  const close = () => dispatch(TutorialSlice.actions.toggleTutorial({ type: TutorialTypes.SAVED_SEARCH }));

  return (
    <View style={[styles.page, { paddingBottom: bottom + METRICS.SPACING_24 }]}>
      <SearchHeader isTransparent placeholder={t('searchbar_placeholder')} onPress={close} />
      <ScrollView style={styles.words}>
        <IconArrow size={scale(120)} color={COLORS.WHITE} />
        <View style={styles.content}>
          <Text size="h6" fontWeight={700} style={[styles.text, styles.indicator]}>
            {t('indicator')}
          </Text>
          <Text size="h6" fontWeight={700} style={[styles.text, styles.explanations]}>
            {t('explanations')}
          </Text>
        </View>
      </ScrollView>
      <Button
        type="tertiary"
        text={t('understand')}
        label={TOUCH.CLOSE_TUTORIAL}
        onPress={close}
        style={styles.button}
        buttonStyle={styles.buttonSurface}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // In large letters they scroll, and the button stays in sight.
  words: { flexGrow: 0, flexShrink: 1 },
  content: { gap: METRICS.SPACING_32, paddingHorizontal: METRICS.SPACING_24 },
  text: { lineHeight: 26, color: COLORS.WHITE },
  indicator: { marginTop: METRICS.SPACING_8 },
  explanations: { ...PAGE_COLUMN, textAlign: 'center' },
  button: { width: 160, alignSelf: 'center', marginTop: METRICS.SPACING_32 },
  // Its green can't be read on the dimmed screen.
  buttonSurface: { backgroundColor: COLORS.WHITE },
});
