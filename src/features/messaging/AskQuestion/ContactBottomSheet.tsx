import { questionTopics, type QuestionTopic } from '@/domain/bookings/model/rental/Question';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { t } from './texts';

interface Props {
  isVisible: boolean;
  onClose(): void;
  onTopicSelected(topic: QuestionTopic): void;
}

export function ContactBottomSheet({ isVisible, onClose, onTopicSelected }: Props) {
  const items = questionTopics.map((topic) => ({
    text: t(`topics.${topic}`),
    action() {
      onTopicSelected(topic);
      onClose();
    },
  }));
  return (
    <BottomSheetActions isVisible={isVisible} onClose={onClose} title={t('contactBottomSheet.title')} items={items} />
  );
}
