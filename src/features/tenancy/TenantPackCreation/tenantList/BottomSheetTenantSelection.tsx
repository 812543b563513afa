import { RelativePicker } from '@/domain/tenancy/components/RelativePicker';
import { useRelatives } from '@/domain/tenancy/components/useRelatives';
import { userToPerson, type TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { IconPlus } from '@/theme/icons/icons';
import { HighFiveDrawing } from '@/theme/illustrations/illustrations';
import { COLORS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { ListLoader } from '@/ui/list/ListLoader';
import { Footer } from '@/ui/overlay/Footer';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { useModal } from '@/ui/sheet/useModal';
import type { PersonDraft } from '../draft/PersonDraft';
import { t } from '../texts';
import { BottomSheetNewTenant } from './BottomSheetNewTenant';

const TEXT_PREFIX = 'steps.tenant_list.add_tenant_modal';

interface Props {
  isVisible: boolean;
  onClose(): void;
  tenants: PersonDraft[];
  onAddTenant(person: TenantPerson): void;
}

/** Adds members of the network as co-tenants, and stays open. Its members load, and its search lasts, with the step. */
export function BottomSheetTenantSelection({ tenants, onAddTenant, ...sheet }: Props) {
  const relatives = useRelatives();
  const newTenantSheet = useModal();

  return (
    <>
      <BottomSheet {...sheet} aria-label={t(`${TEXT_PREFIX}.title`)}>
        <RelativePicker
          relatives={relatives}
          picture={<HighFiveDrawing size={88} />}
          title={t(`${TEXT_PREFIX}.title`)}
          searchPlaceholder={t(`${TEXT_PREFIX}.search_placeholder`)}
          placeholder={relatives.isLoading && <ListLoader />}
          isInSheet
          pickText={t(`${TEXT_PREFIX}.add`)}
          pickLabel={(name) => t('accessibility.add', { name })}
          pickedText={t(`${TEXT_PREFIX}.already_added`)}
          isPicked={({ uuid }) => !!uuid && tenants.some(({ identity }) => identity.memberId === uuid)}
          onPick={(member) => onAddTenant(userToPerson(member))}
        />
        <Footer isOpen>
          <FullWidthButton
            type="tertiary"
            icon={<IconPlus size={16} color={COLORS.BRAND} />}
            text={t(`${TEXT_PREFIX}.manual_add`)}
            onPress={newTenantSheet.open}
          />
        </Footer>
      </BottomSheet>
      <BottomSheetNewTenant
        isVisible={newTenantSheet.isVisible}
        onClose={newTenantSheet.handleClose}
        onAddTenant={onAddTenant}
      />
    </>
  );
}
