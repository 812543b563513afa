import { Fragment, memo, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { nameOf } from '@/domain/tenancy/components/PersonLine';
import { getGuarantorRelationLabel } from '@/domain/tenancy/model/tenantLabels';
import { GUARANTOR_RELATION } from '@/domain/tenancy/model/TenantPerson';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { useLanguage } from '@/i18n/useLanguage';
import { IconPlus } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { useOnMountTrackingEvent } from '@/tracking/useOnMountTrackingEvent';
import { Button } from '@/ui/button/Button';
import { Accordion } from '@/ui/carousel/Accordion';
import { Separator } from '@/ui/layout/Separator';
import { LabelledSelect, LabelledText, OptionalTag, useOnRefusal } from '../../components/Labelled';
import { hasErrors, visibleErrors, type Identity, type PersonDraft } from '../draft/PersonDraft';
import { TenantFileDraftSelectors, TenantFileDraftSlice } from '../draft/TenantFileDraftSlice';
import { StepPage } from '../StepPage';
import { t } from '../texts';
import { DeleteLink } from './DeleteLink';
import { FinancialSituationItem } from './FinancialSituationItem';

const { guaranteeShown, guarantorAdded, identityChanged, removed } = TenantFileDraftSlice.actions;
const TEXT_PREFIX = 'steps.financial_guarantee';
// The phone would offer the member's own name and addresses.
const NO_AUTOFILL = { autoComplete: 'off' } as const;

export function FinancialGuaranteeScreen() {
  const dispatch = useDispatch();
  const guarantors = useTypedSelector(TenantFileDraftSelectors.guarantors);
  useOnMountTrackingEvent('tenant profile - onboarding add guarantor page view');
  useLayoutEffect(() => void dispatch(guaranteeShown()), [dispatch]);

  return (
    <StepPage title={t(`${TEXT_PREFIX}.title`)} tag={<OptionalTag />}>
      {guarantors.map((entry, index) => (
        <Fragment key={entry.key}>
          {index > 0 && <Separator style={styles.rule} />}
          <GuarantorItem entry={entry} index={index} isLast={index === guarantors.length - 1} />
        </Fragment>
      ))}
      <Button
        type="secondary"
        icon={<IconPlus size={16} color={COLORS.BLACK} />}
        text={t(`${TEXT_PREFIX}.add_guarantor`)}
        onPress={() => dispatch(guarantorAdded())}
      />
    </StepPage>
  );
}

interface GuarantorItemProps {
  entry: PersonDraft;
  index: number;
  isLast: boolean;
}

const GuarantorItem = memo(function GuarantorItem({ entry, index, isLast }: GuarantorItemProps) {
  useLanguage();
  const dispatch = useDispatch();
  const { key, identity } = entry;
  const { personId, relationship } = identity;
  const [startsOpen] = useState(!personId || isLast);
  const accordion = useRef<{ open(): void }>(null);
  useOnRefusal(() => hasErrors(entry) && accordion.current?.open());

  const errors = visibleErrors(entry);
  const change = (changes: Partial<Identity>) => dispatch(identityChanged({ key, changes }));
  const inputProps = (name: 'firstName' | 'lastName' | 'email' | 'phoneNumber') => ({
    ...NO_AUTOFILL,
    value: identity[name] ?? '',
    error: errors[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });
  // A stored file may hold a relation that is no longer offered.
  const relations = new Set([...Object.values(GUARANTOR_RELATION), ...(relationship ? [relationship] : [])]);

  return (
    <Accordion
      ref={accordion}
      label={personId ? nameOf(identity) : t(`${TEXT_PREFIX}.subtitle`, { index: index + 1 })}
      size={18}
      fontWeight={700}
      hitSlop={METRICS.SPACING_12}
      isOpenByDefault={startsOpen}
      disableMountingAnimation={startsOpen}
      enableAutoSizing
      contentStyle={styles.fields}
    >
      <LabelledText
        {...KEYBOARDS.firstName}
        {...inputProps('firstName')}
        label={t(`${TEXT_PREFIX}.fields.firstname.label`)}
        placeholder={t(`${TEXT_PREFIX}.fields.firstname.placeholder`)}
      />
      <LabelledText
        {...KEYBOARDS.lastName}
        {...inputProps('lastName')}
        label={t(`${TEXT_PREFIX}.fields.lastname.label`)}
        placeholder={t(`${TEXT_PREFIX}.fields.lastname.placeholder`)}
      />
      <LabelledSelect
        label={t(`${TEXT_PREFIX}.fields.relationship.label`)}
        placeholder={t(`${TEXT_PREFIX}.fields.relationship.placeholder`)}
        data={[...relations]
          .map((value) => ({ value, label: getGuarantorRelationLabel(value) }))
          .filter(({ label }) => label)}
        value={relationship}
        onChange={(chosen) => change({ relationship: chosen })}
        error={errors.relationship}
      />
      <LabelledText
        {...KEYBOARDS.email}
        {...inputProps('email')}
        label={t(`${TEXT_PREFIX}.fields.email.label`)}
        aside={<OptionalTag />}
        placeholder={t(`${TEXT_PREFIX}.fields.email.placeholder`)}
      />
      <LabelledText
        {...KEYBOARDS.phone}
        {...inputProps('phoneNumber')}
        label={t(`${TEXT_PREFIX}.fields.phone.label`)}
        aside={<OptionalTag />}
      />
      {!!personId && <FinancialSituationItem personKey={key} revenues={entry.revenues} isOptional />}
      <DeleteLink text={t(`${TEXT_PREFIX}.remove_guarantor`)} onPress={() => dispatch(removed({ key }))} />
    </Accordion>
  );
});

const styles = StyleSheet.create({
  rule: { marginVertical: 0, marginHorizontal: 0 },
  fields: { gap: METRICS.SPACING_12 },
});
