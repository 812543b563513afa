import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconVerified } from '@/theme/icons/icons';
import { hasLargeLetters, MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { AvatarPerson } from '@/ui/avatar/Avatar';
import { AvatarsStack } from '@/ui/avatar/AvatarsStack';
import { RichText } from '@/ui/text/RichText';
import type { Summary } from './ProfileCardProps';
import { t } from './texts';

interface RelationsProps {
  persons: (AvatarPerson | undefined)[];
  total: number;
  numberOfLines?: number;
}

export function CommonRelationsRow({ persons, total, numberOfLines }: RelationsProps) {
  return (
    <View style={styles.close}>
      <AvatarsStack persons={persons} displayLimit={2} />
      <RichText
        size={14}
        numberOfLines={numberOfLines}
        maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
        style={styles.relations}
      >
        {t('commonFriends', { count: total })}
      </RichText>
    </View>
  );
}

export interface ProfileHeadingProps extends Pick<Summary, 'isProfileVerified' | 'commonRelations'> {
  avatarComponent: ReactNode;
  name: string;
  tagComponent?: ReactNode;
}

/** The avatar and, beside it, the name over those whom the viewer knows too. */
export function ProfileHeading(props: ProfileHeadingProps & { style?: StyleProp<ViewStyle> }) {
  const { avatarComponent, name, isProfileVerified, tagComponent, commonRelations, style } = props;
  const { items, total = 0 } = commonRelations ?? {};
  const relationsLines = hasLargeLetters() ? undefined : 3;
  // Empty places stand for those who weren't loaded, so that the stack's counter counts them too.
  const persons = items ? Array.from({ length: Math.max(items.length, total) }, (_, index) => items.at(index)) : [];

  return (
    <View style={[styles.heading, style]}>
      {avatarComponent}
      <View style={styles.column}>
        <View style={styles.nameRow}>
          <View style={styles.close}>
            <Text fontWeight={700} style={styles.name}>
              {name}
            </Text>
            {isProfileVerified && <IconVerified aria-label={t('accessibility.verified')} />}
          </View>
          {tagComponent}
        </View>
        {persons.length > 0 && <CommonRelationsRow persons={persons} total={total} numberOfLines={relationsLines} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  column: { flexShrink: 1, flexGrow: 1, gap: METRICS.SPACING_2 },
  nameRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: METRICS.SPACING_8,
    rowGap: METRICS.SPACING_2,
  },
  close: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', gap: METRICS.SPACING_4 },
  name: { flexShrink: 1, color: COLORS.BLACK },
  relations: { flexShrink: 1, color: COLORS.GREY_3 },
});
