import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { isVacationRental } from '@/core/isVacationRental';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { ConversationFlags } from '@/domain/messaging/model/Conversation';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import { ConversationStateTypeHelper, type StoredConversation } from '@/domain/messaging/store/MessagingState';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToBlockUserWebview } from '@/navigation/destinations/members';
import { navigateToClassifiedReviewWebview } from '@/navigation/destinations/reviews';
import type { icon } from '@/theme/icons/icon';
import { IconEditOutline, IconRemove, IconReport, IconTrashFilled } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { MenuList } from '@/ui/row/MenuList';
import { Screen } from '@/ui/screen/Screen';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useConversationDeletion } from '../useConversationDeletion';
import { useTenantProfileWidget } from '../widgets/TenantProfileWidget';
import { useOwnConversation } from '../widgets/useConversationBooking';
import { AdRow, ProfileRow } from './profileAndAdRows';
import { REPORT_REASONS, reportConversation, type ReportReason } from './reportConversation';
import { t } from './texts';

// The same in every language.
const TITLE = 'Détails';

const menuRow = (title: string, Icon: ReturnType<typeof icon>, color: string, onPress: () => unknown) => ({
  title,
  icon: <Icon size={METRICS.GRID_16} color={color} />,
  color,
  onPress,
});

export default function ConversationDetailsScreen() {
  const { conversation, isMyAd } = useOwnConversation();
  return (
    <Screen title={TITLE} scrolls={false}>
      {conversation && <Details conversation={conversation} isMyAd={isMyAd} />}
    </Screen>
  );
}

function Details({ conversation, isMyAd }: { conversation: StoredConversation; isMyAd: boolean }) {
  const { id, classified, correspondant, flags } = conversation;
  const { dispatch, getState } = useStore<RootState>();
  const [isReporting, setReporting] = useState(false);
  const askToDelete = useConversationDeletion(id, t);
  const isScouting = flags.includes(ConversationFlags.PRO_REAL_ESTATE_SCOUTING);
  const isOthersRental = isVacationRental(classified) && !isMyAd;

  const review = (classifiedId: string) =>
    dispatch(
      navigateToClassifiedReviewWebview({
        classifiedId,
        classifiedOwnerId: correspondant.uuid ?? '',
        shouldNavigateToSeeReview: true,
      }),
    );
  const block = () => dispatch(navigateToBlockUserWebview(correspondant));

  function report(reason: ReportReason) {
    const fullConversation = ConversationStateTypeHelper.toConversation(
      MessagingSelectors.conversationStateById(getState(), id),
    );
    if (fullConversation)
      dispatch(reportConversation(reason, fullConversation, CurrentUserSelectors.currentUser(getState())?.fullName));
    else logger.error('There is no conversation to report');
    setReporting(false);
  }

  const canBlock = !correspondant.isAnonymous && !isScouting && !isOthersRental;
  return (
    <>
      <MenuList
        header={
          <>
            <ProfileRow conversation={conversation} isScouting={isScouting} isPressable={!isOthersRental} />
            <TenantFileRow />
            {classified && <AdRow classified={classified} />}
          </>
        }
        rows={[
          'line',
          classified && menuRow(t('actions.review'), IconEditOutline, COLORS.BLACK, () => review(classified.id)),
          canBlock &&
            menuRow(
              t('actions.block', { correspondant: correspondant.fullName ?? '' }),
              IconRemove,
              COLORS.ERROR,
              block,
            ),
          !isScouting && menuRow(t('actions.report'), IconReport, COLORS.ERROR, () => setReporting(true)),
          menuRow(t('actions.delete'), IconTrashFilled, COLORS.ERROR, askToDelete),
        ]}
      />
      <BottomSheetActions
        isVisible={isReporting}
        onClose={() => setReporting(false)}
        title={t('reportConversationTitle')}
        items={REPORT_REASONS.map((reason) => ({
          label: reason.label,
          text: t(`reportConversationReason.${reason.text}`),
          action: () => report(reason),
        }))}
      />
    </>
  );
}

function TenantFileRow() {
  const hasTenantFiles = useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK_V1)?.isUsed;
  const { isDisplayable, component: Widget } = useTenantProfileWidget();
  if (!hasTenantFiles || !isDisplayable) return null;
  return (
    <View style={styles.widget}>
      <Widget displayType="maximized" onDisplayTypeChange={() => {}} />
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { paddingVertical: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24 },
});
