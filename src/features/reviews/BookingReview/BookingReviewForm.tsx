import { useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { type ScrollView, StyleSheet, type View } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ReviewStarRating } from '@/domain/reviews/components/ReviewStarRating';
import { ReviewCategory, ReviewMemberType, type ReviewQuestions } from '@/domain/reviews/model/Review';
import { ReviewsSelectors, ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import type { RouteParams } from '@/navigation/RouteParams';
import { Keyboard } from '@/platform/input/Keyboard';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { AvatarAdImageCombo } from '@/ui/avatar/AvatarAdImageCombo';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { AppImage } from '@/ui/image/AppImage';
import { Column } from '@/ui/layout/Column';
import { contentViewOf } from '@/ui/layout/contentViewOf';
import { getBookingRatingLabel } from '@/ui/rating/ratingWords';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useModal } from '@/ui/sheet/useModal';
import { ClickableText } from '@/ui/text/ClickableText';
import { HowToModal } from './HowToModal';
import { FormTitle, HelpOrErrorInput, Question } from './Question';
import { type ReviewValues, toAnsweredQuestions } from './reviewValues';
import { type Stay, STAY_TRACKING } from './Stay';
import { t } from './texts';

const PICTURE_SIZE = 80;
/** The bar lies over the top of the page. */
const ROOM_ABOVE_QUESTION = DEFAULT_HEADER_HEIGHT + METRICS.SPACING_24;

interface Props extends Pick<RouteParams['ADD_BOOKING_REVIEW_SCREEN'], 'trackingParams'> {
  stay: Stay;
  questions: ReviewQuestions;
  initialRating?: number;
}

export function BookingReviewForm({ stay, questions, initialRating = 5, trackingParams }: Props) {
  const { booking, role, reviewedUser } = stay;
  const dispatch = useDispatch();
  const selectIsSending = (state: RootState) => ReviewsSelectors.isSending(state, booking.uuid);
  const isSending = useTypedSelector(selectIsSending);
  const form = useForm<ReviewValues>({
    reValidateMode: 'onSubmit',
    defaultValues: { rating: initialRating, text: '', answers: {} },
  });
  const rating = useWatch({ control: form.control, name: 'rating' });
  const adviceSheet = useModal();
  const scrollViewRef = useRef<ScrollView>(null);

  function scrollToQuestion(question: View) {
    const content = contentViewOf(scrollViewRef.current);
    if (content)
      question.measureLayout(content, (_, y) => scrollViewRef.current?.scrollTo({ y: y - ROOM_ABOVE_QUESTION }));
  }

  const isTenant = role === ReviewMemberType.TENANT;
  const side = isTenant ? 'tenantReviewing' : 'ownerReviewing';
  const { firstName = '', fullName = '' } = reviewedUser ?? {};
  const tracking = { member_type: role, ...STAY_TRACKING };
  useTrackShown('reviews - create review page viewed', tracking, 'focus');

  function rate(stars: number) {
    trackQvlEvent('reviews - stars clicked', STAY_TRACKING);
    form.setValue('rating', stars);
  }

  function showAdvice() {
    adviceSheet.open();
    trackQvlEvent('reviews - public review advice  clicked', STAY_TRACKING);
  }

  function send({ text, answers: chosen }: ReviewValues) {
    const answers = toAnsweredQuestions(chosen);
    const review = { unicityId: booking.uuid, category: ReviewCategory.BOOKING, rating, text };
    dispatch(ReviewsSlice.actions.sendReview({ ...review, ...(answers && { answers }) }));
  }

  function submit() {
    Keyboard.dismiss();
    trackQvlEvent('reviews - validate clicked', { ...tracking, ...trackingParams });
    void submitOnce(form, selectIsSending, send)();
  }

  const renderQuestions = (group: keyof ReviewQuestions) =>
    questions[group]?.map((one) => (
      <Question key={one.id} form={form} question={one} recipientName={firstName} onRefused={scrollToQuestion} />
    ));
  const imageUrl = booking.classified?.imageUrl;
  const adPicture = imageUrl ? { uri: imageUrl } : undefined;

  return (
    <Screen
      title={t(`${side}.screenTitle`)}
      scrolls={false}
      footer={
        <FullWidthButton
          text={t('submitButton')}
          isLoading={isSending}
          isDisabled={isSending || !rating}
          onPress={submit}
        />
      }
      over={
        <HowToModal isTenantReviewing={isTenant} isVisible={adviceSheet.isVisible} onClose={adviceSheet.handleClose} />
      }
    >
      <ScreenScrollView ref={scrollViewRef}>
        <Column gap={METRICS.SPACING_32}>
          <Column gap={METRICS.SPACING_16}>
            {isTenant ? (
              adPicture && <AppImage source={adPicture} style={styles.picture} />
            ) : (
              <AvatarAdImageCombo
                size={PICTURE_SIZE}
                person={normalizePerson({ user: reviewedUser })}
                classifiedImage={adPicture}
              />
            )}
            <FormTitle>{t(`${side}.starsRating.title`, { name: isTenant ? fullName : firstName })}</FormTitle>
            <ReviewStarRating
              isEditable
              value={rating}
              onChange={rate}
              starSize={48}
              getRatingLabelFunction={isTenant ? getBookingRatingLabel : undefined}
            />
          </Column>
          {!isTenant && (
            <InfoCard title={t('ownerReviewing.infoCard.title')} text={t('ownerReviewing.infoCard.body')} />
          )}
          {renderQuestions('house')}
          {!isTenant && renderQuestions('member')}
          <Column gap={METRICS.SPACING_12}>
            <FormTitle>{t(`${side}.reviewField.title`)}</FormTitle>
            <TextField
              form={form}
              name="text"
              rules={rules.reviewText}
              as={HelpOrErrorInput}
              aria-label={t(`${side}.reviewField.title`)}
              placeholder={t(`${side}.reviewField.placeholder`, { name: firstName })}
              helpText={t(`${side}.reviewField.helpText`)}
              multiline
              scrollEnabled={false}
              editable={!isSending}
              onChangeText={() => form.clearErrors('text')}
              onFocus={() => trackQvlEvent('reviews - public review text area clicked', STAY_TRACKING)}
              RNtextInputStyle={styles.text}
            />
            <ClickableText fontWeight={600} onPress={showAdvice} style={styles.link}>
              {t('howToLink')}
            </ClickableText>
          </Column>
          {isTenant && renderQuestions('member')}
        </Column>
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 10, backgroundColor: COLORS.GREY_1 },
  text: { minHeight: 100 },
  link: { alignSelf: 'flex-start', lineHeight: 24, color: COLORS.BRAND },
});
