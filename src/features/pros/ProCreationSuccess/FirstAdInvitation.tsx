/*
 * Invites a professional without ads to create a first one. The whole sentence takes the press and
 * leads to the choice of an ad type.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { IconCheckList } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { ClickableText } from '@/ui/text/ClickableText';
import { t } from './texts';

export function FirstAdInvitation() {
  const dispatch = useDispatch();
  // Cuts the sentence around the words to highlight, so `createAd` must occur in it word for word.
  // In English, "Create an ad" opens the sentence: `before` is empty and `after` begins with " so
  // that QVL members".
  const [before, after] = t('noAdsDescription').split(t('createAd'));
  return (
    <EmptyContent icon={<IconCheckList size={METRICS.GRID_64} />} subtitle={t('noAdsTitle')}>
      <ClickableText
        onPress={() => dispatch(navigateToClassifiedSelectTypeScreenAction({ ownerType: 'INDIVIDUAL' }))}
        style={[styles.text, styles.centred]}
      >
        {before}
        <Text fontWeight={600} style={styles.link}>
          {t('createAd')}
        </Text>
        {after}
      </ClickableText>
    </EmptyContent>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
  centred: { textAlign: 'center' },
  link: { color: COLORS.BRAND },
});
