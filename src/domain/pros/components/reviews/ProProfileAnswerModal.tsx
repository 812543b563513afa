/*
 * Runs the sheet in which a professional publishes, changes or deletes an answer. The answer is
 * read from the store's reviews, or from the props when it is not found there, and fills a form
 * that lives on between openings. Confirming checks the form and dispatches a request; its outcome
 * returns as an observed success or failure action. Requests and outcomes are matched by review id
 * through a shared set, because the same component may meanwhile be closed or show another review.
 */
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import type { RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProItemStatus } from '@/domain/members/model/pro/ProProfileReview';
import { EXTERNAL_ERROR } from '@/forms/binding/EXTERNAL_ERROR';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { tellFailure } from '@/services/answers/askAndTell';
import { failureText } from '@/services/answers/failureText';
import { findProViolationByPropertyPath } from '@/services/answers/violations';
import { IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Accordion } from '@/ui/carousel/Accordion';
import { ErrorNotification } from '@/ui/progress/ErrorNotification';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import {
  answerToast,
  proProfileReviewSelector,
  ProProfileReviewSlice,
} from '../../store/profile/ProProfileReviewSlice';
import { proModalT as t } from '../texts';
import type { ReviewToAnswer } from './ReviewItem';

const { PUBLISHED, DELETED } = ProItemStatus;
const { postReviewAnswerRequest, postReviewAnswerSuccess, postReviewAnswerFailure } = ProProfileReviewSlice.actions;

/**
 * The review id may change while the component stays mounted, so nothing kept in refs or in the
 * form may be taken to belong to the current review.
 */
interface Props extends ReviewToAnswer {
  proProfileId: string;
  isVisible: boolean;
  onClose(): void;
}

/** A professional writes, changes or deletes their answer to a review. What they typed outlives a dismissal. */
export function ProProfileAnswerModal({ proProfileId, reviewId, userName, isVisible, onClose, ...opened }: Props) {
  const dispatch = useDispatch();
  // The store itself is needed besides the selectors: send has to read the status at the moment of
  // the press, not the one from the last render.
  const store = useStore<RootState>();
  const listedAnswer = useTypedSelector((state) =>
    proProfileReviewSelector.currentReviewAnswer(state, proProfileId, reviewId),
  );
  // The list is read again as its screen opens, and newer reviews may push this one out of its first page.
  const answer = listedAnswer ?? opened.answer;
  // Used both for rendering and inside send, so the disabled button and the guard go by the same
  // status.
  const selectIsSending = (state: RootState) =>
    proProfileReviewSelector.postAnswerStatus(state, proProfileId, reviewId) === 'PENDING';
  const isSending = useTypedSelector(selectIsSending);
  // A deleted answer gives no id. The next text is then sent as a new answer, and the erase button
  // is not offered.
  const currentAnswerId = answer?.status === DELETED ? undefined : answer?.id;

  const comment = answer?.comment ?? '';
  // Default values count only on the first render; answers that come later reach the field through
  // the reset in fill.
  const form = useForm({ defaultValues: { reviewAnswerText: comment } });
  // The review whose text the field was last filled for. It is undefined at first, so the first
  // fill always resets the form.
  const filledId = useRef<string>(undefined);
  // Typed text is kept only if the sheet is visible, still on the same review, and the field
  // differs from its default. Moving from review 'a' to 'b' therefore always loads the text of
  // 'b'.
  const fill = useEffectEvent(() => {
    // One that was written on the site may come while the member types.
    const isTyping = isVisible && filledId.current === reviewId && form.getFieldState('reviewAnswerText').isDirty;
    // The reset also makes this text the new default, so the dirty state is measured against it
    // from here on.
    if (!isTyping) form.reset({ reviewAnswerText: comment });
    filledId.current = reviewId;
  });
  // Visibility is not among the dependencies: closing and reopening on the same review runs
  // nothing, and that is how a draft survives.
  useEffect(() => fill(), [reviewId, currentAnswerId, comment]);

  // The text stays while the notice slides away.
  const [notice, setNotice] = useState({ text: '', isVisible: false });
  const hideNotice = () => setNotice((now) => ({ ...now, isVisible: false }));
  // Set during render, so a reopened sheet does not start with an old notice. The flag is false on
  // the next pass, which ends the repetition.
  if (notice.isVisible && !isVisible) hideNotice();

  // Reads the latest answer without depending on it, so a view is tracked once per opening and not
  // again when the answer changes.
  const reportShown = useEffectEvent(() =>
    trackQvlEvent(answer?.id ? 'pro - review answer update form viewed' : 'pro - review answer form viewed'),
  );
  useEffect(() => {
    if (isVisible) reportShown();
  }, [isVisible]);

  // By the time of an outcome, the sheet may be closed, or open on another review.
  const awaitedIds = useRef(new Set<string>());
  // Deleting from the set tells whether this sheet sent the request and crosses it off in one
  // step. If 'a' was sent and the sheet now shows 'b', 'a' is crossed off but 'b' stays open.
  useActionObserver(postReviewAnswerSuccess, ({ payload: { reviewAnswer } }) => {
    if (awaitedIds.current.delete(reviewAnswer.reviewId) && reviewAnswer.reviewId === reviewId) onClose();
  });
  // A refusal takes one of three ways: a toast if the sheet is closed or on another review, a
  // message under the field if the comment was refused, and otherwise the notice inside the sheet.
  useActionObserver(postReviewAnswerFailure, ({ payload: { reviewId: refusedId, error } }) => {
    if (!awaitedIds.current.delete(refusedId)) return;
    const message = findProViolationByPropertyPath(error?.violations, 'comment')?.message;
    if (!isVisible || refusedId !== reviewId) {
      // The message about the comment is more exact, so it goes before the general detail.
      const problem = { title: t('errorTitle'), detail: message ?? error?.detail };
      dispatch(tellFailure({ toast: answerToast(refusedId) }, problem));
    } else if (message) form.setError('reviewAnswerText', { type: EXTERNAL_ERROR, message });
    else setNotice({ text: failureText(error, 'detail'), isVisible: true });
  });

  // Serves both publishing and deleting. Only the confirm button goes through handleSubmit, so a
  // deletion is not held back by the text rules, though it sends along whatever the field
  // contains.
  function send(newStatus: ProItemStatus) {
    // Rules are checked asynchronously: two quick presses both pass them before the button is disabled.
    if (selectIsSending(store.getState())) return;
    // Noted before the dispatch, since an outcome whose id is not in the set is ignored.
    awaitedIds.current.add(reviewId);
    hideNotice();
    // Only publishing is tracked here; an answer that already has an id counts as an update.
    if (newStatus === PUBLISHED) {
      trackQvlEvent(answer?.id ? 'pro - review answer update form submitted' : 'pro - review answer form submitted');
    }
    // An existing answer keeps its id and creation date. A first one goes without an id and takes
    // the current time as an ISO string.
    const reviewAnswer = {
      id: currentAnswerId,
      reviewId,
      comment: form.getValues('reviewAnswerText'),
      status: newStatus,
      createdAt: answer?.createdAt ?? new Date().toISOString(),
    };
    dispatch(postReviewAnswerRequest({ reviewAnswer, proProfileId }));
  }

  // Serves as the visible heading and as the sheet's accessible name.
  const title = t('answerToTitle', { userName });
  return (
    <BottomSheetModal isVisible={isVisible} onClose={onClose} aria-label={title}>
      <View style={styles.clip}>
        <ErrorNotification
          isInSheet
          isVisible={notice.isVisible}
          title={t('errorTitle')}
          error={notice.text}
          onClose={hideNotice}
        />
        <View style={styles.content}>
          <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
            {title}
          </Text>
          <Accordion label={t('answerTooltip.label')} hitSlop={METRICS.SPACING_12} contentStyle={styles.advice}>
            <Text size="small" style={styles.adviceText}>
              {t('answerTooltip.content')}
            </Text>
          </Accordion>
          <TextField
            form={form}
            name="reviewAnswerText"
            rules={rules.reviewAnswerText}
            label={t('yourAnswer')}
            placeholder={t('answerPlaceholder')}
            multiline
            keepsMessageRoom
            RNtextInputStyle={styles.field}
          />
          <View>
            <FullWidthButton
              text={t('confirm')}
              label="CONFIRM_REVIEW_RESPONSE"
              isLoading={isSending}
              isDisabled={isSending}
              onPress={() => form.handleSubmit(() => send(PUBLISHED))()}
            />
            {!!currentAnswerId && (
              // Its room stays during a request, or the sheet would jump.
              <View style={styles.eraseRoom}>
                {!isSending && (
                  <TrackedTouchableOpacity onPress={() => send(DELETED)} style={styles.erase}>
                    <IconTrash size={18} color={COLORS.ERROR} />
                    <Text fontWeight={600} style={styles.eraseText}>
                      {t('erase')}
                    </Text>
                  </TrackedTouchableOpacity>
                )}
              </View>
            )}
          </View>
        </View>
      </View>
    </BottomSheetModal>
  );
}

/**
 * The erase button and the room around it share the minimum GRID_44; they have to change together
 * for the sheet to keep its height during a request.
 */
const styles = StyleSheet.create({
  // The notice waits above the top edge.
  clip: { overflow: 'hidden' },
  content: { gap: METRICS.SPACING_24, padding: METRICS.SPACING_24 },
  // Tall enough for the notice to cover it and nothing else.
  title: { minHeight: METRICS.GRID_40, lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  advice: { paddingTop: METRICS.SPACING_8 },
  adviceText: { lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
  field: { minHeight: 80, maxHeight: 160 },
  eraseRoom: { minHeight: METRICS.GRID_44, marginTop: METRICS.SPACING_12 },
  erase: {
    minHeight: METRICS.GRID_44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_8,
  },
  eraseText: { color: COLORS.ERROR },
});
