import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { writePhoneNumber } from '@/forms/phone/writePhoneNumber';
import { useLanguage } from '@/i18n/useLanguage';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { IconEmailOutline, IconPhoneSecondary } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { Card } from '@/ui/card/Card';
import { getRatingColor } from '@/ui/rating/starRules';
import { SkeletonDrawing, type SkeletonShape } from '@/ui/skeleton/SkeletonDrawing';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { displayNameOf, type ProfileCardProps } from './ProfileCardProps';
import { ProfileFigures } from './ProfileFigures';
import { CommonRelationsRow } from './ProfileHeading';

function ReviewUniqueStarDisplay({ rating, size = 16 }: { rating: number; size?: number }) {
  return <IconRatingStar size={size} color={getRatingColor(rating)} />;
}

function ContactRow({ icon, text, hasLine }: { icon: ReactNode; text: string; hasLine?: boolean }) {
  return (
    <View style={[styles.contact, hasLine && styles.ruled]}>
      {icon}
      <Text style={styles.contactText}>{text}</Text>
    </View>
  );
}

/** A member at the centre of a large card, with the ways to reach them. */
export function ProfileCardMedium(props: ProfileCardProps) {
  const { person, commonRelations, sponsorsCount, yearOfRegistration, reviews, email, phone, onPress } = props;
  const isFrench = useLanguage() === 'fr';
  const number = phone ? writePhoneNumber(phone, isFrench) : undefined;

  return (
    <Card hasShadow hasBorderRadius onPress={onPress && (() => onPress())} style={[styles.card, styles.content]}>
      <Avatar person={person} size={144} />
      <View style={styles.identity}>
        <Text size={22} fontWeight={700} style={styles.name}>
          {displayNameOf(props)}
        </Text>
        {commonRelations && <CommonRelationsRow persons={commonRelations.items ?? []} total={commonRelations.total} />}
      </View>
      <ProfileFigures
        sponsorsCount={sponsorsCount}
        yearOfRegistration={yearOfRegistration}
        reviews={reviews}
        valueSize={22}
        drawRating={(mean) => ({ star: <ReviewUniqueStarDisplay rating={mean} />, value: String(mean) })}
      />
      {!!(email || number) && (
        <View style={styles.contacts}>
          {!!email && <ContactRow icon={<IconEmailOutline />} text={breakableEmail(email)} hasLine={!!phone} />}
          {!!number && <ContactRow icon={<IconPhoneSecondary color={COLORS.BLACK} />} text={number} />}
        </View>
      )}
    </Card>
  );
}

const SHAPES: SkeletonShape[] = [
  { cx: 200, cy: 75, r: 72 },
  { x: 130, y: 160, width: 60, height: 20 },
  { x: 210, y: 160, width: 65, height: 20 },
  { x: 100, y: 210, width: 50, height: 50 },
  { x: 250, y: 210, width: 50, height: 50 },
];

export function ProfileCardMediumLoading() {
  return (
    <Card hasShadow hasBorderRadius style={styles.card}>
      <SkeletonDrawing shapes={SHAPES} box={[400, 280]} height={280} color={COLORS.GREY_2} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%', alignSelf: 'center' },
  content: { alignItems: 'center', gap: METRICS.SPACING_16 },
  identity: { alignSelf: 'stretch', alignItems: 'center', gap: METRICS.SPACING_8 },
  name: { color: COLORS.BLACK, textAlign: 'center' },
  contacts: { alignSelf: 'stretch' },
  contact: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12, paddingVertical: METRICS.SPACING_12 },
  ruled: { borderBottomWidth: 1, borderBottomColor: COLORS.GREY_1 },
  contactText: { flex: 1, minWidth: 0, color: COLORS.BLACK },
});
