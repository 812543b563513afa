import { by, every, firstFor, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { askerKeyOf, AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import { FileViewSlice } from '@/domain/messaging/store/FileViewSlice';
import { ScoutingConversationSlice } from '@/domain/messaging/store/ScoutingConversationSlice';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import { askQuestion, confirmCalendar, denyCalendar, getQuestions } from './AskQuestion/questionTasks';
import { cacheRemoteFileAndView } from './attachments/cacheRemoteFileAndView';
import { createScoutingConversation } from './Scouting/createScoutingConversation';
import { refreshBookings } from './widgets/refreshBookings';

const questions = AskQuestionSlice.actions;
const scouting = ScoutingConversationSlice.actions;

const perAd = by('classifiedId');
const perQuestion = by('questionId');
const perAsker = ({ payload }: ReturnType<typeof questions.getQuestionsRequest>) => askerKeyOf(payload);

export const messagingFeature = feature({
  bindings: [
    every(FileViewSlice.actions.viewFile, cacheRemoteFileAndView, 'bare'),

    latestFor(questions.askQuestionRequest, perAd, askQuestion, 'platform'),
    latestFor(questions.getQuestionsRequest, perAsker, getQuestions, 'platform'),
    // The service takes one answer: a second press would only bring its refusal.
    firstFor(questions.confirmCalendar, perQuestion, confirmCalendar, 'platform'),
    firstFor(questions.denyCalendar, perQuestion, denyCalendar, 'platform'),
    latestFor(scouting.createScoutingConversationRequest, perAd, createScoutingConversation, 'platform'),
    every(realtimeActions.updateFlags, refreshBookings),
  ],
  hosts: { RLX_CONTACT_MEMBER_FUNNEL: () => import('./AskQuestion/AskQuestionFlow') },
  screens: {
    CONVERSATION_LIST_SCREEN: () => import('./ConversationList/ConversationListScreen'),
    CONVERSATION_SCREEN: () => import('./Conversation/ConversationScreen'),
    CONVERSATION_DETAILS_SCREEN: () => import('./ConversationDetails/ConversationDetailsScreen'),
    RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION: () => import('./AskQuestion/IntroductionScreen'),
    RLX_CONTACT_MEMBER_FUNNEL__FORM: () => import('./AskQuestion/AskQuestionFormScreen'),
    SCOUTING_SCREEN: () => import('./Scouting/ScoutingScreen'),
    CONTACT_MEMBER: () => import('./ContactPages/MessageContactScreenWebView'),
    CONTACT_MEMBER_CLASSIFIED: () => import('./ContactPages/MessageClassifiedScreenWebView'),
  },
});
