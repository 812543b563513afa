import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { UsersList } from '@/domain/members/components/UsersList';
import { ReferralRequestStatsSelectors } from '@/domain/network/store/ReferralRequestStatsSlice';
import { SearchMemberRelationsSelectors } from '@/domain/network/store/SearchMemberRelationsSlice';
import { AppsAvailabilitySelectors } from '@/domain/promotions/store/AppsAvailabilitySlice';
import { useLanguage } from '@/i18n/useLanguage';
import { IconMibbleMagnifyingGlass, WhereAreMySponsorsDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { BottomSheetShare } from '@/ui/share/BottomSheetShare';
import { BottomSheetShareT } from '@/ui/share/texts';
import { useModal } from '@/ui/sheet/useModal';
import { invitationOf } from '../SponsorCenter/onInviteUser';
import { NoSponsorshipRequestLeft } from './NoSponsorshipRequestLeft';
import { t } from './texts';

const ROWS_SHOWN = 25;
const TOO_MANY = 20;

const isNewcomer = (state: RootState) => CurrentUserSelectors.currentUser(state)?.isPending;

/** Memoised, so that a keystroke redraws none of its rows. */
export const Results = memo(function Results({ isWaiting }: { isWaiting: boolean }) {
  useLanguage();
  const members = useTypedSelector(SearchMemberRelationsSelectors.members);
  const nbResults = useTypedSelector(SearchMemberRelationsSelectors.nbResults);
  const isPending = useTypedSelector(isNewcomer);
  const renderInviteButton = () => <UserCardViews.InviteComponent currentUserIsPending={isPending} />;

  return (
    <>
      <UsersList
        users={members}
        nbItemToFirstShow={ROWS_SHOWN}
        isFetching={isWaiting}
        userCardViewComponent={(user) => (
          <BaseCardView user={user} renderRightComponent={renderInviteButton}>
            <UserCardViews.FullName />
            <UserCardViews.SponsorshipRow />
          </BaseCardView>
        )}
      />
      {!isWaiting && nbResults > TOO_MANY && (
        <Text size="small" style={[styles.text, styles.hint]}>
          {t('refinethekeyword')}
        </Text>
      )}
    </>
  );
});

export function NobodyFound() {
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const apps = useTypedSelector(AppsAvailabilitySelectors.items);
  const { isVisible, open, handleClose } = useModal();
  const invitation = invitationOf(member?.firstName, member?.vanity);

  return (
    <>
      <EmptyContent
        icon={<WhereAreMySponsorsDrawing size={140} />}
        title={t('noresulttitle')}
        description={t('nomemberfound')}
        isButtonDisplayed
        text={t('inviteaction')}
        label={TOUCH.INVITE_NON_MEMBER}
        onPress={open}
      />
      <BottomSheetShare
        isVisible={isVisible}
        setModalVisible={handleClose}
        title={t('inviteModalTitle')}
        appsAvailabilityItems={apps}
        currentUserLocale={locale}
        showCopyClipboardOption
        clipboardText={t('copyclipboardtext')}
        shareOptionObject={{ ...invitation, subject: BottomSheetShareT('emailRefereeObject') }}
      />
    </>
  );
}

const Greeting = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.greeting}>
    <IconMibbleMagnifyingGlass size={120} />
    <Text role="heading" size="h5" fontWeight={600} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

export function Welcome() {
  const isPending = useTypedSelector(isNewcomer);
  const stats = useTypedSelector(ReferralRequestStatsSelectors.stats);

  if (!isPending) {
    return (
      <Greeting title={t('initialstatetitle')}>
        <Text style={styles.text}>{t('initialstatetext')}</Text>
      </Greeting>
    );
  }
  return (
    <Greeting title={t('pendingMember.directoryTitle')}>
      {stats?.nbRemainingMotivatedRequests === 0 ? (
        <NoSponsorshipRequestLeft />
      ) : (
        <Text style={styles.text}>
          {t('pendingMember.directorySubtitle', { nbRequests: stats?.maxMotivatedRequests || 1 })}
        </Text>
      )}
    </Greeting>
  );
}

const styles = StyleSheet.create({
  greeting: { alignItems: 'center', gap: METRICS.SPACING_12 },
  title: { textAlign: 'center', color: COLORS.BLACK },
  text: { lineHeight: 22, textAlign: 'center', color: COLORS.PAPER_1 },
  hint: { marginTop: METRICS.SPACING_16 },
});
