import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProfileInfoSelectors, ProfileInfoSlice } from '../../store/ProfileInfoSlice';
import { ProfileCardInline } from './ProfileCardInline';
import { ProfileCardMedium } from './ProfileCardMedium';
import type { ProfileCardProps } from './ProfileCardProps';
import { ProfileCardSmall } from './ProfileCardSmall';

const CARDS = { inline: ProfileCardInline, small: ProfileCardSmall, medium: ProfileCardMedium };

interface Props extends ProfileCardProps {
  cardSize: keyof typeof CARDS;
  /** Says nothing of a summary that is gone with its member. */
  mayHaveLeft?: boolean;
}

/** A person's card, which fetches their summary by itself. The caller's props win, and only they can bring a tag. */
export function ProfileCardView({ cardSize, mayHaveLeft, ...cardProps }: Props) {
  const dispatch = useDispatch();
  const { id } = cardProps.person;
  const summary = useTypedSelector((state) => ProfileInfoSelectors.profileInfo(state, { id }));
  const isLoaded = !!summary;

  useEffect(() => {
    if (id && !isLoaded) dispatch(ProfileInfoSlice.actions.requestProfileInfo({ id, mayHaveLeft }));
  }, [dispatch, id, isLoaded, mayHaveLeft]);

  const Card = CARDS[cardSize];
  if (!Card) return null;
  const reviews = summary?.reviews?.averageRating ? summary.reviews : undefined;
  return <Card {...summary} tags={undefined} reviews={reviews} {...cardProps} />;
}
