import { StyleSheet, View } from 'react-native';
import type { IdentityEmail } from '@/domain/account/model/AuthenticationSettings';
import { IconOptions } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { t } from './texts';

interface Props {
  email: IdentityEmail;
  /** The platform's address for the member, which can't be changed from here. */
  isMain: boolean;
  isSending: boolean;
  onPressOptions(): void;
}

export function EmailRow({ email: { value, verified }, isMain, isSending, onPressOptions }: Props) {
  return (
    <View role="listitem" style={styles.row}>
      <View style={styles.texts}>
        <Text size={IS_NARROW ? 'small' : 'regular'} style={styles.address}>
          {breakableEmail(value)}
        </Text>
        <View style={styles.tags}>
          <Tag isSmall tagTheme={verified ? TAG_THEMES.EMAIL_VERIFIED : TAG_THEMES.EMAIL_NOT_VERIFIED} />
          {isMain && <Tag isSmall tagTheme={TAG_THEMES.EMAIL_IS_MAIN} />}
        </View>
      </View>
      {!isMain && (
        <RipplePressable
          aria-label={t('options.open', { email: value })}
          android_ripple={{ borderless: true, radius: 24 }}
          disabled={isSending}
          onPress={onPressOptions}
          style={[styles.options, isSending && styles.waiting]}
        >
          <IconOptions size={16} />
        </RipplePressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: METRICS.SPACING_16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.GREY_1,
  },
  texts: { flex: 1, minWidth: 0, gap: METRICS.SPACING_8 },
  address: { lineHeight: 24, color: COLORS.BLACK },
  tags: { flexDirection: 'row', gap: METRICS.SPACING_8 },
  options: { padding: METRICS.SPACING_12, marginRight: -METRICS.SPACING_12 },
  waiting: { opacity: 0.5 },
});
