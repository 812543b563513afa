import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Tag } from '@/ui/tag/Tag';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { CardHeart } from '../favorite/CardHeart';
import type { CardProps } from './CardProps';
import { OwnerSummary } from './OwnerSummary';
import { Picture } from './Picture';
import { useClassifiedTag } from './useClassifiedTag';

const VIEWED_OPACITY = 0.4;
const PRESSED_OPACITY = 0.7;

interface Props extends CardProps {
  isNameTruncated: boolean;
  imageCount?: number;
  price: ReactNode;
  /** The last lines. */
  children: ReactNode;
}

/** What the ad card and the vacation rental's have in common. It keeps no state, so that a list can recycle it. */
export function CardLayout(props: Props) {
  const { classified, hasFixedHeight = true, isViewed, adClickedTrackerOptions, style } = props;
  const { user, thumbnail, title, isAnonymous, isBlockedUntilMessagesAnswered } = classified;
  const { pictureTag, footerTag } = useClassifiedTag(classified);
  const dispatch = useDispatch();

  return (
    <RipplePressable
      role="link"
      testID={`card_${classified.slug}`}
      activeOpacity={PRESSED_OPACITY * (isViewed ? VIEWED_OPACITY : 1)}
      onPress={() => dispatch(navigateToClassifiedDetailAction(classified, adClickedTrackerOptions))}
      style={[style, isViewed && styles.viewed]}
    >
      {user && <OwnerSummary user={user} isNameTruncated={props.isNameTruncated} isAnonymous={isAnonymous} />}
      {!!thumbnail && (
        <Picture
          pictureUrl={thumbnail}
          tag={pictureTag}
          heart={<CardHeart classified={classified} />}
          imageCount={props.imageCount}
          isPaused={isBlockedUntilMessagesAnswered}
        />
      )}
      <Text
        numberOfLines={2}
        size={14}
        fontWeight={600}
        maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
        style={styles.title}
      >
        {title}
      </Text>
      {props.price}
      {footerTag && (
        <View style={styles.tag}>
          <Tag isSmall tagTheme={footerTag} />
        </View>
      )}
      {/* Without a picture the card is far from full: its last lines would stand apart from the others. */}
      <View style={[styles.lastLines, hasFixedHeight && !!thumbnail && styles.atTheBottom]}>{props.children}</View>
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  viewed: { opacity: VIEWED_OPACITY },
  title: { marginTop: METRICS.SPACING_8, paddingRight: METRICS.SPACING_4, lineHeight: 18, color: COLORS.BLACK },
  tag: { alignItems: 'flex-start', marginTop: METRICS.SPACING_4 },
  lastLines: { gap: METRICS.SPACING_2, marginTop: METRICS.SPACING_4 },
  atTheBottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
