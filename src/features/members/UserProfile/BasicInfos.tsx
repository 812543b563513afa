/*
 * Draws a member's identity as a centred column, from the badge and name down to the marks of long
 * standing, donation and blocking. The town, the description and those marks appear only if their
 * data calls for them, which lets a barely filled `user` be drawn without special handling. The
 * two badges with an icon share `BadgeLine` and differ in icon, text and colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeWords } from '@/core/capitalizeWords';
import type { User } from '@/core/member/User';
import { memberName } from '@/domain/members/model/memberName';
import { IconHeart, IconHouseOutline, IconPowerUserBadge } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { BadgeTag } from '../BadgeTag';
import { donatorT, powerUserT } from './texts';

/**
 * Inclusive: a member who signed up in 2019 still gets the badge.
 */
const LAST_POWER_USER_YEAR = 2019;

/**
 * `color` reaches the text alone; the icon comes with its own.
 */
function BadgeLine({ icon, text, color }: { icon: ReactNode; text: string; color: string }) {
  return (
    <Row align="center" gap={METRICS.SPACING_8}>
      {icon}
      <Text size={14} fontWeight={600} style={{ color }}>
        {text}
      </Text>
    </Row>
  );
}

const PowerUserBadge = ({ year }: { year: number }) => (
  <BadgeLine icon={<IconPowerUserBadge size={26} />} text={powerUserT('title', { year })} color={COLORS.POWER_USER} />
);

const DonatorBadge = () => (
  <BadgeLine
    icon={<IconHeart size={20} color={COLORS.BRAND} backgroundColor={COLORS.TRANSPARENT} />}
    text={donatorT('title')}
    color={COLORS.BRAND}
  />
);

/** Who the member is. From a link, `user` holds nothing but the vanity until it is loaded. */
export function BasicInfos({ user, isBlocked }: { user: Partial<User>; isBlocked: boolean }) {
  const { memberStatus, civility, city, zip, description, signedUp, isDonor } = user;
  const name = memberName(user);
  // `signedUp` is in seconds and `Date` wants milliseconds. 1560000000 gives 2019 and the badge,
  // 1600000000 gives 2020 and none. Without a date the year is Infinity, which fails the
  // comparison below.
  const year = signedUp ? new Date(signedUp * 1000).getFullYear() : Infinity;

  // A civility other than 'ms' or 'miss', or none at all, takes the male form of the badge. A zip
  // shows only along with a city: 'lyon' and '69001' make 'lyon (69001)' before the capitals. The
  // heading role is left out while the name is empty.
  return (
    <View style={styles.block}>
      <BadgeTag badge={memberStatus} gender={civility === 'ms' || civility === 'miss' ? 'female' : 'male'} />
      <Text role={name ? 'heading' : undefined} size="h2" fontWeight={500} style={[styles.text, styles.name]}>
        {name}
      </Text>
      {!!city && (
        <Row align="center" gap={METRICS.SPACING_8} style={styles.townRow}>
          <IconHouseOutline size={16} />
          <Text style={[styles.text, styles.town]}>{capitalizeWords(zip ? `${city} (${zip})` : city)}</Text>
        </Row>
      )}
      {!!description && <Text style={[styles.text, styles.description]}>{description}</Text>}
      {year <= LAST_POWER_USER_YEAR && <PowerUserBadge year={year} />}
      {isDonor && <DonatorBadge />}
      {isBlocked && <Tag tagTheme={TAG_THEMES.BLOCKED_USER} />}
    </View>
  );
}

/**
 * The name's minimum height equals its line height, so one line is reserved before it loads.
 * `flexShrink` lets a long town wrap beside its icon.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    marginTop: scale(60),
    marginHorizontal: METRICS.SCALED.SPACING_16,
  },
  text: { maxWidth: '100%', lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  name: { minHeight: 34, lineHeight: 34 },
  townRow: { maxWidth: '100%' },
  town: { flexShrink: 1 },
  description: { marginVertical: METRICS.SPACING_8 },
});
