import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProItemStatus } from '@/domain/members/model/pro/ProProfileReview';
import { proTradeTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileReviewSelector, ProProfileReviewSlice } from '@/domain/pros/store/profile/ProProfileReviewSlice';
import { Field } from '@/forms/binding/Field';
import { TextField } from '@/forms/binding/TextField';
import { useServerViolations } from '@/forms/binding/useServerViolations';
import { rules } from '@/forms/rules/rules';
import { NavigationActions } from '@/navigation/actions';
import { IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { Column } from '@/ui/layout/Column';
import { ProProfileRatings } from '@/ui/rating/ProProfileRatings';
import { Screen } from '@/ui/screen/Screen';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { MonthYear } from './MonthYear';
import { t } from './texts';

const { PUBLISHED, DELETED } = ProItemStatus;
const DEFAULT_RATING = 4;

export function ProReviewForm({ proProfileId }: { proProfileId: string }) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const leave = useLeave();
  const { proProfile, profile: owner } = useTypedSelector((state) =>
    profileProSelectors.completeProProfileByProfileId(state, proProfileId),
  );
  const review = useTypedSelector((state) => proProfileReviewSelector.currentUserProProfileReview(state, proProfileId));
  const status = useTypedSelector((state) => proProfileReviewSelector.postStatus(state, proProfileId));
  const error = useTypedSelector((state) => proProfileReviewSelector.postError(state, proProfileId));
  const isSending = status === 'PENDING';
  const isCurrentReviewDeleted = review?.status === DELETED;

  const [openedAt] = useState(() => new Date().toISOString());
  const form = useForm({
    values: {
      ratingRate: review?.rating5 || DEFAULT_RATING,
      ratingText: review?.comment ?? '',
      ratingDate: review?.dateOfExperience || openedAt,
    },
    resetOptions: { keepDirtyValues: true },
  });

  // The end of a post from an earlier visit neither closes this one nor puts its errors here.
  const [hasSent, setHasSent] = useState(false);
  const fieldNames = { comment: 'ratingText', dateOfExperience: 'ratingDate' } as const;
  useServerViolations(form, hasSent ? error?.violations : undefined, fieldNames);
  useOutcome(status, { resolved: () => hasSent && leave(NavigationActions.back()) });

  const tracking = { id_pro: proProfileId, ...proTradeTracking(proProfile) };
  useTrackShown('pro - review form viewed', { button_page_origin: review ? 'update' : 'add', ...tracking });

  function send(newStatus: ProItemStatus) {
    // Rules are checked asynchronously: two quick presses both pass them before the button is disabled.
    if (proProfileReviewSelector.postStatus(store.getState(), proProfileId) === 'PENDING') return;
    if (newStatus === DELETED) trackQvlEvent('pro - review delete submitted');
    else if (!review?.id) trackQvlEvent('pro - review form submitted', tracking);

    const { ratingRate, ratingText, ratingDate } = form.getValues();
    const newReview = {
      id: review?.id,
      profileId: proProfileId,
      rating5: ratingRate,
      comment: ratingText,
      dateOfExperience: new Date(ratingDate).toISOString(),
      createdAt: new Date().toISOString(),
      status: newStatus,
    };
    setHasSent(true);
    dispatch(ProProfileReviewSlice.actions.postReviewProProfile({ review: newReview, isCurrentReviewDeleted }));
  }

  // Its owner's record may have failed to load.
  const name = owner?.firstName;
  return (
    <Screen title={name ? t('title', { profileUsername: name }) : t('namelessTitle')}>
      <Column gap={METRICS.SPACING_16}>
        <Text size="small" fontWeight={600} style={styles.label}>
          {t('rating')}
        </Text>
        <Field form={form} name="ratingRate">
          {({ value, onChange }) => <ProProfileRatings isEditable value={value} onChange={onChange} textSize={18} />}
        </Field>
        <TextField
          form={form}
          name="ratingText"
          rules={rules.ratingText}
          label={t('comment')}
          placeholder={name ? t('placeholder', { userName: name }) : t('namelessPlaceholder')}
          multiline
          scrollEnabled={false}
          keepsMessageRoom
          editable={!isSending}
          style={styles.comment}
          RNtextInputStyle={styles.text}
        />
        <Field form={form} name="ratingDate" rules={rules.ratingDate}>
          {({ value, onChange, errorText }) => <MonthYear label={t('date')} {...{ value, onChange, errorText }} />}
        </Field>
        <FullWidthButton
          text={t('confirm')}
          label={TOUCH.CONFIRM_REVIEW}
          isLoading={isSending}
          isDisabled={isSending}
          onPress={() => form.handleSubmit(() => send(PUBLISHED))()}
        />
        {!!review?.id && !isCurrentReviewDeleted && (
          <TrackedTouchableOpacity disabled={isSending} onPress={() => send(DELETED)} style={styles.remove}>
            <IconTrash size={16} color={COLORS.ERROR} />
            <Text fontWeight={600} style={styles.removeText}>
              {t('delete')}
            </Text>
          </TrackedTouchableOpacity>
        )}
      </Column>
    </Screen>
  );
}

const styles = StyleSheet.create({
  label: { color: COLORS.GREY_3 },
  comment: { marginTop: METRICS.SPACING_16 },
  text: { minHeight: 80 },
  remove: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    padding: METRICS.SPACING_12,
  },
  removeText: { color: COLORS.ERROR },
});
