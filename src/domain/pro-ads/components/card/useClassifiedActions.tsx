/*
 * Turns the status of an ad into the things its owner can do with it. The status picks an ordered
 * list of action ids, conditions of the moment take out some of them, and each id left is joined
 * with its icon, its text and the function it runs. The caller gets the first entry for the card's
 * button, the list without its gaps for the sheet, and one handler for a press on the card.
 * Navigation goes through the store, while statistics and boosts open through the sheets context.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { useGetUnpublishedClassifiedNavigationAction } from '@/domain/classified/components/useGetUnpublishedClassifiedNavigationAction';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToClassifiedOverviewScreen } from '@/navigation/destinations/classifiedCreation';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { IconArchive, IconEditOutline, IconEyeOutline, IconStat } from '@/theme/icons/icons';
import { IconClassified } from '@/theme/icons/twoStateIcons';
import { COLORS } from '@/theme/tokens';
import type { BottomSheetActionItem } from '@/ui/sheet/BottomSheetActions';
import { useAdFigures } from '../../hooks/useAdFigures';
import { useHasBoosters } from '../../hooks/useHasBoosters';
import { getIsBoosted, isOnline } from '../../model/boostRules';
import { ClassifiedCardStatus, getClassifiedCardStatus } from '../../model/ClassifiedCardStatus';
import { UpwardArrow } from '../UpwardArrow';
import { useAdSheets } from './AdSheetsContext';
import { t } from './texts';

const ICON_PROPS = { size: 16, color: COLORS.BLACK };

const ICONS = {
  see_details: <IconEyeOutline {...ICON_PROPS} />,
  update: <IconEditOutline {...ICON_PROPS} />,
  archive: <IconArchive {...ICON_PROPS} />,
  publish: <IconClassified hasBackground={false} {...ICON_PROPS} />,
  republish: <IconClassified hasBackground={false} {...ICON_PROPS} />,
  statsDetail: <IconStat {...ICON_PROPS} />,
  boost: <UpwardArrow {...ICON_PROPS} />,
} satisfies Record<string, ReactNode>;

/**
 * `satisfies` checks the icons without widening their keys, so this is a union of the ids and not
 * `string`. A new icon thus also demands its entry in `run`.
 */
type ActionId = keyof typeof ICONS;

/**
 * One array for two statuses, on purpose: `onPress` compares by identity, so a copy with the same
 * ids would no longer open the statistics.
 */
const PUBLISHED_ACTIONS: ActionId[] = ['boost', 'see_details', 'statsDetail', 'update', 'archive'];

/** The first is the main one, which also stands on the card. */
const ACTIONS: Record<ClassifiedCardStatus, ActionId[]> = {
  published: PUBLISHED_ACTIONS,
  in_moderation: PUBLISHED_ACTIONS,
  waiting_for_payment: ['see_details', 'update', 'archive'],
  draft: ['publish', 'update', 'archive'],
  unpublished: ['republish', 'statsDetail', 'update'],
  rejected: ['update', 'see_details', 'archive'],
};

/** What the owner can do with an ad: from its sheet, by its button, and by a press on its card. */
export function useClassifiedActions(classified: Classified) {
  const dispatch = useDispatch();
  const sheets = useAdSheets();
  const status = getClassifiedCardStatus(classified);
  const { boostHistory } = useAdFigures(classified.uuid);
  // The hook stands first because after an `&&` it would be called on some renders and not on
  // others.
  const canBoost = useHasBoosters() && isOnline(classified) && !getIsBoosted(boostHistory);
  // The `!!` counts: a missing flag would otherwise give undefined, which the `=== false` test
  // below takes as offered.
  const hasStatsDetail = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_ADS_STATS_DETAIL)?.isUsed;
  const navigateToUnpublish = useGetUnpublishedClassifiedNavigationAction(classified);

  function edit() {
    sheets.expectChange();
    dispatch(navigateToClassifiedOverviewScreen(classified, { isClassifiedCreation: false }));
  }
  const run: Record<ActionId, () => unknown> = {
    see_details: () => dispatch(navigateToClassifiedDetailAction(classified)),
    update: edit,
    publish: edit,
    republish: edit,
    statsDetail: () => sheets.openStats(classified),
    boost: () => sheets.openBoost(classified),
    archive() {
      sheets.expectChange();
      dispatch(ClassifiedRemoveSlice.actions.setClassified({ classified }));
      dispatch(navigateToUnpublish());
    },
  };

  // An id without an entry here is offered. Just an explicit `false` hides one.
  const isOffered: Partial<Record<ActionId, boolean>> = { boost: canBoost, statsDetail: hasStatsDetail };
  // A hidden action leaves a hole in its place. A published ad that can't be boosted gives
  // [undefined, see_details, …], so it has no main action, and see_details doesn't move up to the
  // card's button.
  const items = ACTIONS[status].map((id): BottomSheetActionItem | undefined =>
    isOffered[id] === false
      ? undefined
      : { label: `actions.${id}`, text: t(`actions.${id}`), icon: ICONS[id], action: run[id] },
  );

  // `flatMap` drops the holes for the sheet, as an empty array adds nothing.
  return {
    mainAction: items[0],
    modalActions: items.flatMap((item) => item ?? []),
    onPress: ACTIONS[status] === PUBLISHED_ACTIONS && hasStatsDetail ? run.statsDetail : run.see_details,
  };
}
