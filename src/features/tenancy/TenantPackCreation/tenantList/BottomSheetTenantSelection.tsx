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

const TEXTS = 'steps.tenant_list.add_tenant_modal';

interface Props {
  isVisible: boolean;
  onClose(): void;
  tenants: PersonDraft[];
  onAddTenant(person: TenantPerson): void;
}

/** It stays open after an addition. Its members load, and its search lasts, with the step. */
export function BottomSheetTenantSelection({ tenants, onAddTenant, ...sheet }: Props) {
  const relatives = useRelatives();
  const byHand = useModal();

  return (
    <>
      <BottomSheet {...sheet} aria-label={t(`${TEXTS}.title`)}>
        <RelativePicker
          relatives={relatives}
          picture={<HighFiveDrawing size={88} />}
          title={t(`${TEXTS}.title`)}
          searchPlaceholder={t(`${TEXTS}.search_placeholder`)}
          placeholder={relatives.isLoading && <ListLoader />}
          isInSheet
          pickText={t(`${TEXTS}.add`)}
          pickLabel={(name) => t('accessibility.add', { name })}
          pickedText={t(`${TEXTS}.already_added`)}
          isPicked={({ uuid }) => !!uuid && tenants.some(({ identity }) => identity.memberId === uuid)}
          onPick={(member) => onAddTenant(userToPerson(member))}
        />
        <Footer isOpen>
          <FullWidthButton
            type="tertiary"
            icon={<IconPlus size={16} color={COLORS.BRAND} />}
            text={t(`${TEXTS}.manual_add`)}
            onPress={byHand.open}
          />
        </Footer>
      </BottomSheet>
      <BottomSheetNewTenant isVisible={byHand.isVisible} onClose={byHand.handleClose} onAddTenant={onAddTenant} />
    </>
  );
}
