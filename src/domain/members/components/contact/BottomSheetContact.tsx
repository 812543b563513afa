import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconEmailOutline, IconMessageOutline, IconPhoneSecondary } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { InfoCard } from '@/ui/card/InfoCard';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { BaseCardView } from '../card/BaseCardView';
import type { CardUser } from '../card/UserCardViewContext';
import { UserCardViews } from '../card/UserCardViews';
import { t } from './texts';

interface Props {
  isVisible: boolean;
  onClose(): void;
  /** Without one, the sheet has its rows alone. */
  user?: CardUser;
  isAnonymous?: boolean;
  /** Also keeps the phone's rows out. */
  isNameTruncated?: boolean;
  isPhoneOptionsDisplayed?: boolean;
  /** The ad that the contact is about: unless it accepts professionals, a notice says so. */
  classified?: { agencyOK?: boolean };
  /** Its press waits for the service. */
  awaitedRow?: 'call' | 'sms';
  onMessage?(): void;
  onCall?(): void;
  onSms?(): void;
}

/** The ways to reach a member. A row without its action isn't drawn, and none closes the sheet by itself. */
export function BottomSheetContact(props: Props) {
  const { isVisible, onClose, user, isAnonymous, isNameTruncated, classified, onMessage, onCall, onSms } = props;
  const hasPhone = props.isPhoneOptionsDisplayed && !isNameTruncated;
  const rows = [
    { key: 'email', label: TOUCH.MESSAGE, Icon: IconEmailOutline, action: onMessage },
    { key: 'call', label: TOUCH.CALL, Icon: IconPhoneSecondary, action: hasPhone && onCall },
    { key: 'sms', label: TOUCH.SMS, Icon: IconMessageOutline, action: hasPhone && onSms },
  ] as const;

  return (
    <BottomSheetModal isVisible={isVisible} onClose={onClose} aria-label={t('title')}>
      <View style={styles.body}>
        <BaseCardView user={user} isAnonymous={isAnonymous} isNameTruncated={isNameTruncated} style={styles.card}>
          <UserCardViews.FullName />
          <UserCardViews.UserRelationShip />
          <UserCardViews.SponsorshipRow />
        </BaseCardView>
        {rows.map(
          ({ key, label, Icon, action }) =>
            action && (
              <ListItemWithRightAndLeftIcons
                key={key}
                icon={<Icon size={20} color={COLORS.BLACK} />}
                iconRight={key === props.awaitedRow && <ActivityIndicator color={COLORS.BRAND} />}
                aria-busy={key === props.awaitedRow}
                title={t(key)}
                label={label}
                onPress={action}
              />
            ),
        )}
        {!!classified && !classified.agencyOK && (
          <View style={styles.notice}>
            <InfoCard text={t('agencyNotOk')} />
          </View>
        )}
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: METRICS.SPACING_8, paddingBottom: METRICS.SPACING_16 },
  card: {
    marginHorizontal: METRICS.SPACING_24,
    marginBottom: METRICS.SPACING_8,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.GREY_1,
  },
  notice: { marginHorizontal: METRICS.SPACING_24, marginVertical: METRICS.SPACING_8 },
});
