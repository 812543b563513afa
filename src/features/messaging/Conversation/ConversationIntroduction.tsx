import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ConversationPicture } from '../ConversationPicture';
import { AnswerRequiredDisplay } from '../messages/AnswerRequiredDisplay';
import { conversationScreenT as t } from '../widgets/texts';
import { TenantFileBanner } from './TenantFileBanner';
import type { ConversationScroll } from './useConversationScroll';

interface Props {
  conversation: StoredConversation;
  isAnswerRequired: boolean;
  scroll: ConversationScroll;
}

/** What stands above the oldest message. */
export function ConversationIntroduction({ conversation, isAnswerRequired, scroll }: Props) {
  const { title, correspondant } = conversation;
  const { titleInBar, measureTitle } = scroll;
  const fadeStyle = useAnimatedStyle(() => ({ opacity: 1 - titleInBar.value }));

  return (
    <View>
      <Animated.View onLayout={measureTitle} style={[styles.heading, fadeStyle]}>
        {!!title && (
          <Text role="heading" size="h3" fontWeight={600} style={styles.title}>
            {title}
          </Text>
        )}
      </Animated.View>
      {isAnswerRequired && <AnswerRequiredDisplay />}
      <View style={styles.people}>
        <ConversationPicture conversation={conversation} size={80} />
        <Text size="small" style={styles.text}>
          {t('headerTitle', { correspondant: correspondant.fullName ?? '' })}
        </Text>
      </View>
      <TenantFileBanner />
    </View>
  );
}

/** Takes over from the introduction's band as that one reaches the bar. */
export function StickyAnswerRequired({ scroll: { pastTitle } }: Pick<Props, 'scroll'>) {
  const stickyStyle = useAnimatedStyle(() => ({ opacity: pastTitle.value > 0 ? 1 : 0 }));
  return (
    <Animated.View aria-hidden testID="sticky-band" style={[styles.sticky, stickyStyle]}>
      <AnswerRequiredDisplay shadowOpacity={pastTitle} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingBottom: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_24 },
  title: { color: COLORS.BLACK },
  people: {
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    paddingVertical: METRICS.SPACING_24,
    paddingHorizontal: METRICS.SPACING_48,
  },
  text: { lineHeight: 20, textAlign: 'center', color: COLORS.GREY_3 },
  sticky: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'none' },
});
