/*
 * Maps each badge to its colour, its two icons and a function for its label, so that a component
 * can look everything up by the badge's name.
 */
import type { ComponentType } from 'react';
import type { IconProps } from '@/theme/icons/icon';
import * as icons from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import type { Badge } from './Badge';
import { t } from './texts';

type Icon = ComponentType<IconProps>;

const badge = (key: Lowercase<Badge>, color: string, icon: Icon, iconBadge: Icon) => ({
  color,
  /** The small mark of a tag. */
  icon,
  /** The disc under an avatar. */
  iconBadge,
  // The text is looked up at each call, so a change of language shows in the next label. A missing
  // gender counts as `other`.
  getLabel: (gender = 'other') => t(key, { gender }),
});

/**
 * `satisfies` makes a badge without an entry here a compile error.
 */
export const NewBadges = {
  APPLICANT: badge('applicant', COLORS.EN_ATTENTE, icons.IconApplicant, icons.IconBadgeApplicant),
  BEGINNER: badge('beginner', COLORS.DEBUTANT, icons.IconBeginner, icons.IconBadgeBeginner),
  PRINCE: badge('prince', COLORS.PRINCE, icons.IconPrince, icons.IconBadgePrince),
  CONFIRMED: badge('confirmed', COLORS.CONFIRME, icons.IconConfirmed, icons.IconBadgeConfirmed),
  CAPTAIN: badge('captain', COLORS.CAPITAINE, icons.IconCaptain, icons.IconBadgeCaptain),
  AMBASSADOR: badge('ambassador', COLORS.AMBASSADEUR, icons.IconAmbassador, icons.IconBadgeAmbassador),
} satisfies Record<Badge, unknown>;
