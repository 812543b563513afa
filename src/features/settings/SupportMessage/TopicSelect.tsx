import {
  getSupportMessageTopicLabel,
  hiddenTopics,
  SupportMessageTopics,
  type SupportMessageTopic,
} from '@/domain/support/model/SupportMessageTopics';
import type { FieldProps } from '@/forms/binding/useField';
import { TextInput } from '@/forms/text/TextInput';
import { IconArrowBottom } from '@/theme/icons/icons';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useModal } from '@/ui/sheet/useModal';
import { t } from './texts';

const OFFERED_TOPICS = Object.values(SupportMessageTopics).filter((topic) => !hiddenTopics.includes(topic));

interface Props extends FieldProps<SupportMessageTopic> {
  isLocked: boolean;
}

export function TopicSelect({ value, onChange, isRequired, hasError, errorText, isLocked }: Props) {
  const { isVisible, open, handleClose } = useModal();
  const items = OFFERED_TOPICS.map((topic) => ({
    label: topic,
    text: getSupportMessageTopicLabel(topic),
    action() {
      onChange(topic);
      handleClose();
    },
  }));

  return (
    <>
      <TextInput
        label={t('topic')}
        value={value ? getSupportMessageTopicLabel(value) : ''}
        // The longest topics need two lines.
        multiline
        keepsMessageRoom
        isRequired={isRequired}
        hasError={hasError}
        errorText={errorText}
        isDisabled={isLocked}
        renderRightComponent={({ color }) => !isLocked && <IconArrowBottom size={12} color={color} />}
        onPress={open}
      />
      <BottomSheetActions isVisible={isVisible} onClose={handleClose} title={t('topic')} items={items} />
    </>
  );
}
