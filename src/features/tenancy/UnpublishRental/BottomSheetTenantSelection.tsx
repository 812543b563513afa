/*
 * Shows a bottom sheet from which the owner picks one contact as the tenant. The parent owns the
 * list, its loading status and the sheet's visibility; the sheet only reports a retry, a pick or a
 * close. The status chooses between a loader, a failure with a retry, and the empty drawing, while
 * the rows follow the list itself.
 */
import { StyleSheet, View } from 'react-native';
import type { StatusType } from '@/core/StatusType';
import { ProfileCardInline } from '@/domain/members/components/profileCard/ProfileCardInline';
import type { ClassifiedContact } from '@/domain/tenancy/store/ClassifiedRentalSlice';
import { IconArrowRight } from '@/theme/icons/icons';
import { FoxDigging } from '@/theme/illustrations/illustrations';
import { COLORS, METRICS } from '@/theme/tokens';
import { ListLoader } from '@/ui/list/ListLoader';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { TouchableView } from '@/ui/touch/TouchableView';
import { t } from './texts';

interface SelectionProps {
  isVisible: boolean;
  onClose(): void;
  tenants: ClassifiedContact[];
  status: StatusType;
  onRetry(): void;
  onPick(tenant: ClassifiedContact): void;
}

/** The members who wrote to the owner about the ad. */
export function BottomSheetTenantSelection({ tenants, status, onRetry, onPick, ...sheet }: SelectionProps) {
  // An empty list means nobody only once the request has resolved. While it is pending or after it
  // has failed, the list may be empty too, and the title must not claim that there are no results.
  const hasNobody = status === 'RESOLVED' && !tenants.length;

  function pick(tenant: ClassifiedContact) {
    // Hand the choice over first, then close: the parent keeps the sheet visible until onClose is
    // called.
    onPick(tenant);
    sheet.onClose();
  }

  return (
    <BottomSheetModal {...sheet} title={t(hasNobody ? 'tenant.no_results' : 'tenant.label')}>
      {status === 'PENDING' && <ListLoader />}
      {status === 'REJECTED' && <LoadFailure onRetry={onRetry} />}
      <View style={styles.list}>
        {hasNobody && (
          <View style={styles.fox}>
            <FoxDigging />
          </View>
        )}
        {tenants.map((tenant) => {
          // memberId is also the row's React key, so it must be unique in the list. A contact has
          // a single full name, which goes whole into firstName with lastName left blank.
          const { memberId: id, fullName, pictureUrl } = tenant;
          return (
            <TouchableView
              key={id}
              disableTracking
              aria-label={fullName}
              onPress={() => pick(tenant)}
              style={styles.row}
            >
              <ProfileCardInline
                isProfileVerified
                person={{ id, firstName: fullName, lastName: '', gender: 'male', pictureUrl }}
              />
              <IconArrowRight size={16} color={COLORS.BLACK} />
            </TouchableView>
          );
        })}
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_16 },
  fox: { alignItems: 'center', marginVertical: METRICS.SPACING_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12, paddingVertical: METRICS.SPACING_12 },
});
