/*
 * Shows the ad a member is writing about and, once a fee is known, the monthly rent with a notice
 * on the service charge. The fee arrives as a prop and FeeNotice picks the wording from who pays
 * it. Amounts go through formatFee just before display, so the model values are never altered
 * here.
 */
import { StyleSheet, View } from 'react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { formatFee } from '@/domain/tenancy/model/formatFee';
import { TenantFeePayableBy, type TenantFee } from '@/domain/tenancy/model/TenantFee';
import { IconMibbleTrio } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Card } from '@/ui/card/Card';
import { AppImage } from '@/ui/image/AppImage';
import { Row } from '@/ui/layout/Row';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';

/** The ad, with its rent and what this member would pay on top once those are known. */
export function RentCard({ classified, tenantFee }: { classified: NewClassified; tenantFee?: TenantFee }) {
  // Without a tenantFee the card stops after the picture and title, so it can be drawn before the
  // fee arrives.
  return (
    <Card hasShadow hasBorderRadius style={styles.card}>
      <AppImage source={{ uri: classified.imageUrl }} style={styles.picture} />
      <Text fontWeight={700} style={styles.text}>
        {classified.title}
      </Text>
      {tenantFee && (
        <>
          <Row justify="space-between" gap={METRICS.SPACING_12}>
            {[t('classified.rent'), formatFee(tenantFee.classifiedRentPrice100)].map((text) => (
              <Text key={text} size="h6" fontWeight={700} style={styles.text}>
                {text}
              </Text>
            ))}
          </Row>
          <View style={styles.divider} />
          <FeeNotice tenantFee={tenantFee} payer={classified.tenantFeePayableBy} />
        </>
      )}
    </Card>
  );
}

/**
 * Chooses between two messages. An undefined payer is treated like every value other than LANDLORD
 * and gets the small-print notice addressed to the tenant.
 */
function FeeNotice({ tenantFee, payer }: { tenantFee: TenantFee; payer?: TenantFeePayableBy }) {
  const amount = formatFee(tenantFee.total100);
  if (payer === TenantFeePayableBy.LANDLORD) {
    return (
      <Row align="center" gap={METRICS.SPACING_12}>
        <IconMibbleTrio size={40} />
        <RichText size="small" style={[styles.text, styles.beside]}>
          {/* The member's own pack takes nothing off what the owner pays. */}
          {t('classified.landlordSolidarity', { amount: formatFee(tenantFee.subtotal100) })}
        </RichText>
      </Row>
    );
  }
  // A pack price of 0 or undefined is falsy and selects the notice without a pack, which shows one
  // amount. With a pack, the subtotal is struck through and followed by the total.
  return (
    <RichText size="tiny" style={styles.smallPrint}>
      {tenantFee.tenantPackPrice100
        ? t('classified.notice.withTenantPack', { amount, subtotal: formatFee(tenantFee.subtotal100) })
        : t('classified.notice.withoutTenantPack', { amount })}
    </RichText>
  );
}

/**
 * The ratio gives the picture a height before the image has loaded: 300 points wide makes 225
 * high.
 */
const styles = StyleSheet.create({
  card: { gap: METRICS.SPACING_12 },
  picture: { width: '100%', aspectRatio: 4 / 3, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.GREY_1 },
  text: { lineHeight: 22, color: COLORS.BLACK },
  beside: { flex: 1 },
  divider: { height: 1, backgroundColor: COLORS.GREY_1 },
  smallPrint: { lineHeight: 18, color: COLORS.NEUTRAL_DARK_GRAY },
});
