import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { proModalT as t } from '@/domain/pros/components/texts';
import { proTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import {
  proProfileReviewRequestSelector as lastRequest,
  ProProfileReviewRequestSlice,
} from '@/domain/pros/store/ProProfileReviewRequestSlice';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { ModalKeyboardAwareTextInput } from '@/forms/text/ModalKeyboardAwareTextInput';
import { haptics } from '@/platform/input/haptics';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';

const { requestReview } = ProProfileReviewRequestSlice.actions;

interface Props {
  proProfileId: string;
  /** The member to ask. */
  user?: User;
  isVisible: boolean;
  onClose(): void;
}

/** A professional asks a member for a review. The message, once reworded, serves for the next member too. */
export function ProProfileAskingModal({ proProfileId, user, isVisible, onClose }: Props) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const userName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.firstName ?? '');
  const proProfile = useTypedSelector((state) => profileProSelectors.proProfileItem(state, proProfileId));
  const selectStatus = (state: RootState) => lastRequest.statusFor(state, user?.vanity);
  const status = useTypedSelector(selectStatus);
  const isLoading = status === 'PENDING';
  const form = useForm({ defaultValues: { askRatingText: t('defaultMessage', { userName }) } });

  useOutcome(status, { resolved: onClose });

  const send = form.handleSubmit(({ askRatingText: message }) => {
    // Rules are checked asynchronously: two quick presses both pass them before the button is disabled.
    if (!user || selectStatus(store.getState()) === 'PENDING') return;
    trackQvlEvent('pro - review request form submitted', { ...proTracking(proProfile), id_pro: proProfileId });
    const recipient = { memberId: user.uuid, vanity: user.vanity };
    dispatch(requestReview({ ...recipient, message, profileId: proProfileId, status: 'pending' }));
    haptics.trigger('impactLight');
  });

  const [title, name] = [`${t('titleAsking')} `, user?.firstName ?? ''];
  return (
    <BottomSheetModal isVisible={isVisible} onClose={onClose} aria-label={title + name}>
      <View style={styles.content}>
        <Text role="heading" size="h2" fontWeight={600} style={styles.title}>
          {title}
          <Text size="h2" fontWeight={600} style={styles.name}>
            {name}
          </Text>
        </Text>
        <TextField
          form={form}
          name="askRatingText"
          rules={rules.askRatingText}
          as={ModalKeyboardAwareTextInput}
          label={t('message')}
          multiline
          keepsMessageRoom
          RNtextInputStyle={styles.field}
        />
        <FullWidthButton text={t('send')} isLoading={isLoading} isDisabled={isLoading} onPress={() => send()} />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: METRICS.SPACING_20, padding: METRICS.SPACING_24 },
  title: { color: COLORS.BLACK },
  name: { color: COLORS.BRAND },
  field: { minHeight: 120, maxHeight: 220 },
});
