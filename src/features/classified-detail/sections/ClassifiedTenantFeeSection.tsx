import { StyleSheet } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { formatFee } from '@/domain/tenancy/model/formatFee';
import { TenantFeePayableBy } from '@/domain/tenancy/model/TenantFee';
import { TenantFeeByClassifiedIdSelectors } from '@/domain/tenancy/store/TenantFeeSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { IconMibbleTrio } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Section } from '@/ui/screen/Section';
import { RichText } from '@/ui/text/RichText';
import { useTenantFeeRequest } from '../useTenantFeeRequest';

/** The service charge of a long-term rental, and who pays it. */
export function ClassifiedTenantFeeSection() {
  const { newClassified: ad } = useClassifiedContext();
  const isOn = useFeatureFlag(NewFeaturesEnum.TENANT_MATCHING_MVP)?.isUsed;
  const fee = useTypedSelector((state) => TenantFeeByClassifiedIdSelectors.tenantFeeByClassifiedId(state, ad?.uuid));
  useTenantFeeRequest(ad);
  if (!isOn || !ad?.tenantFeeApplicable || !ad.tenantFeePayableBy || !fee) return null;

  const amount = formatFee(fee.total100, ad.currency);

  if (ad.tenantFeePayableBy === TenantFeePayableBy.LANDLORD) {
    return (
      <Section style={[styles.section, styles.row]}>
        <IconMibbleTrio size={40} />
        <RichText size="small" style={styles.beside}>
          {/* The member's own pack takes nothing off what the owner pays. */}
          {t('tenantFeeSection.landlord_paying', { amount: formatFee(fee.subtotal100, ad.currency) })}
        </RichText>
      </Section>
    );
  }
  return (
    <Section style={styles.section}>
      {fee.tenantPackPrice100 ? (
        <RichText size="tiny" style={styles.paragraph}>
          {t('tenantFeeSection.with_tenant_pack.part_one')}
          <Text fontWeight={700} style={styles.former}>
            {formatFee(fee.subtotal100, ad.currency)}
          </Text>
          {t('tenantFeeSection.with_tenant_pack.part_two', { amount })}
        </RichText>
      ) : (
        <RichText size="tiny" style={styles.paragraph}>
          {t('tenantFeeSection.default', { amount })}
        </RichText>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  // It reads as a note to the price table above it.
  section: { marginTop: METRICS.SCALED.SPACING_24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  beside: { flex: 1, lineHeight: 20, color: COLORS.BLACK },
  paragraph: { lineHeight: 18, color: COLORS.BLACK },
  former: { color: COLORS.GREY_3, textDecorationLine: 'line-through', textDecorationColor: COLORS.GREY_3 },
});
