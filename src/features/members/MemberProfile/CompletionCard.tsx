import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MembershipMember } from '@/domain/members/model/MembershipMember';
import type { IconProps } from '@/theme/icons/icon';
import {
  IconCameraOutlined,
  IconCheckActive,
  IconEmailOutline,
  IconLocationPinOutline,
  IconPhoneSecondary,
} from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { Accordion } from '@/ui/carousel/Accordion';
import { Row } from '@/ui/layout/Row';
import { ProgressCircleDashed } from '@/ui/progress/ProgressCircleDashed';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';

function TaskButton({ isDone, text, icon: Icon }: { isDone: boolean; text: string; icon: ComponentType<IconProps> }) {
  return (
    <Button
      type="tertiary"
      size="small"
      text={text}
      textColor={COLORS.BLACK}
      icon={isDone ? <IconCheckActive size={16} color={COLORS.GREY_3} /> : <Icon size={16} color={COLORS.BLACK} />}
      isDisabled={isDone}
      style={styles.task}
      buttonStyle={styles.outline}
      textStyle={[styles.taskText, isDone && styles.struck]}
    />
  );
}

interface Props {
  currentMember: MembershipMember;
  isEmailVerified: boolean;
}

/** What the member's profile still lacks. The tasks are a checklist: they lead nowhere. */
export function CompletionCard({ currentMember: { isDefaultPicture, location, phoneNumber }, isEmailVerified }: Props) {
  const tasks = [
    { name: 'addPicture', icon: IconCameraOutlined, isDone: !isDefaultPicture },
    { name: 'addLocation', icon: IconLocationPinOutline, isDone: !!location },
    { name: 'addPhoneNumber', icon: IconPhoneSecondary, isDone: !!phoneNumber },
    { name: 'verifyEmail', icon: IconEmailOutline, isDone: isEmailVerified },
  ] as const;
  const nbDone = tasks.filter(({ isDone }) => isDone).length;
  const nbTasksLeft = tasks.length - nbDone;

  return (
    <View style={styles.card}>
      <Text role="heading" size={22} fontWeight={700} style={styles.title}>
        {t('completionCard.title')}
      </Text>
      <Row align="center" gap={METRICS.SPACING_16}>
        <ProgressCircleDashed value={nbDone} max={tasks.length} size={80} />
        <RichText style={styles.left}>
          {nbTasksLeft ? t('completionCard.tasksLeft', { nbTasksLeft }) : t('completionCard.allDone')}
        </RichText>
      </Row>
      <Accordion
        label={t('completionCard.taskList.title')}
        fontWeight={700}
        hitSlop={METRICS.SPACING_8}
        enableAutoSizing
        contentStyle={styles.tasks}
      >
        {tasks.map(({ name, ...task }) => (
          <TaskButton key={name} {...task} text={t(`completionCard.taskList.${name}`)} />
        ))}
      </Accordion>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: METRICS.SPACING_20, padding: METRICS.SPACING_20, borderRadius: 16, backgroundColor: COLORS.PAPER_3 },
  title: { lineHeight: 28, color: COLORS.BLACK },
  left: { flex: 1, lineHeight: 24, color: COLORS.BLACK },
  tasks: { alignItems: 'flex-start', gap: METRICS.SPACING_8, paddingTop: METRICS.SPACING_16 },
  task: { maxWidth: '100%' },
  outline: { borderStyle: 'dashed', borderColor: COLORS.GREY_3, backgroundColor: COLORS.WHITE },
  taskText: { fontSize: 16, lineHeight: 24, textAlign: 'left' },
  struck: { textDecorationLine: 'line-through' },
});
