/*
 * Confirms that the message to an owner was sent, and leads the member on to their tenant file or
 * back to the home list. The ad, owner and tenant profile come from the navigation parameters;
 * only the member's id is read from the store. Whether the tenant profile is complete decides both
 * the main button's label and the extra card at the bottom.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProfileCardInline } from '@/domain/members/components/profileCard/ProfileCardInline';
import { TenantProfileStatus } from '@/domain/tenancy/model/TenantProfile';
import { navigateToHomeClassifiedsList } from '@/navigation/destinations/classifieds';
import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { useNavigation } from '@/navigation/useNavigation';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { Column } from '@/ui/layout/Column';
import { Screen } from '@/ui/screen/Screen';
import { Tips } from '../components/AdviceCard';
import { ownerToPerson } from '../components/OwnerSection';
import { RentalSummary } from '../components/RentalSummary';
import { t } from './texts';

/** Shows only what the contact screen handed over. */
export default function ClassifiedTenantFeeContactSuccessScreen() {
  const dispatch = useDispatch();
  const { params } = useNavigation<'CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN'>().state;
  // The defaults let the screen render when it is opened without parameters: classified becomes an
  // empty object, so owner is undefined and the profile card is left out.
  const { classified = {}, tenantProfile, ownerProfile } = params ?? {};
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid) ?? '';
  // A missing profile counts as incomplete, just like a draft. The flag changes only the wording
  // and the card; the button opens the tenant file either way.
  const isIncomplete = !tenantProfile || tenantProfile.status === TenantProfileStatus.DRAFT;
  const { owner } = classified;

  // The person prop comes after the spread of ownerProfile so that it wins over any person in
  // there. Spreading an undefined ownerProfile is harmless.
  return (
    <Screen
      title={t('title')}
      left={null}
      footer={
        <>
          <FullWidthButton
            text={t(isIncomplete ? 'buttons.fillTenantProfile' : 'buttons.goToTenantProfile')}
            onPress={() => dispatch(navigateToTenantFileScreen(memberId))}
          />
          <FullWidthButton
            type="secondary"
            text={t('buttons.back')}
            onPress={() => dispatch(navigateToHomeClassifiedsList())}
          />
        </>
      }
    >
      <Column gap={METRICS.SPACING_24}>
        <RentalSummary classified={classified} />
        {owner && <ProfileCardInline {...ownerProfile} person={ownerToPerson(owner)} />}
        <Text style={styles.notice}>{t('notice', { firstname: owner?.firstName ?? '' })}</Text>
        <Tips title={t('tips.title')} description={t('tips.description')} />
        {isIncomplete && (
          <InfoCard icon={null} title={t('noTenantProfile.title')} text={t('noTenantProfile.description')} />
        )}
      </Column>
    </Screen>
  );
}

const styles = StyleSheet.create({ notice: { lineHeight: 24, color: COLORS.BLACK } });
