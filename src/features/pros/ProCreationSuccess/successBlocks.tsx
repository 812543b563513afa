/*
 * Draws two blocks of the success page: the greeting, with an optional text on what was found, and
 * the invitation to create a first ad. Both take their words from the same translations and share
 * one style sheet. Only the invitation acts, by dispatching the move to the choice of an ad type.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { IconCheckList } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { ClickableText } from '@/ui/text/ClickableText';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';

/** `text` tells what was found, once that is known. */
export const Congratulation = ({ text, size }: { text?: string; size?: 'h6' }) => (
  <View style={styles.block}>
    <Text role="heading" size="h1" fontFamily={FONTS.QUINCY_CF} fontWeight={600} style={styles.title}>
      {t('pageTitle')}
    </Text>
    <Text size="h6" fontWeight={600} style={styles.text}>
      {t('subTitle')}
    </Text>
    {!!text && (
      <RichText size={size} style={styles.text}>
        {text}
      </RichText>
    )}
  </View>
);

export function FirstAdInvitation() {
  const dispatch = useDispatch();
  // `createAd` has to stand in the description word for word. In French it comes first, so
  // `before` is empty and `after` begins with " pour que les membres". If it were not found,
  // `before` would hold the whole sentence and the highlighted words would follow it.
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

/**
 * `centred` is kept apart from `text` because the greeting uses `text` without centring.
 */
const styles = StyleSheet.create({
  block: { gap: METRICS.SPACING_16 },
  title: { lineHeight: 42, color: COLORS.BLACK },
  text: { lineHeight: 24, color: COLORS.BLACK },
  centred: { textAlign: 'center' },
  link: { color: COLORS.BRAND },
});
