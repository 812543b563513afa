import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ReviewCard } from '@/domain/reviews/components/ReviewCard';
import { ReviewsSelectors, ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useLeave } from '@/ui/hooks/useLeave';
import { Screen } from '@/ui/screen/Screen';
import { t } from './texts';

const { replyReview, replyReviewSuccess, replyReviewResetStatus } = ReviewsSlice.actions;

/** The member who received a review answers it, once and in public. */
export default function ReplyReviewScreen() {
  const dispatch = useDispatch();
  const leave = useLeave();
  const { review, memberToId } = useNavigation<'REPLY_REVIEW_SCREEN'>().state.params!;
  const user = useTypedSelector(CurrentUserSelectors.currentUser);
  const selectIsSending = (state: RootState) => ReviewsSelectors.isReplying(state, review.id);
  const isSending = useTypedSelector(selectIsSending);
  const form = useForm({ reValidateMode: 'onSubmit', defaultValues: { text: '' } });

  useActionObserver(replyReviewSuccess, ({ payload }) => {
    // A reply outlives its screen: this may be the late answer to another.
    if (payload.review.id !== review.id) return;
    leave(NavigationActions.back());
    dispatch(replyReviewResetStatus());
  });

  const send = submitOnce(form, selectIsSending, ({ text }) =>
    dispatch(replyReview({ id: review.id, text, memberToId })),
  );
  const { firstName: name, gender = 'other' } = review.memberFrom;

  return (
    <Screen title={t('title')}>
      <TextField
        form={form}
        name="text"
        rules={rules.reviewText}
        aria-label={t('title')}
        placeholder={t('placeholder', { name, gender })}
        helpText={t('helpText')}
        multiline
        scrollEnabled={false}
        editable={!isSending}
        onChangeText={() => form.clearErrors()}
        RNtextInputStyle={styles.text}
      />
      <FullWidthButton
        text={t('submit')}
        isLoading={isSending}
        isDisabled={isSending}
        onPress={() => send()}
        style={styles.button}
      />
      <ReviewCard
        review={review}
        recipient={normalizePerson({ user })}
        shouldShowReplyAction={false}
        isFoldable={false}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { minHeight: 100 },
  button: { marginTop: METRICS.SPACING_24, marginBottom: METRICS.SPACING_40 },
});
