/*
 * Runs the review list and the answer sheet together on a real screen and store, with only the
 * server calls and the tracking replaced. `openReviews` fills the store, mounts both components
 * and hands back the controls of a server that stays silent until `answer` is called. That lets a
 * test act between a request and its response: press twice, reload the list or leave the sheet.
 * The checks then read the screen, the last request sent and the tracked events.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import type { User } from '@/core/member/User';
import type { ProItemStatus, ProProfileReview } from '@/domain/members/model/pro/ProProfileReview';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigationRef } from '@/navigation/navigationRef';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { requestReviewPage } from '../../store/profile/requestReviewPage';
import { proProfileSlice } from '../../store/proProfileSlice';
import { ProProfileAnswerModal } from './ProProfileAnswerModal';
import { ReviewsList } from './ReviewsList';
import { useAnswerSheet } from './useAnswerSheet';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => {
  // The relative dates in the expected texts depend on this instant: reviews created at 12:00 read
  // "2 minutes", and an answer from 7 June at 12:00 reads "3 jours".
  jest.useFakeTimers({ now: new Date('2024-06-10T12:02:00Z') });
  jest.clearAllMocks();
});

const profile = proProfileSlice.actions;
const proProfileId = 'p';
const ANSWERED_AT = '2024-06-07T12:00:00Z';
/**
 * Exactly ten characters, the space included, which is the shortest answer accepted;
 * `TEXT.slice(1)` has nine and must be refused.
 */
const TEXT = 'Dix lettre';
const REFUSED: ApiResponse = { ok: false, problem: 'CLIENT_ERROR', data: { detail: 'Interne' } };

/**
 * Without a status the review has no answer at all, whereas 'deleted' gives one that still carries
 * its old comment. The id doubles as the member id and, in `card`, as the end of the test id.
 */
const review = (id: string, status?: ProItemStatus): ProProfileReview => ({
  id,
  profileId: proProfileId,
  memberId: id,
  rating5: 4,
  comment: 'Parfait.',
  createdAt: '2024-06-10T12:00:00Z',
  dateOfExperience: '2024-03-15T12:00:00Z',
  status: 'published',
  user: { fullName: 'Paul Roy', verifiedAt: '2019-05-01T12:00:00Z' } as User,
  answer: status && { id: `to ${id}`, reviewId: id, comment: 'Merci beaucoup', createdAt: ANSWERED_AT, status },
});
/**
 * Three reviews exactly fill the list's limit of three, so each one is on screen and no link to
 * the rest appears.
 */
const REVIEWS = [review('bare'), review('answered', 'published'), review('erased', 'deleted')];
const listed = (reviews: ProProfileReview[]) =>
  profile.proProfileReviewListSuccess({ proProfileId, reviews, pagination: { page: 1, nextPage: 1 } });

const card = (id: string) => within(screen.getByTestId(`pro-review-${id}`));
const press = (name: string, around: Pick<typeof screen, 'getByRole'> = screen) =>
  act(async () => fireEvent.press(around.getByRole('button', { name })));
const field = () => screen.getByLabelText('Votre réponse');
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
/**
 * Drops the prefix that the answer events share, so 'update form viewed' and 'form viewed' tell a
 * changed answer from a first one.
 */
const events = () => jest.mocked(trackQvlEvent).mock.calls.map(([name]) => name.replace('pro - review answer ', ''));

async function openReviews({ isMyProfile = true, hasAnswers = true, held = listed(REVIEWS) as { type: string } } = {}) {
  // Resolvers of the requests still open, oldest first. `answer` shifts one off, so responses go
  // out in the order in which the requests were made.
  const waiting: ((answer: ApiResponse) => void)[] = [];
  // One mock stands for both endpoints, so `sent` and the call counts cover list requests as well
  // as answers.
  const server = jest.fn((_?: object) => new Promise<any>((answer) => waiting.push(answer)));
  function Page() {
    const { answerAction, answerSheet } = useAnswerSheet(proProfileId);
    return (
      <>
        <ReviewsList {...{ proProfileId, isMyProfile, answerAction }} />
        <ProProfileAnswerModal {...answerSheet} />
      </>
    );
  }
  const { dispatch, store } = await renderScreen('HELP', {
    clients: { platform: { postReviewAnswer: server, getProProfileReviewList: server } },
    rows: { screens: { HELP: () => ({ default: Page }) } },
    given: [
      FeatureFlagSlice.actions.setLocalFeatureFlag({
        featureId: NewFeaturesEnum.PRO_PROFILE_ANSWERS,
        value: hasAnswers,
      }),
      UserProfileSlice.actions.userProfileSuccess({ user: { uuid: 's', vanity: 's', fullName: 'Sophie Roy' } as User }),
      profile.profileProSuccess({ id: proProfileId, memberId: 's', reviewStats: { averageRating: 4, total: 4 } }),
      held,
    ],
  });
  const sent = () => server.mock.lastCall?.[0];
  // By default the server echoes the last request under the id 'new'. The default is worked out
  // when `answer` is called, so it picks up whatever was sent by then. With no request waiting,
  // the call throws.
  const answer = (response: ApiResponse = { ok: true, data: { ...sent(), id: 'new' } }) =>
    act(async () => waiting.shift()!(response));
  return { dispatch, store, server, sent, answer };
}

// The ends follow the order of `REVIEWS`. A deleted answer looks like none: the owner is offered
// 'Répondre' again and a visitor sees nothing. With the flag off, even the published answer
// disappears for both.
test.each([
  [true, true, ['Répondre', 'Votre réponse - Il y a 3 joursMerci beaucoupModifier', 'Répondre']],
  [false, true, ['', 'Réponse de Sophie Roy - Il y a 3 joursMerci beaucoup', '']],
  [true, false, ['', '', '']],
  [false, false, ['', '', '']],
])('for the owner: %s, with answers: %s, the reviews end in %j', async (isMyProfile, hasAnswers, ends) => {
  await openReviews({ isMyProfile, hasAnswers });
  REVIEWS.forEach(({ id }, index) => {
    // Text nodes are joined without spaces, so '20194' is the year 2019 followed by the rating 4.
    // The comment may occur more than once in the card, hence the `+` below. The closing `$` is
    // what proves that an empty end has nothing after the comment.
    const head = 'Paul RoyMembre QVL depuis 20194- 2 minutes - Prestation en 03/2024';
    expect(screen.getByTestId(`pro-review-${id}`)).toHaveTextContent(
      new RegExp(`^${head}(Parfait\\.)+${ends[index]}$`),
    );
  });
});

test('an old review without a rating or a month tells neither', async () => {
  // The dash straight after 2019 shows that no rating is drawn, and 'Parfait.' straight after the
  // minutes that no month is.
  await openReviews({
    held: listed([{ ...review('old'), rating5: undefined as never, dateOfExperience: null as never }]),
  });
  expect(screen.getByTestId('pro-review-old')).toHaveTextContent(/^Paul RoyMembre QVL depuis 2019- 2 minutesParfait\./);
});

test('a failed list offers a retry, and a fourth review the way to all', async () => {
  // The stats announce four reviews while the store holds none, which together with the failure
  // brings up the retry.
  const { dispatch, sent } = await openReviews({ held: profile.proProfileReviewListFailure({ proProfileId }) });
  await press('Réessayer');
  expect(sent()).toMatchObject({ page: 1, itemsPerPage: 5 });

  // The lists are put into the store directly, while the retried request is still unanswered.
  // Three reviews give no link; the fourth is held back and brings it.
  await dispatch(listed(REVIEWS));
  expect(screen.queryByText('Voir tout')).toBeNull();
  await dispatch(listed([...REVIEWS, review('fourth')]));
  expect(screen.queryByTestId('pro-review-fourth')).toBeNull();
  await press('Voir tout');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PRO_PROFILE_ALL_REVIEW_LIST',
    params: { proProfileId },
  });
});

// A first answer has no id and is dated now. A published one keeps its id and date. A deleted one
// offers its old text and keeps its date, but is sent without an id and, like a new answer, cannot
// be deleted; its events still count as an update.
test.each([
  ['bare', 'Répondre', '', undefined, '', expect.stringMatching(/^2024-06-10T.*\.\d{3}Z$/)],
  ['answered', 'Modifier', 'Merci beaucoup', 'to answered', 'update ', ANSWERED_AT],
  ['erased', 'Répondre', 'Merci beaucoup', undefined, 'update ', ANSWERED_AT],
])('the %s review is answered once, with ten letters at least', async (reviewId, link, old, id, kind, createdAt) => {
  const { server, answer } = await openReviews();
  await press(link, card(reviewId));
  expect(field()).toHaveDisplayValue(old);
  expect(!!screen.queryByText('Supprimer')).toBe(!!id);
  await type(TEXT.slice(1));
  await press('Valider');
  expect(server).not.toHaveBeenCalled();

  await type(TEXT);
  await press('Valider');
  // The first request is still open here, so this second press must not send another; the exact
  // list of calls below would show it.
  await press('Valider');
  expect(screen.queryByText('Supprimer')).toBeNull();
  expect(server.mock.calls).toEqual([[{ id, reviewId, comment: TEXT, status: 'published', createdAt }]]);
  expect(events()).toEqual([`${kind}form viewed`, `${kind}form submitted`]);

  // The echoed answer reaches the store, and `wait` gives the sheet time to close before the card
  // is checked.
  await answer();
  await wait();
  expect(screen.queryByText('Valider')).toBeNull();
  expect(card(reviewId).getByText(TEXT)).toBeOnTheScreen();
});

test('a refusal keeps the text, also over a reload of the list; a deletion needs none', async () => {
  const { answer, sent, dispatch } = await openReviews();
  // The general failure notice is found as a button, by part of its name.
  const notice = () => screen.queryByRole('button', { name: /Une erreur inconnue/ });
  await press('Modifier');
  await type(TEXT);
  await press('Valider');
  await answer(REFUSED);
  expect(notice()).toBeOnTheScreen();

  await press('Valider');
  // A violation on `comment` is shown as its own message in place of the general notice. The
  // reload that follows must wipe neither that message nor the typed text.
  await answer({ ...REFUSED, data: { detail: 'Refusé', violations: [{ propertyPath: 'comment', message: 'Non.' }] } });
  await dispatch(listed([review('answered', 'published')]));
  expect(screen.getByText('Non.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Une erreur est survenue/ })).toBeNull();
  expect(field()).toHaveDisplayValue(TEXT);

  // An empty field would be too short to submit, yet the deletion goes out with it. The echoed
  // status 'deleted' then turns the card back to 'Répondre'.
  await type('');
  await press('Supprimer');
  expect(sent()).toMatchObject({ id: 'to answered', comment: '', status: 'deleted' });
  await answer();
  await wait();
  expect(card('answered').getByText('Répondre')).toBeOnTheScreen();
});

// The deletion is sent before the list, so the first `answer` settles the deletion and the second
// the list. That list still holds the answer as published, as if read before the deletion, and
// must not bring 'Modifier' back.
test('an answer that is deleted while the list is read again stays deleted', async () => {
  const { answer, dispatch } = await openReviews();
  await press('Modifier');
  await press('Supprimer');
  await dispatch(requestReviewPage(proProfileId));
  await answer({ ok: true, data: { ...review('answered', 'deleted').answer } });
  await answer({ ok: true, data: REVIEWS });
  expect(screen.queryByText('Modifier')).toBeNull();
});

test('an open sheet keeps its answer and its text while the list is read again', async () => {
  const { sent, dispatch } = await openReviews();
  await press('Modifier');
  // Newer reviews have pushed it out of the first page.
  await dispatch(listed([review('bare')]));
  expect(field()).toHaveDisplayValue('Merci beaucoup');

  await type(TEXT);
  // Rebuilds the same review with another comment, as if the answer had been changed elsewhere.
  // What is typed in the open sheet wins over it, and the id of the answer is still known.
  const { answer, ...answered } = review('answered', 'published');
  await dispatch(listed([{ ...answered, answer: { ...answer!, comment: 'Écrit sur le site' } }]));
  await press('Valider');
  expect(sent()).toMatchObject({ id: 'to answered', comment: TEXT });
});

test('the late end of an answer neither closes another review’s sheet nor goes untold', async () => {
  const { answer, store } = await openReviews();
  // Leaves with the request still unanswered, so that its outcome arrives when the sheet is closed
  // or shows another review.
  async function sendAndLeave() {
    await type(TEXT);
    await press('Valider');
    await pressBack();
    await wait();
  }
  await press('Répondre', card('bare'));
  await sendAndLeave();
  await press('Répondre', card('erased'));
  // Settles the answer to 'bare' while the sheet is open on 'erased', which must stay open with
  // its own text.
  await answer();
  await wait();
  expect(field()).toHaveDisplayValue('Merci beaucoup');

  await sendAndLeave();
  // No sheet is open to show this refusal, so it goes to a toast, and the refused text is offered
  // again when the same review is reopened.
  await answer(REFUSED);
  expect(store.getState().Toast.messages).toMatchObject([{ text: 'Une erreur inconnue est survenue…' }]);
  await press('Répondre', card('erased'));
  expect(field()).toHaveDisplayValue(TEXT);
});
