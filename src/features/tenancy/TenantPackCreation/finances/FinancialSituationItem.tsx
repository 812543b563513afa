import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { getRevenueLabel } from '@/domain/tenancy/model/tenantLabels';
import { OTHER_TENANT_REVENUE_TYPE, TENANT_REVENUE_TYPE } from '@/domain/tenancy/model/TenantPerson';
import { useLanguage } from '@/i18n/useLanguage';
import { IconPlus } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { Column } from '@/ui/layout/Column';
import { LabelledSelect, LabelledText } from '../../components/Labelled';
import { Hint } from '../../Hint';
import { revenueErrors, type RevenueDraft } from '../draft/PersonDraft';
import { TenantFileDraftSlice } from '../draft/TenantFileDraftSlice';
import { t } from '../texts';
import { DeleteLink } from './DeleteLink';

const { revenueAdded, revenueChanged, revenueRemoved } = TenantFileDraftSlice.actions;
const TEXT_PREFIX = 'steps.financial_situation.professional_situation';
const SITUATIONS = Object.values(TENANT_REVENUE_TYPE);
const OTHER_INCOMES = Object.values(OTHER_TENANT_REVENUE_TYPE);

const renderCurrency = () => <Text style={styles.currency}>{t(`${TEXT_PREFIX}.revenue.currency`)}</Text>;

interface Props {
  personKey: string;
  revenues: RevenueDraft[];
  /** The professional situation may stay blank. */
  isOptional?: boolean;
}

/** One person's professional situation and other incomes, each kind at most once. */
export const FinancialSituationItem = memo(function FinancialSituationItem(props: Props) {
  const { personKey: key, revenues, isOptional = false } = props;
  useLanguage();
  const dispatch = useDispatch();
  const unusedIncomes = OTHER_INCOMES.filter((type) => !revenues.some((row) => row.type === type));

  function renderRevenue(revenue: RevenueDraft, index: number) {
    const { key: row, type, amount, isChecked } = revenue;
    const isOther = index > 0;
    const types = isOther ? OTHER_INCOMES.filter((one) => one === type || unusedIncomes.includes(one)) : SITUATIONS;
    const errors = revenueErrors(revenue, isOptional && !isOther);
    const change = (changes: Partial<RevenueDraft>) => dispatch(revenueChanged({ key, row, changes }));

    return (
      <Column key={row} gap={METRICS.SPACING_8} style={isOther && styles.other}>
        <LabelledSelect
          label={t(isOther ? `${TEXT_PREFIX}.other_title` : `${TEXT_PREFIX}.title`)}
          placeholder={t(`${TEXT_PREFIX}.placeholder`)}
          data={types.map((value) => ({ value, label: getRevenueLabel(value) }))}
          value={type}
          onChange={(chosen) => change({ type: chosen })}
          error={isChecked ? errors.type : undefined}
          isRequired={isOther || !isOptional}
        />
        {(isOther || !!type) && (
          <LabelledText
            label={t(`${TEXT_PREFIX}.revenue.label`)}
            aside={<Hint label={t('accessibility.revenue')} text={t(`${TEXT_PREFIX}.revenue.hint`)} />}
            value={amount}
            onChangeText={(typed) => change({ amount: typed })}
            error={isChecked || amount !== undefined ? errors.amount : undefined}
            isRequired
            keyboardType="number-pad"
            renderRightComponent={renderCurrency}
          />
        )}
        {isOther && (
          <DeleteLink
            text={t(`${TEXT_PREFIX}.revenue.delete`)}
            onPress={() => dispatch(revenueRemoved({ key, row }))}
          />
        )}
      </Column>
    );
  }

  return (
    <Column gap={METRICS.SPACING_8}>
      {revenues.map(renderRevenue)}
      {unusedIncomes.length > 0 && (
        <Button
          type="tertiary"
          size="medium"
          icon={<IconPlus size={14} color={COLORS.BRAND} />}
          text={t(`${TEXT_PREFIX}.add_revenue`)}
          textStyle={styles.add}
          onPress={() => dispatch(revenueAdded({ key }))}
        />
      )}
    </Column>
  );
});

const styles = StyleSheet.create({
  other: { marginBottom: METRICS.SPACING_16 },
  currency: { marginLeft: METRICS.SPACING_8, color: COLORS.NEUTRAL_400 },
  add: { fontSize: 14 },
});
