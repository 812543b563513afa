import { isValidBadgeType } from '@/domain/members/model/Badge';
import { NewBadges } from '@/domain/members/model/NewBadges';
import { COLORS } from '@/theme/tokens';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

/** A member's level in words. What names no badge draws nothing. */
export function BadgeTag({ badge, gender = 'male' }: { badge?: string; gender?: 'female' | 'male' }) {
  if (!isValidBadgeType(badge)) return null;
  const { color, icon: Icon, getLabel } = NewBadges[badge];
  return (
    <Tag
      isSmall
      icon={<Icon size={12} color={COLORS.WHITE} />}
      tagTheme={{ ...TAG_THEMES.USER_INFOS, bgColor: color, text: getLabel(gender) }}
    />
  );
}
