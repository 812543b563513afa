/*
 * Lets a guest ask about a rental and lets its host confirm or deny the dates asked for. A new
 * question passes all its checks before a conversation is opened and the message posted. Both
 * answers load the question through the same guard and end by closing it, which also clears the
 * flag on its conversation. Closed questions stay in the shared list but are no longer found as
 * open.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { findAd } from '@sandbox/ads/ads';
import { invite } from '@sandbox/bookings/bookingSteps';
import { dayAfter, daysUntil, inDays } from '@sandbox/calendars/calendars';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { isDay } from '@sandbox/kit/isDay';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { findMember } from '@sandbox/members/members';
import {
  demandReachable,
  findConversation,
  openConversation,
  postMessage,
  refusal,
  setFlag,
} from '@sandbox/messaging/conversations';
import { type Question, questions } from './questions';

const QUESTIONS = '/vacation/public/questions';

type Sent = Pick<Question, 'topic' | 'start' | 'end'> & { classifiedId: string; message: string };

const toWire = ({ id, conversationId, topic, start, end }: Question) => ({ id, conversationId, topic, start, end });

/**
 * A filter without a value matches everything: a request that gives only classifiedId is narrowed
 * by ad alone.
 */
const openQuestions = (wanted: Partial<Question>) =>
  questions.filter(
    (one) =>
      !one.isAnswered &&
      Object.entries(wanted).every(([field, value]) => !value || one[field as keyof Question] === value),
  );

/** The open question about dates that its host is answering. */
function askedQuestion(c: Context) {
  const member = signedIn(c);
  // A question on another topic gives the same 404 as an unknown id, since only dates can be
  // confirmed or denied.
  const question = questions.find(({ id, topic }) => id === c.req.param('id') && topic === 'calendar');
  const ad = findAd(question?.adUuid);
  if (!question || !ad) throw refusal(404, 'Cette question n’existe pas.');
  if (ad.owner.uuid !== member.uuid) throw refusal(403, 'Seul l’hôte peut répondre à cette question.');
  if (question.isAnswered) throw refusal(409, 'Vous avez déjà répondu à cette question.');
  return { question, ad };
}

function close(question: Question) {
  question.isAnswered = true;
  setFlag(findConversation(question.conversationId)!, 'vacation_question', false);
}

export default sandboxModule(({ services }) => {
  services.post(QUESTIONS, async (c) => {
    const { uuid: askerUuid } = signedIn(c);
    const { classifiedId, topic, message, start = null, end = null } = await bodyOf<Sent>(c);
    const ad = findAd(classifiedId);
    if (ad?.category !== 'vacations__rentals' || ad.status !== 'published') {
      throw refusal(404, 'Cette location n’est plus proposée.');
    }
    if (ad.owner.uuid === askerUuid) throw refusal(422, 'Cette location est la vôtre.');
    if (topic !== 'calendar' && topic !== 'other') throw refusal(422, 'Ce sujet n’existe pas.');
    if (!message) throw refusal(422, 'Votre message est vide.');
    if (message.length > 5000) throw refusal(422, 'Votre message dépasse 5000 caractères.');

    const isAboutDates = topic === 'calendar';
    // Yesterday still passes as the day of arrival, and a stay needs at least one night: the same
    // day for start and end fails.
    const isStay = isDay(start) && isDay(end) && inDays(-1) <= start && start < end;
    // A question on another topic may leave out both dates, but giving one of them makes a valid
    // pair compulsory.
    if ((isAboutDates || start || end) && !isStay) throw refusal(422, 'Ces dates ne sont pas valides.');
    // One guest has at most one open calendar question per ad, so closing it cannot clear the flag
    // of another that still waits.
    if (isAboutDates && openQuestions({ adUuid: ad.uuid, askerUuid, topic }).length) {
      throw refusal(409, 'Votre question précédente attend sa réponse.');
    }
    // This comes before the first write, so a refusal leaves no conversation or message behind.
    demandReachable(askerUuid, ad.owner.uuid);

    const conversation = openConversation({ between: [askerUuid, ad.owner.uuid], adUuid: ad.uuid });
    postMessage(conversation, askerUuid, { text: message });
    const question = {
      id: randomUUID(),
      adUuid: ad.uuid,
      askerUuid,
      conversationId: conversation.id,
      topic,
      start,
      end,
    };
    questions.push(question);
    if (isAboutDates) setFlag(conversation, 'vacation_question');
    return c.json(toWire(question), 201);
  });

  services.get(QUESTIONS, (c) => {
    const { uuid } = signedIn(c);
    const { memberFromId: askerUuid, topic, classifiedId: adUuid } = c.req.query();
    const found = openQuestions({ askerUuid, adUuid, topic: topic as Question['topic'] });
    // Whatever the query asks for, members see only the questions they asked and those about their
    // own ads.
    return c.json(found.filter((one) => [one.askerUuid, findAd(one.adUuid)?.owner.uuid].includes(uuid)).map(toWire));
  });

  services.post(`${QUESTIONS}/:id/confirm_calendar`, (c) => {
    const { question, ad } = askedQuestion(c);
    // Both dates are present because a calendar question is stored only with a valid stay.
    const [start, end] = [question.start!, question.end!];
    if (!daysUntil(ad, start, end).every(({ isAvailable }) => isAvailable)) {
      throw refusal(409, 'Ces dates ne sont plus disponibles.');
    }
    // The question holds the day of departure, while the booking ends on the day before: a stay
    // from the 10th to the 14th is sent as the 10th to the 13th. Closing comes afterwards, so the
    // question stays open if the invitation throws.
    const { uuid } = invite(ad, findMember(question.askerUuid)!, { startedAt: start, endedAt: dayAfter(end, -1) });
    close(question);
    return c.json({ booking: { bookingId: uuid } }, 201);
  });

  services.post(`${QUESTIONS}/:id/deny_calendar`, (c) => {
    const { question } = askedQuestion(c);
    close(question);
    return c.json(toWire(question));
  });
});
