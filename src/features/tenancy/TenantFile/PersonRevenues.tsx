import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { nameOf, PersonLine } from '@/domain/tenancy/components/PersonLine';
import { getGuarantorRelationLabel, getRevenueLabel } from '@/domain/tenancy/model/tenantLabels';
import type { TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { t } from './texts';

const LabelledFact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Row gap={METRICS.SPACING_16}>
    <Text size={14} style={[styles.text, styles.label]}>
      {label}
    </Text>
    <Text size={14} style={styles.text}>
      {children}
    </Text>
  </Row>
);

/** What each tenant or guarantor earns, and what a guarantor is to the tenants. */
export function PersonRevenues({ persons }: { persons: TenantPerson[] }) {
  return (
    <Column gap={METRICS.SPACING_24}>
      {persons.map((person, index) => (
        <Column key={person.personId ?? index} gap={METRICS.SPACING_12}>
          <PersonLine person={person} name={nameOf(person)} />
          {person.revenues.map(({ type, amount }) => (
            <LabelledFact key={type} label={getRevenueLabel(type)}>
              <Text fontWeight={700}>{formatIntlPrice(amount)}</Text>
              {` / ${t('periodicity.monthly')}`}
            </LabelledFact>
          ))}
          {!!getGuarantorRelationLabel(person.relationship) && (
            <LabelledFact label={t('guarantors.relationship')}>
              {getGuarantorRelationLabel(person.relationship)}
            </LabelledFact>
          )}
        </Column>
      ))}
    </Column>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20, color: COLORS.BLACK },
  label: { flex: 1 },
});
