/*
 * Draws the frame that the fields of an ad share: a tag, a title row, a description, an error box,
 * the content handed in and a button. Apart from the title row, each part appears only when its
 * prop calls for it. It keeps no state: `cardInput` passes the value line as children, chooses the
 * button's label and opens the sheet from `buttonAction`.
 */
import type { ComponentType, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { InputMessage } from '@/forms/text/InputMessage';
import type { IconProps } from '@/theme/icons/icon';
import { IconWarning } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

/**
 * The type below has the same name, so one import serves both as the values and as their union.
 */
export const RecommendationStatus = {
  FREE: 'free',
  NEW: 'new',
  RECOMMENDED: 'recommended',
  OPTIONAL: 'optional',
} as const;
export type RecommendationStatus = (typeof RecommendationStatus)[keyof typeof RecommendationStatus];

/**
 * The `Record` type makes a status without a tag a compile error, so a new status needs its entry
 * here.
 */
const TAGS: Record<RecommendationStatus, keyof typeof TAG_THEMES> = {
  free: 'FREE',
  new: 'AD_CREATION_NEW',
  recommended: 'AD_CREATION_RECOMMENDED',
  optional: 'OPTIONAL',
};

export interface CardProps {
  /**
   * Also labels the group and serves as the button's hint, because many cards share the same
   * button text.
   */
  title?: string;
  icon?: ComponentType<IconProps>;
  titleNumberOfLines?: number;
  titleRightComponent?: ReactNode;
  description?: string;
  /** A required field shows no tag, whatever its status. */
  isRequired?: boolean;
  /**
   * When absent, it counts as optional, so a card that is neither required nor given a status
   * shows the optional tag.
   */
  recommendationStatus?: RecommendationStatus;
  /**
   * Shown above the children, which stay visible. An empty text counts as no error.
   */
  errorMessage?: string;
  children?: ReactNode;
  /** Without it there is no button. */
  buttonLabel?: string;
  /**
   * A button that has a label but no action still shows, and pressing it does nothing.
   */
  buttonAction?(): void;
  isDisplayed?: boolean;
  /** A view that a step can measure, also while the card is hidden. */
  ref?: Ref<View>;
}

/** One field of an ad on a step: what it is, what it holds, and the button that opens its sheet. */
export function Card(props: CardProps) {
  const { title, icon: Icon, titleNumberOfLines = 2, titleRightComponent, description, errorMessage, children } = props;
  const { isRequired, recommendationStatus, buttonLabel, buttonAction, isDisplayed = true, ref } = props;
  // Without style or children the view adds no height of its own. `collapsable={false}` keeps
  // React Native from flattening it out of the native tree, which would leave the ref nothing to
  // measure.
  if (!isDisplayed) return <View ref={ref} collapsable={false} />;

  return (
    <View ref={ref} collapsable={false} role="group" aria-label={title} style={styles.card}>
      {!isRequired && (
        <View style={styles.row}>
          <Tag isSmall tagTheme={TAG_THEMES[TAGS[recommendationStatus ?? RecommendationStatus.OPTIONAL]]} />
        </View>
      )}
      <View style={styles.row}>
        {Icon && <Icon size={16} color={COLORS.BLACK} style={styles.icon} />}
        <Text role="heading" size={18} fontWeight={700} numberOfLines={titleNumberOfLines} style={styles.title}>
          {title}
        </Text>
        {titleRightComponent}
      </View>
      {!!description && (
        <Text size="small" style={styles.description}>
          {description}
        </Text>
      )}
      {!!errorMessage && (
        <InfoCard
          icon={<IconWarning size={16} color={COLORS.ERROR} />}
          textComponent={<ErrorText text={errorMessage} />}
          style={styles.errorBox}
        />
      )}
      {children}
      {!!buttonLabel && (
        <FullWidthButton
          type="secondary"
          size="medium"
          text={buttonLabel}
          accessibilityHint={title}
          onPress={() => buttonAction?.()}
          style={styles.button}
        />
      )}
    </View>
  );
}

// Takes none of the style that the box hands its text: that would turn it black.
const ErrorText = ({ text }: { text: string }) => <InputMessage text={text} style={styles.error} />;

const { SPACING_4, SPACING_8, SPACING_12, SPACING_16 } = METRICS;

/**
 * The card's `gap` spaces its parts, so one that isn't drawn leaves no hole.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACING_12,
    marginVertical: SPACING_8,
    padding: SPACING_16,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS.soft,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8 },
  // Beside the first line of a title that has two.
  icon: { alignSelf: 'flex-start', marginTop: SPACING_4 },
  title: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
  description: { lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
  errorBox: { backgroundColor: COLORS.ERROR_LIGHT },
  error: { lineHeight: 20 },
  button: { marginTop: SPACING_4 },
});
