import { AnswerDuration, Arrow, FullName, ItsYouComponent, Verified } from './identityLines';
import { InviteComponent } from './InviteComponent';
import { CommonFriends, ReferredComponent, SponsorsAndCity, SponsorshipRow, UserRelationShip } from './networkLines';
import { ProProfileInfos, ReviewsRanking } from './proLines';
import { ProProfileRequestReview } from './ProProfileRequestReview';

/** What goes inside a `BaseCardView`, or on its right. Each reads the card it sits in, and decides whether it shows. */
export const UserCardViews = {
  FullName,
  SponsorshipRow,
  SponsorsAndCity,
  Verified,
  UserRelationShip,
  CommonFriends,
  ReferredComponent,
  ItsYouComponent,
  Arrow,
  AnswerDuration,
  InviteComponent,
  ProProfileRequestReview,
  ReviewsRanking,
  ProProfileInfos,
};
