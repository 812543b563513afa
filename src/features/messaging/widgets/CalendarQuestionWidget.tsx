import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AskQuestionSelectors, AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import { formatPeriodAsPair } from '@/i18n/dates/formatPeriod';
import { navigateToEditClassifiedCalendarWebview } from '@/navigation/destinations/classifiedManagement';
import { ConversationWidget, type WidgetProps } from './ConversationWidget';
import { conversationScreenT as t } from './texts';
import { useOwnConversation } from './useConversationBooking';
import { PrimaryWidgetButton, SecondaryWidgetButton } from './widgetButtons';

const { getQuestionsRequest, confirmCalendar, denyCalendar } = AskQuestionSlice.actions;

/** Asks the host whether the dates that a guest has asked about are free. It lives as long as the conversation's flag. */
export function CalendarQuestionWidget(frame: WidgetProps) {
  const dispatch = useDispatch();
  const { conversationId = '', conversation } = useOwnConversation();
  const classifiedId = conversation?.classified?.id;
  const { uuid: memberId = '', firstName: name = '' } = conversation?.correspondant ?? {};
  const question = useTypedSelector((state) => AskQuestionSelectors.selectByConversationId(state, conversationId));
  const isConfirming =
    useTypedSelector((state) => AskQuestionSelectors.selectConfirmCalendarStatus(state, question?.id)) ===
    StatusType.PENDING;

  useEffect(() => {
    if (classifiedId) dispatch(getQuestionsRequest({ classifiedId, memberId, topic: 'calendar' }));
  }, [dispatch, classifiedId, memberId]);

  if (!question) return null;
  const questionId = question.id;
  const [start, end] = [question.period.start ?? '', question.period.end ?? ''];
  const [dateFrom, dateEnd] = formatPeriodAsPair(start, end);

  function deny() {
    if (!classifiedId || isConfirming) return;
    dispatch(denyCalendar({ questionId }));
    dispatch(navigateToEditClassifiedCalendarWebview({ classifiedId, selectedPeriod: { start, end } }));
  }

  return (
    <ConversationWidget
      {...frame}
      text={t('systemMessage.confirmAvailabilities.text', { name, dateFrom, dateEnd })}
      actionComponent={() => (
        <>
          <PrimaryWidgetButton
            text={t('systemMessage.confirmAvailabilities.actions.confirm')}
            isLoading={isConfirming}
            isDisabled={isConfirming}
            onPress={() => dispatch(confirmCalendar({ questionId }))}
          />
          <SecondaryWidgetButton text={t('systemMessage.confirmAvailabilities.actions.unavailable')} onPress={deny} />
        </>
      )}
    />
  );
}
