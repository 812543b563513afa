/*
 * Asks why an ad is being withdrawn and takes it offline. The ad comes from the removal state in
 * the store, where it has to be put before this screen opens, and the frame clears it on closing.
 * The button dispatches a request and does not wait for it: the status in that same state shows
 * the progress and, once resolved, makes the screen leave.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedRemoveSelectors, ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { unpublishT as t } from '@/domain/classified/tasks/texts';
import { RadioButtonGroup } from '@/forms/choice/RadioButtonGroup';
import { TextInput } from '@/forms/text/TextInput';
import { NavigationActions } from '@/navigation/actions';
import { replaceToDonateAction } from '@/navigation/destinations/classifiedManagement';
import { Keyboard } from '@/platform/input/Keyboard';
import { IconFolder } from '@/theme/icons/icons';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Notice } from '@/ui/sheet/Notice';
import { RemovalScreen } from '../RemovalScreen';

/**
 * These strings are sent to analytics as they stand, so changing one changes what is reported.
 */
const AdRemovedReason = {
  FOUND_INSIDE: 'foundinside',
  FOUND_OUTSIDE: 'foundoutside',
  PAUSED: 'paused',
  OTHER: 'other',
} as const;
/**
 * Shares its name with the object above, so the same word serves as a value and as the union of
 * its four strings.
 */
type AdRemovedReason = (typeof AdRemovedReason)[keyof typeof AdRemovedReason];

/**
 * Pairs each reason with the key of its text, in the order of the radio buttons.
 */
const CHOICES = [
  [AdRemovedReason.FOUND_INSIDE, 'options.sellWithQVL'],
  [AdRemovedReason.FOUND_OUTSIDE, 'options.sellWithoutQVL'],
  [AdRemovedReason.PAUSED, 'options.pause'],
  [AdRemovedReason.OTHER, 'options.other'],
] as const;

/** Takes the held ad offline. The reason goes to analytics alone, and the comment nowhere. */
export default function ClassifiedUnpublishScreen() {
  const dispatch = useDispatch();
  const leave = useLeave();
  const classified = useTypedSelector(ClassifiedRemoveSelectors.classified);
  const status = useTypedSelector(ClassifiedRemoveSelectors.statusType);
  const isFetching = useTypedSelector(ClassifiedRemoveSelectors.isFetching);
  // A reason is chosen from the start, so the button can be used without touching the choices.
  const [reason, setReason] = useState<AdRemovedReason>(AdRemovedReason.FOUND_INSIDE);
  // Lives here and not in the input, so a typed comment survives a switch to another reason and
  // back.
  const [comment, setComment] = useState('');
  const asksComment = reason === AdRemovedReason.OTHER;

  // Only success is handled here. After a failure the form keeps its choices, and the button works
  // again once the fetching has ended.
  useOutcome(status, {
    resolved() {
      // Both conditions must hold. A professional's property for sale goes back, while a
      // professional's rental or an individual's sale goes on to the donation screen.
      const isProSale = classified?.ownerType === OwnerTypes.PRO && classified.category === CategoryEnum.REALESTATE_BUY;
      leave(isProSale ? NavigationActions.back() : replaceToDonateAction());
    },
  });

  function unpublish() {
    Keyboard.dismiss();
    // Without a held ad there is nothing to take offline, so neither the request nor the event is
    // sent.
    if (!classified) return;
    // The event below goes out on the press, before the outcome is known, so trying again after a
    // failure sends another one.
    dispatch(ClassifiedRemoveSlice.actions.unpublishClassifiedRequest({ classified }));
    trackQvlEvent('ad - ad removed', {
      ad_category: classified.category,
      ad_type: classified.type,
      ad_reason_removed: reason,
    });
  }

  // The button also stays disabled once the status is resolved, which prevents a second request in
  // the moment before the screen leaves. For the reason 'other' it waits for a comment.
  return (
    <RemovalScreen
      footer={
        <FullWidthButton
          text={t('unpublish')}
          isLoading={isFetching}
          isDisabled={isFetching || status === 'RESOLVED' || (asksComment && !comment)}
          onPress={unpublish}
        />
      }
    >
      <Notice picture={<IconFolder size={59} color={COLORS.BLACK} />} title={t('title')} titleSize="h4" />
      <View role="radiogroup">
        <RadioButtonGroup.Group value={reason} onChange={setReason}>
          {CHOICES.map(([value, text]) => (
            <RadioButtonGroup.Button key={value} value={value} text={t(text)} style={styles.choice} />
          ))}
        </RadioButtonGroup.Group>
      </View>
      <View style={styles.comment}>
        {asksComment && <TextInput multiline label={t('unpublishReason')} value={comment} onChangeText={setComment} />}
      </View>
    </RemovalScreen>
  );
}

/**
 * The comment area keeps its minimum height even while it is empty, so there is already room when
 * the input appears.
 */
const styles = StyleSheet.create({
  choice: { minHeight: METRICS.GRID_48, paddingVertical: METRICS.SPACING_8 },
  comment: { minHeight: scale(80), marginTop: METRICS.SPACING_16 },
});
