import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PLANS_ENUM } from '@/domain/members/model/pro/plans';
import { PlansSelectors } from '@/domain/payments/store/PlansSlice';
import { NavigationActions } from '@/navigation/actions';
import { convertApiPrices } from '@/services/answers/convertApiPrices';
import { IconArrowLeft, IconCheckCircle } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Card } from '@/ui/card/Card';
import { t as headerT } from '@/ui/header/texts';
import { Screen } from '@/ui/screen/Screen';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { t } from './texts';

export default function SubscriptionSuccessScreen() {
  const dispatch = useDispatch();
  const amount = useTypedSelector(PlansSelectors.items)
    .find(({ id }) => id === PLANS_ENUM.PROFESSIONAL_PROFILE__REALESTATE__2021_11_MONTHLY_5880)
    ?.prices?.find(({ type }) => type === 'taxFree')?.amount;
  const goBack = () => dispatch(NavigationActions.back());

  return (
    <Screen
      header="bar"
      title={t('header')}
      left={
        <TrackedTouchableOpacity aria-label={headerT('back')} label={TOUCH.BACK} hitSlop={16} onPress={goBack}>
          <IconArrowLeft color={COLORS.BLACK} />
        </TrackedTouchableOpacity>
      }
    >
      <View style={styles.page}>
        <Text role="heading" size={28} fontWeight={600} fontFamily={FONTS.QUINCY_CF} style={styles.title}>
          {t('title')}
        </Text>
        <Text style={styles.text}>
          {t('paragraph1', { price: convertApiPrices(amount, { shouldDisplayDecimal: false }) })}
        </Text>
        <Text style={styles.text}>{t('paragraph2')}</Text>
        <Card hasShadow hasBorderRadius style={styles.card}>
          <IconCheckCircle size={METRICS.GRID_48} color={COLORS.BRAND} />
          <Text fontWeight={600} style={[styles.text, styles.centred]}>
            {t('cardTitle')}
          </Text>
          <Text style={[styles.text, styles.centred]}>{t('cardText')}</Text>
          <FullWidthButton text={t('cardButton')} label="PROPROFILE_BACK" onPress={goBack} />
        </Card>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_16 },
  title: { lineHeight: 34, color: COLORS.BLACK },
  text: { lineHeight: 24, color: COLORS.BLACK },
  centred: { textAlign: 'center' },
  card: { alignItems: 'center', gap: METRICS.SPACING_16, marginTop: METRICS.SPACING_16, padding: METRICS.SPACING_24 },
});
