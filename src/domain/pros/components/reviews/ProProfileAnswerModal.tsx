import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProItemStatus } from '@/domain/members/model/pro/ProProfileReview';
import { EXTERNAL_ERROR } from '@/forms/binding/EXTERNAL_ERROR';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { failureText } from '@/services/answers/failureText';
import { findProViolationByPropertyPath } from '@/services/answers/violations';
import { IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Accordion } from '@/ui/carousel/Accordion';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { ErrorNotification } from '@/ui/progress/ErrorNotification';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { proProfileReviewSelector as held, ProProfileReviewSlice } from '../../store/profile/ProProfileReviewSlice';
import { proModalT as t } from '../texts';
import type { ReviewToAnswer } from './ReviewItem';

const { PUBLISHED, DELETED } = ProItemStatus;

interface Props extends ReviewToAnswer {
  proProfileId: string;
  isVisible: boolean;
  onClose(): void;
}

/** A professional writes, changes or deletes their answer to a review. What they typed outlives a dismissal. */
export function ProProfileAnswerModal({ proProfileId, reviewId, userName, isVisible, onClose }: Props) {
  const dispatch = useDispatch();
  const answer = useTypedSelector((state) => held.currentReviewAnswer(state, proProfileId, reviewId));
  const status = useTypedSelector((state) => held.postAnswerStatus(state, proProfileId));
  const error = useTypedSelector((state) => held.postAnswerError(state, proProfileId));
  const isSending = status === 'PENDING';
  const standingId = answer?.status === DELETED ? undefined : answer?.id;

  const comment = answer?.comment ?? '';
  const form = useForm({ defaultValues: { reviewAnswerText: comment } });
  const { reset } = form;
  useEffect(() => reset({ reviewAnswerText: comment }), [reset, reviewId, standingId, comment]);

  const [hasNotice, setHasNotice] = useState(false);
  if (hasNotice && !isVisible) setHasNotice(false);

  const reportShown = useEffectEvent(() =>
    trackQvlEvent(answer?.id ? 'pro - review answer update form viewed' : 'pro - review answer form viewed'),
  );
  useEffect(() => {
    if (isVisible) reportShown();
  }, [isVisible]);

  // The status is the profile's: by the time it ends, the sheet may be closed, or open on another review.
  const sentFor = useRef<string>(undefined);
  function end(isRefused: boolean) {
    const sent = sentFor.current;
    sentFor.current = undefined;
    if (!sent) return;
    if (!isRefused) return sent === reviewId && onClose();

    const message = findProViolationByPropertyPath(error?.violations, 'comment')?.message;
    if (!isVisible || sent !== reviewId) {
      const text = failureText({ ...error, ...(message && { detail: message }) }, 'detail');
      dispatch(ToastSlice.actions.pushError({ message: { title: t('errorTitle'), text } }));
    } else if (message) form.setError('reviewAnswerText', { type: EXTERNAL_ERROR, message });
    else setHasNotice(true);
  }
  useOutcome(status, { resolved: () => end(false), rejected: () => end(true) });

  function send(newStatus: ProItemStatus) {
    if (sentFor.current) return;
    sentFor.current = reviewId;
    setHasNotice(false);
    if (newStatus === PUBLISHED) {
      trackQvlEvent(answer?.id ? 'pro - review answer update form submitted' : 'pro - review answer form submitted');
    }
    const reviewAnswer = {
      id: standingId,
      reviewId,
      comment: form.getValues('reviewAnswerText'),
      status: newStatus,
      createdAt: answer?.createdAt ?? new Date().toISOString(),
    };
    dispatch(ProProfileReviewSlice.actions.postReviewAnswerRequest({ reviewAnswer, proProfileId }));
  }

  const title = t('answerToTitle', { userName });
  return (
    <BottomSheetModal isVisible={isVisible} onClose={onClose} aria-label={title}>
      <View style={styles.clip}>
        <ErrorNotification
          isInSheet
          isVisible={hasNotice}
          title={t('errorTitle')}
          error={failureText(error, 'detail')}
          onClose={() => setHasNotice(false)}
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
            {!!standingId && (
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
