/*
 * Decides from an ad's handling, status and category what its owner may do, and pairs each option
 * with a text key and an icon. The keys of `allAction` are the source of `OptionId`, so an option
 * is added there first. The sheet's record of actions then fails to compile until it has an entry
 * too.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { HandledByEnum } from '@/domain/classified/model/records/sharedFields';
import type { IconProps } from '@/theme/icons/icon';
import { IconArchive, IconCalendar, IconEditOutline, IconTrash } from '@/theme/icons/icons';
import { IconClassified } from '@/theme/icons/twoStateIcons';
import { isDraftClassified, isRemovedClassified } from './rowsByStatus';

/**
 * `hasBackground` follows the spread, so the props passed in cannot turn the background on again.
 */
const IconPublish = (props: IconProps) => <IconClassified {...props} hasBackground={false} />;

/** How the sheet shows each option. */
export const allAction = {
  publishClassifiedOption: { i18nKey: 'publishClassified', Icon: IconPublish },
  updateClassifiedOption: { i18nKey: 'updateClassified', Icon: IconEditOutline },
  updateCalendarClassifiedOption: { i18nKey: 'updateCalendarClassified', Icon: IconCalendar },
  deleteClassifiedOption: { i18nKey: 'deleteClassified', Icon: IconTrash },
  archiveClassifiedOption: { i18nKey: 'archiveClassified', Icon: IconArchive },
  republishClassifiedOption: { i18nKey: 'republishClassified', Icon: IconPublish },
} as const;

export type OptionId = keyof typeof allAction;

/** What its owner can do with an ad, in the order of the sheet. */
export function ownerOptionsOf(ad: Classified): OptionId[] {
  // Checked before the status, so a draft handled by a professional offers nothing either.
  if (ad.handledBy === HandledByEnum.PRO) return [];
  // Drafts and archives can be deleted, while an active ad offers archiving in its place.
  if (isDraftClassified(ad)) return ['publishClassifiedOption', 'updateClassifiedOption', 'deleteClassifiedOption'];
  if (isRemovedClassified(ad)) return ['republishClassifiedOption', 'updateClassifiedOption', 'deleteClassifiedOption'];
  // Reached by every other status, a pending or absent one included. A pending holiday rental gets
  // the calendar option, but the same rental as a draft has already returned above.
  return ad.category === CategoryEnum.VACATIONS_RENTALS
    ? ['updateClassifiedOption', 'updateCalendarClassifiedOption', 'archiveClassifiedOption']
    : ['updateClassifiedOption', 'archiveClassifiedOption'];
}
