import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileOptionsTypes } from '@/domain/members/model/pro/ProProfileOptions';
import { ProProfileOptionsSelectors, ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { AppImage } from '@/ui/image/AppImage';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { InlineFailure } from '../InlineFailure';
import { SheetHeading } from '../SheetHeading';
import { PeriodSelect } from './PeriodSelect';
import { t } from './texts';

const PERIODS = [1, 2, 3, 4];

interface Props {
  imageUrl?: string;
  profileId: string;
  count: number;
  onChange(count: number): void;
  isLoading: boolean;
  onBoost(): void;
  onBuy(): void;
  onCancel(): void;
}

export function BoostForm({ imageUrl, profileId, count, onChange, isLoading, onBoost, onBuy, onCancel }: Props) {
  const dispatch = useDispatch();
  const options = useTypedSelector(ProProfileOptionsSelectors.items);
  const status = useTypedSelector(ProProfileOptionsSelectors.status);
  const available = options?.items?.find(({ type }) => type === ProProfileOptionsTypes.BOOSTER)?.total ?? 0;
  const lacksBoosters = available < count;
  // Nobody is sent to buy on the word of a stock that isn't known, or that dates from before their purchase.
  const isStockUnknown = lacksBoosters && status !== 'RESOLVED';
  const mustBuy = lacksBoosters && !isStockUnknown;

  return (
    <View style={styles.form}>
      <SheetHeading
        above={<AppImage source={{ uri: imageUrl }} style={styles.picture} />}
        title={t('title')}
        text={t('subtitle')}
      />
      <PeriodSelect periods={PERIODS} value={count} onChange={onChange} />
      <View style={styles.buttons}>
        <View style={styles.stock}>
          {!isStockUnknown ? (
            <StockLine available={available} remaining={available - count} />
          ) : status === 'REJECTED' ? (
            <InlineFailure
              onRetry={() =>
                dispatch(ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId: profileId }))
              }
            />
          ) : (
            <Skeleton>
              <Bone width={140} />
            </Skeleton>
          )}
        </View>
        <FullWidthButton
          text={mustBuy ? t('boosters.buy') : t('boosters.use', { value: count })}
          isLoading={isLoading}
          isDisabled={isLoading || isStockUnknown}
          onPress={() => (mustBuy ? onBuy() : onBoost())}
        />
        <FullWidthButton type="tertiary" text={t('cancel')} onPress={() => onCancel()} />
      </View>
    </View>
  );
}

function StockLine({ available, remaining }: { available: number; remaining: number }) {
  return (
    <Text style={styles.text}>
      {t('boosters.yours')}{' '}
      <Text fontWeight={700} style={styles.struck}>
        {available}
      </Text>{' '}
      <Text fontWeight={700} style={{ color: remaining < 0 ? COLORS.ERROR : COLORS.BRAND }}>
        {remaining}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  form: { gap: METRICS.SPACING_16 },
  picture: { width: 48, height: 48, borderRadius: 4, backgroundColor: COLORS.GREY_1 },
  buttons: { gap: METRICS.SPACING_12 },
  stock: { alignItems: 'center', justifyContent: 'center', minHeight: METRICS.GRID_32 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  struck: { textDecorationLine: 'line-through' },
});
