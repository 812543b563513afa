import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import {
  navigateToClassifiedDetailAction,
  navigateToRLXClassifiedDetailAction,
} from '@/navigation/destinations/classifiedDetail';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { navigateToClassifiedMapScreen, navigateToSearchClassifiedListAction } from '@/navigation/destinations/search';
import { pathWithQueryOf } from '../addresses/pathWithQueryOf';
import { navigateToCustomWebviewAction } from '../destinations/webViews';
import { combineRoutes } from './combineRoutes';
import type { MatchedLink, RouteHandlers } from './RouteHandler';

const inAnyCase = <Value extends string>(values: Record<string, Value>, text: string | null) =>
  Object.values(values).find((value) => value.toLowerCase() === text?.toLowerCase());

const searchOf = (link: string) => ({ searchPath: pathWithQueryOf(link) });

function trackingOf({ queryValue }: MatchedLink) {
  const origin = queryValue('origin');
  return origin ? { origin } : undefined;
}

const openRental = (uuid: string, matched: MatchedLink) =>
  navigateToRLXClassifiedDetailAction({ uuid, slug: '', trackingParams: trackingOf(matched) });

export const classifiedHandlers = {
  ...combineRoutes(['qox_app_default_index', 'qox_app_home'], () => navigateToClassifieds()),

  ...combineRoutes(
    ['qox_app_ad_add', 'ad_create', 'next__ui__create-classified', 'next__ui__create-classified__resume'],
    () => navigateToClassifiedSelectTypeScreenAction(),
  ),
  'next__ui__create-classified__start': ({ query }) =>
    navigateToClassifiedSelectTypeScreenAction({
      category: inAnyCase(CategoryEnum, query.get('defaultCategory')),
      ownerType: inAnyCase(OwnerTypes, query.get('defaultOwnerType')),
    }),

  ...combineRoutes(['qox_react_search', 'short_search', 'search_dep'], ({ link }) =>
    navigateToSearchClassifiedListAction(searchOf(link)),
  ),
  ...combineRoutes(['next__ui__search', 'next__ui__results'], ({ link, queryValue }) =>
    queryValue('category') === CategoryEnum.VACATIONS_RENTALS
      ? navigateToClassifiedMapScreen(searchOf(link))
      : navigateToSearchClassifiedListAction(searchOf(link)),
  ),

  qox_app_ad_show: (matched) => navigateToClassifiedDetailAction({ slug: matched.params.slug }, trackingOf(matched)),
  'next__ui__vacation-rental__classifiedUuid': (matched) => openRental(matched.params.classifiedUuid, matched),
  next__ui__post__category__uuid: (matched) => openRental(matched.params.uuid, matched),
  qox_app_adpost_share: ({ link }) => navigateToCustomWebviewAction(link),
} satisfies RouteHandlers;
