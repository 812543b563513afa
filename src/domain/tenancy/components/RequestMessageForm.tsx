/*
 * Shows the letter to one member in a notice, with a text field and the buttons to send or cancel.
 * The form checks the text and hands it to onSend; the parent does the sending, reports it back
 * through isSending and takes the form away.
 */
import { useForm } from 'react-hook-form';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { ModalKeyboardAwareTextInput } from '@/forms/text/ModalKeyboardAwareTextInput';
import { METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { Notice } from '@/ui/sheet/Notice';
import { t } from './texts';

interface Props {
  member: User;
  isSending: boolean;
  onSend(message: string): void;
  onCancel(): void;
}

/** The letter that asks one member for a recommendation. It comes written, and is mounted at each opening. */
export function RequestMessageForm({ member, isSending, onSend, onCancel }: Props) {
  const userName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.firstName) ?? '';
  const { firstName = '' } = member;
  const title = t('title_user', { firstName });
  // The default values are read when the form is first mounted. A change of member or user name
  // later would not rewrite the letter, so another member needs a new mount.
  const form = useForm({
    mode: 'onChange',
    defaultValues: { comment: t('placeholder_tenant_pack', { name: firstName, userName }) },
  });
  // Calls onSend only once the rules of the field have passed; otherwise the text stays with its
  // error.
  const send = form.handleSubmit(({ comment }) => onSend(comment));

  // Sending disables the send button but not the cancel button, so the member can leave while the
  // request runs.
  return (
    <Notice
      picture={<Avatar person={normalizePerson({ user: member })} size={METRICS.GRID_48} />}
      title={title}
      buttons={[
        { text: t('buttons.send'), isLoading: isSending, isDisabled: isSending, onPress: () => send() },
        { text: t('buttons.cancel'), type: 'secondary', onPress: onCancel },
      ]}
    >
      <TextField
        as={ModalKeyboardAwareTextInput}
        form={form}
        name="comment"
        rules={rules.SponsorRecommendationComment}
        aria-label={title}
        multiline
        scrollEnabled={false}
        keepsMessageRoom
      />
    </Notice>
  );
}
