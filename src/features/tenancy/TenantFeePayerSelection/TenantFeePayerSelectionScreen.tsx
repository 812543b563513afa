import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { formatFee } from '@/domain/tenancy/model/formatFee';
import { TenantFeePayableBy } from '@/domain/tenancy/model/TenantFee';
import {
  TenantFeeApplicableByClassifiedIdSelectors,
  TenantFeeByClassifiedIdSelectors,
  TenantFeeSlice,
} from '@/domain/tenancy/store/TenantFeeSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToClassifiedCreationSuccessScreen } from '@/navigation/destinations/classifiedCreation';
import { useNavigation } from '@/navigation/useNavigation';
import {
  HighFiveDrawing,
  IconMibbleCheckDocument,
  IconMibbleParty,
  IconMibbleTrio,
} from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { BackButton } from '@/ui/header/BackButton';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Column } from '@/ui/layout/Column';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { RichText } from '@/ui/text/RichText';
import { useRentalAd } from '../useRentalAd';
import { PayerOption } from './PayerOption';
import { t } from './texts';

const { TENANT, LANDLORD, SHARED } = TenantFeePayableBy;
const { requestTenantFeeByClassifiedId, updateTenantFeeApplicableByClassifiedId } = TenantFeeSlice.actions;

const PICTURES = { [TENANT]: IconMibbleCheckDocument, [LANDLORD]: IconMibbleTrio, [SHARED]: HighFiveDrawing };
const UNKNOWN_AMOUNT = '…\u00a0€';

function getEditionType(isClassifiedCreation?: boolean) {
  if (isClassifiedCreation !== undefined) return isClassifiedCreation ? 'creation' : 'update';
}

const adTracking = ({ category, type }: NewClassified, isClassifiedCreation?: boolean) => ({
  ad_category: category ?? '',
  ad_type: type ?? '',
  type_edition: getEditionType(isClassifiedCreation),
});

/** Once a rental is published, its owner says who will pay its fee. */
export default function TenantFeePayerSelectionScreen() {
  const dispatch = useDispatch();
  const { params } = useNavigation<'TENANT_FEE_PAYER_SELECTION_SCREEN'>().state;
  const { classifiedId, classifiedSlug, isClassifiedCreation } = params ?? {};
  const { classified, status: adStatus, load } = useRentalAd(classifiedId, classifiedSlug);
  const uuid = classified?.uuid;
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid);
  const email = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.email);
  const fee = useTypedSelector((state) => TenantFeeByClassifiedIdSelectors.tenantFeeByClassifiedId(state, uuid));
  const status = useTypedSelector((state) =>
    TenantFeeApplicableByClassifiedIdSelectors.updateTenantFeeApplicableByClassifiedIdStatus(state, classifiedId),
  );
  const isSaving = status === 'PENDING';
  const canShare = useFeatureFlag(NewFeaturesEnum.TENANT_SHARING_RENTAL_FEE)?.isUsed;
  const options = canShare ? [TENANT, LANDLORD, SHARED] : [TENANT, LANDLORD];
  // The ad arrives after the screen. Confirming an edited one must not hand its fee back to the tenant unasked.
  const [chosenPayer, setChosenPayer] = useState<TenantFeePayableBy>();
  const payer = chosenPayer ?? options.find((option) => option === classified?.tenantFeePayableBy) ?? TENANT;

  useEffect(() => load(), [load]);

  // Even when one is held: the fee follows the rent, which the owner may just have changed.
  const hasFee = classified?.tenantFeeApplicable;
  useEffect(() => {
    if (uuid && hasFee) dispatch(requestTenantFeeByClassifiedId({ classifiedId: uuid, memberId }));
  }, [dispatch, uuid, hasFee, memberId]);

  useEffect(() => {
    if (!classified) return;
    trackQvlEvent('ad - ad created ltr paiement choice page view', adTracking(classified, isClassifiedCreation));
  }, [classified, isClassifiedCreation]);

  const leave = useLeave();
  useOutcome(status, {
    resolved() {
      if (!classified) return;
      const properties = { ...adTracking(classified, isClassifiedCreation), payer };
      trackQvlEvent('ad - ad created ltr paiement choice validated', properties);
      // The copy that this screen loaded names the former payer, and the ad's page would show it.
      if (classified.slug) dispatch(ClassifiedDetailsSlice.actions.remove({ slug: classified.slug }));
      // Another ad may have been begun over this screen, and be the one that the store now holds.
      leave(navigateToClassifiedCreationSuccessScreen(isClassifiedCreation, classified));
    },
  });

  if (!classified && adStatus === 'REJECTED') {
    return (
      <Screen title={t('title')}>
        <LoadFailure onRetry={load} />
      </Screen>
    );
  }

  const confirm = () =>
    uuid && dispatch(updateTenantFeeApplicableByClassifiedId({ classifiedId: uuid, payableBy: payer }));

  return (
    <Screen
      title={t('title')}
      // The choice is not to be skipped, but a save that keeps failing must not hold its owner here.
      left={status === 'REJECTED' ? <BackButton /> : null}
      footer={
        <FullWidthButton
          text={t('form.submit')}
          label={t('form.submit')}
          isLoading={isSaving}
          isDisabled={isSaving || !uuid}
          onPress={confirm}
        />
      }
    >
      <Column gap={METRICS.SPACING_24}>
        {!!email && <ClassifiedValidationInfoCard userEmail={email} />}
        <Column gap={METRICS.SPACING_8}>
          <Text role="heading" size="h4" fontWeight={700} style={styles.title}>
            {t('modality.title')}
          </Text>
          <RichText size="small" style={styles.details}>
            {/* The owner's own tenant pack takes nothing off what this rental costs. */}
            {t('modality.details', { amount: fee ? formatFee(fee.subtotal100, classified?.currency) : UNKNOWN_AMOUNT })}
          </RichText>
        </Column>
        <Column role="radiogroup" gap={METRICS.SPACING_16}>
          {options.map((option) => {
            const Picture = PICTURES[option];
            return (
              <PayerOption
                key={option}
                icon={<Picture size={40} />}
                title={t(`form.options.${option}.title`)}
                details={t(`form.options.${option}.details`)}
                isSelected={option === payer}
                onPress={() => isSaving || setChosenPayer(option)}
              />
            );
          })}
        </Column>
        <Text size="tiny" style={styles.caption}>
          {t('modality.caption')}
        </Text>
      </Column>
    </Screen>
  );
}

function ClassifiedValidationInfoCard({ userEmail }: { userEmail: string }) {
  return (
    <InfoCard
      icon={
        <Column justify="center" style={styles.mascot}>
          <IconMibbleParty size={56} />
        </Column>
      }
      title={t('infocard.title')}
      textComponent={<RichText>{t('infocard.content', { email: breakableEmail(userEmail) })}</RichText>}
    />
  );
}

const styles = StyleSheet.create({
  mascot: { minHeight: METRICS.GRID_40 * 2, marginRight: METRICS.SPACING_4 },
  title: { lineHeight: 28, color: COLORS.BLACK },
  details: { lineHeight: 22, color: COLORS.BLACK },
  caption: { lineHeight: 18, color: COLORS.NEUTRAL_DARK_GRAY },
});
