import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { truncateFullname } from '@/core/member/truncateFullname';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { IconArrowRight, IconClockOutline, IconLogo } from '@/theme/icons/icons';
import { MAX_TITLE_FONT_SCALE, Text, upToLines, type TextProps } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { memberName } from '../../model/memberName';
import { DetailLine, DetailText, LINE_ICON_SIZE } from './DetailLine';
import { t } from './texts';
import { useIdentifiedUser, UserCardViewContext } from './UserCardViewContext';

export function FullName({ style, ...rest }: TextProps) {
  const { user, isAnonymous, isNameTruncated } = use(UserCardViewContext);
  if (!user) return null;

  const name = (isNameTruncated && truncateFullname(user.firstName, user.fullName)) || memberName(user);
  if (!isAnonymous && !name) return <View testID="name_placeholder" style={styles.placeholder} />;
  return (
    <Text
      numberOfLines={upToLines(1)}
      fontWeight={600}
      size={18}
      maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
      {...rest}
      style={[styles.name, isAnonymous && styles.masked, style]}
    >
      {isAnonymous ? t('anonymous') : name}
    </Text>
  );
}

export function Verified({ isSponsorsDisplayed = true, ...rest }: TextProps & { isSponsorsDisplayed?: boolean }) {
  const { verifiedAt, nbSponsors } = useIdentifiedUser() ?? {};
  if (!verifiedAt) return null;
  return (
    <DetailLine
      {...rest}
      icon={<IconLogo size={LINE_ICON_SIZE} color={COLORS.GREY_3} />}
      text={t('verified', { date: String(toLocalDate(verifiedAt).getFullYear()) })}
      more={isSponsorsDisplayed && !!nbSponsors && t('nbReferrers', { count: nbSponsors })}
    />
  );
}

export function AnswerDuration(props: TextProps) {
  if (use(UserCardViewContext).isAnonymous) return null;
  const icon = <IconClockOutline size={LINE_ICON_SIZE} color={COLORS.GREY_3} />;
  return <DetailLine {...props} icon={icon} text={t('answerDuration', { time: '24h' })} />;
}

/** It doesn't ask whose card it is on: the caller does. */
export function ItsYouComponent() {
  return use(UserCardViewContext).isAnonymous ? null : <DetailText>{t('itsyou')}</DetailText>;
}

export function Arrow() {
  return use(UserCardViewContext).isAnonymous ? null : <IconArrowRight size={12} color={COLORS.BLACK} />;
}

const styles = StyleSheet.create({
  name: { maxWidth: '100%', color: COLORS.BLACK },
  masked: { fontStyle: 'italic' },
  placeholder: { alignSelf: 'stretch', height: 24, borderRadius: 4, backgroundColor: COLORS.GREY_1 },
});
