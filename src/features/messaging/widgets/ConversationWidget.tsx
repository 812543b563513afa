import { memo, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { CurvedTransition, FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useLanguage } from '@/i18n/useLanguage';
import { IconLogo } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { useLayoutTransition } from '@/ui/layout/useLayoutTransition';
import { RichText } from '@/ui/text/RichText';
import { conversationWidgetT as t } from './texts';
import { SecondaryWidgetButton } from './widgetButtons';

// Not in a browser that plays an iPhone: there the library reports errors for these animations.
const IS_ANIMATED = Platform.OS === 'ios';

export type DisplayType = 'maximized' | 'minimized';

export interface WidgetProps {
  displayType: DisplayType;
  onDisplayTypeChange(displayType: DisplayType): void;
}

interface Props extends WidgetProps {
  /** May hold markup. */
  text: string;
  /** Without it there is a link that folds the card. */
  actionComponent?(operations: { minimize(): void }): ReactNode;
}

/** The card at the foot of a conversation, whole or folded to a line. It has no margins. */
export const ConversationWidget = memo(function ConversationWidget(props: Props) {
  const { text, displayType, onDisplayTypeChange, actionComponent } = props;
  useLanguage();
  const layoutTransition = useLayoutTransition(IS_ANIMATED ? CurvedTransition : undefined);
  const isMinimized = displayType === 'minimized';
  const minimize = () => onDisplayTypeChange('minimized');

  return (
    <Animated.View testID={`widget-${displayType}`} layout={layoutTransition} style={styles.card}>
      <View style={styles.logo}>
        <IconLogo size={16} />
        {isMinimized && <View style={styles.dot} />}
      </View>
      {isMinimized ? (
        <>
          <RichText size="small" numberOfLines={1} style={[styles.text, styles.filling]}>
            {text}
          </RichText>
          <SecondaryWidgetButton isUnderlined text={t('show')} onPress={() => onDisplayTypeChange('maximized')} />
        </>
      ) : (
        <View style={styles.filling}>
          <RichText size="small" style={styles.text}>
            {text}
          </RichText>
          <ActionRow>
            {actionComponent ? (
              actionComponent({ minimize })
            ) : (
              <SecondaryWidgetButton isUnderlined text={t('hide')} onPress={minimize} />
            )}
          </ActionRow>
        </View>
      )}
    </Animated.View>
  );
});

function ActionRow({ children }: { children: ReactNode }) {
  const fadeProps = IS_ANIMATED ? { entering: FadeInUp, exiting: FadeOutUp } : {};
  return (
    <Animated.View {...fadeProps} style={styles.actions}>
      {children}
    </Animated.View>
  );
}

const CARD_COLOR = COLORS.PAPER_3;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: METRICS.SPACING_12,
    padding: METRICS.SPACING_16,
    borderWidth: 1,
    borderColor: COLORS.PAPER_4,
    borderRadius: 8,
    backgroundColor: CARD_COLOR,
  },
  logo: { marginTop: METRICS.SPACING_2 },
  dot: {
    position: 'absolute',
    top: -METRICS.SPACING_4,
    right: -METRICS.SPACING_4,
    width: 10,
    height: 10,
    borderWidth: 2,
    borderColor: CARD_COLOR,
    borderRadius: 5,
    backgroundColor: COLORS.ERROR,
  },
  filling: { flex: 1 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: METRICS.SPACING_20,
    rowGap: METRICS.SPACING_12,
    marginTop: METRICS.SPACING_12,
  },
});
