/*
 * Draws the babysitting card of the home feed: a title with a NEW tag, a line of text and a stack
 * of avatars. The whole card is one touch target, and a press goes straight to the caller's
 * onPress. The faces are built once as the module loads, from the names babysitter-0 to
 * babysitter-9, so nothing here is read from the store.
 */
import { StyleSheet, View } from 'react-native';
import { getUcareLink } from '@/services/upload/getUcareLink';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { AvatarPerson } from '@/ui/avatar/Avatar';
import { AvatarsStack } from '@/ui/avatar/AvatarsStack';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import { babysittingT as t } from './texts';

/** Faces for the look of it, kept on the picture host: the real babysitters are behind the press. */
const BABYSITTERS = Array.from({ length: 10 }, (_, index): AvatarPerson => ({
  gender: 'male',
  pictureUrl: getUcareLink(`babysitter-${index}`),
}));

/**
 * The card holds no state and checks no flag: its caller decides whether it is shown and what a
 * press opens.
 */
export function BabysittingWidgetView({ onPress }: { onPress(): void }) {
  return (
    <TouchableOpacity onPress={onPress} style={styles.card}>
      <View style={styles.top}>
        <Text size="h6" fontWeight={600} style={styles.title}>
          {t('title')}
        </Text>
        <Tag isSmall tagTheme={TAG_THEMES.NEW} />
      </View>
      <Text size="small" style={styles.count}>
        {t('availableBabysitters')}
      </Text>
      <AvatarsStack persons={BABYSITTERS} size={METRICS.GRID_28} />
    </TouchableOpacity>
  );
}

/**
 * The title's flex takes the spare width of the row, which keeps the tag at the right edge; a long
 * title wraps beside it, and flex-start holds the tag level with the first line.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: METRICS.SPACING_24,
    padding: METRICS.SPACING_16,
    borderRadius: 8,
    backgroundColor: COLORS.GREY_1,
  },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: METRICS.SPACING_8 },
  title: { flex: 1, color: COLORS.BLACK },
  count: { marginTop: METRICS.SPACING_4, marginBottom: METRICS.SPACING_12, color: COLORS.NEUTRAL_DARK_GRAY },
});
