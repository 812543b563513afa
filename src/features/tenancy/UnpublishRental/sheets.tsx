/*
 * Two bottom sheets for an owner who takes a rental ad offline: one to pick the tenant among the
 * ad's contacts, one to announce the outcome. The selection sheet keeps no state: its parent shows
 * it, supplies the contacts with their loading status, and receives the choice through callbacks.
 * The success sheet is visible for as long as it is rendered, so the parent decides by rendering
 * it. Its wording and buttons follow from the payload that was sent and from whether a fee is due.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import { ProfileCardInline } from '@/domain/members/components/profileCard/ProfileCardInline';
import type { ClassifiedContact, UnpublishPayload } from '@/domain/tenancy/store/ClassifiedRentalSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToMyClassifiedsAction } from '@/navigation/destinations/classifieds';
import { IconArrowRight } from '@/theme/icons/icons';
import { FoxDigging, UnpublishSuccessDrawing } from '@/theme/illustrations/illustrations';
import { COLORS, METRICS } from '@/theme/tokens';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { ListLoader } from '@/ui/list/ListLoader';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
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
  // failed, the usual title stays, above the loader or the retry.
  const hasNobody = status === 'RESOLVED' && !tenants.length;

  // Hands the tenant over before closing, so the parent holds the choice by the time the sheet
  // goes.
  function pick(tenant: ClassifiedContact) {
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

interface SuccessProps extends UnpublishPayload {
  /** The ad's fee, while its landlord owes it. */
  due?: { pay(): void; isSearching: boolean };
}

/** Opens as it is drawn, and stays until the owner leaves for their ads. */
export function BottomSheetSuccess({ reason, durationInDays: duration = 0, due }: SuccessProps) {
  const dispatch = useDispatch();
  // toUnpublishPayload gives a duration to a pause only. The default of 0 therefore stands in for
  // the other reasons, whose texts don't mention a duration.
  const isPaused = reason === 'paused';

  // The form closes first: opened from a link it would stay under the ads, and lead back to them for ever.
  function leave() {
    dispatch(NavigationActions.back());
    dispatch(navigateToMyClassifiedsAction());
    // By React Native's convention for the back button, true says the press is handled. The
    // default step back would otherwise come on top of the two actions above.
    return true;
  }
  useAndroidBackButton(leave);

  // A fee that is due comes before the pause or removal text. Without one, a pause of 10 days
  // reads the paused description with duration 10.
  function text() {
    if (due) return t('success_modal.fee_due');
    return isPaused ? t('success_modal.paused_description', { duration }) : t('success_modal.description');
  }
  const toAds = { text: t('success_modal.button'), onPress: leave } as const;

  return (
    <NoticeSheet
      isVisible
      isLocked
      onClose={() => {}}
      picture={<UnpublishSuccessDrawing size={200} />}
      title={t(isPaused ? 'success_modal.paused_title' : 'success_modal.title')}
      titleSize="h4"
      text={text()}
      buttons={
        due
          ? [
              {
                text: t('success_modal.pay'),
                isLoading: due.isSearching,
                isDisabled: due.isSearching,
                onPress: due.pay,
              },
              { ...toAds, type: 'secondary' },
            ]
          : [toAds]
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_16 },
  fox: { alignItems: 'center', marginVertical: METRICS.SPACING_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12, paddingVertical: METRICS.SPACING_12 },
});
