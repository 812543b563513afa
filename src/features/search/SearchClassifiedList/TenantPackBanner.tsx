/*
 * Draws a banner in one of two forms: the offer of the pack with a link, or the notice that it is
 * active with a plain subtitle. It holds no state, so the parent decides on the form, the spinner
 * and what the link does.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconMibbleLocker } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { t as screenT } from '@/ui/screen/texts';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { bannerT as t } from './texts';

interface Props {
  /**
   * Left out, it counts as false, and the offer is shown.
   */
  isPriorityTenant?: boolean;
  /** The link was pressed, and leads on in a moment. */
  isWaiting?: boolean;
  /**
   * Called without the press event, so the handler can take optional arguments of its own without
   * receiving it by mistake.
   */
  onPressLink(): void;
}

/** Offers the tenant pack, or tells a member that theirs is active. */
export function TenantPackBanner({ isPriorityTenant, isWaiting, onPressLink }: Props) {
  // The spinner is added at the end of the row, and the texts give up some width for it.
  return (
    <View style={styles.banner}>
      <IconMibbleLocker size={80} />
      <View style={styles.texts}>
        <Text size={14} fontWeight={600} style={styles.text}>
          {t(isPriorityTenant ? 'titleActivated' : 'title')}
        </Text>
        {isPriorityTenant ? (
          <Text size={14} style={styles.text}>
            {t('subtitle')}
          </Text>
        ) : (
          <RipplePressable role="link" android_ripple={null} hitSlop={METRICS.SPACING_12} onPress={() => onPressLink()}>
            <Text size={14} fontWeight={600} style={[styles.text, styles.link]}>
              {t('link')}
            </Text>
          </RipplePressable>
        )}
      </View>
      {isWaiting && <ActivityIndicator color={COLORS.BRAND} accessibilityLabel={screenT('loading')} />}
    </View>
  );
}

/**
 * The texts take the width left by the icon and the spinner, so a long title wraps within the
 * banner.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    marginHorizontal: METRICS.SPACING_24,
    padding: METRICS.SPACING_12,
    borderRadius: 12,
    backgroundColor: COLORS.PAPER_3,
  },
  texts: { flex: 1, gap: METRICS.SPACING_4 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  link: { color: COLORS.BRAND },
});
