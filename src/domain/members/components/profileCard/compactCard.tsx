import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { Avatar } from '@/ui/avatar/Avatar';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { ProfileInfoTags } from '../../model/ProfileInfo';
import { displayNameOf, type ProfileCardProps } from './ProfileCardProps';
import type { ProfileHeadingProps } from './ProfileHeading';

/** The heading of the inline and the small card. */
export function useHeading(card: ProfileCardProps, avatarSize: number): ProfileHeadingProps {
  // That label belongs to an ad, and replaces the one that hosts had.
  const hasFavoriteLabel = useFeatureFlag(NewFeaturesEnum.RLX__TRAVELERS_FAVORITE_LABEL)?.isUsed;
  const isSuperhost = !hasFavoriteLabel && card.tags?.includes(ProfileInfoTags.SUPERHOST);
  return {
    avatarComponent: <Avatar person={card.person} size={avatarSize} />,
    name: displayNameOf(card),
    isProfileVerified: card.isProfileVerified,
    tagComponent: isSuperhost && <Tag isSmall tagTheme={TAG_THEMES.SUPERHOST} />,
    commonRelations: card.commonRelations,
  };
}

/** A button when there is something to do, else a plain view. */
export function CardSurface({ onPress, children }: { onPress?(): unknown; children: ReactNode }) {
  if (!onPress) return <View style={styles.surface}>{children}</View>;
  return (
    <RipplePressable android_ripple={{ foreground: true }} style={styles.surface} onPress={() => onPress()}>
      {children}
    </RipplePressable>
  );
}

const styles = StyleSheet.create({ surface: { width: '100%', flexShrink: 1 } });
