/*
 * Renders the inline, small and medium profile cards with fixed props, so that their looks can be
 * compared on one page. Two sets of props feed them: `host` has every optional part filled in, and
 * `newcomer` copies it and overrides what a card may lack or find hard to fit. One specimen
 * differs: it takes the current user from the store and passes only a person and a size to
 * `ProfileCardView`.
 */
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson, type Person } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { samplePicture } from '@/ui/gallery/samplePicture';
import { Specimen } from '@/ui/gallery/Specimen';
import { ProfileCardInline } from './profileCard/ProfileCardInline';
import { ProfileCardMedium, ProfileCardMediumLoading } from './profileCard/ProfileCardMedium';
import type { ProfileCardProps } from './profileCard/ProfileCardProps';
import { ProfileCardSmall, ProfileCardSmallLoading } from './profileCard/ProfileCardSmall';
import { ProfileCardView } from './profileCard/ProfileCardView';

/**
 * The picture's key is built from both names in lower case: Antoine Girard asks for
 * `members/antoine-girard`. Renaming a sample person therefore also changes which picture is
 * requested.
 */
const person = (firstName: string, lastName: string, gender: Person['gender']): Person => ({
  id: '',
  firstName,
  lastName,
  gender,
  pictureUrl: samplePicture(`members/${firstName}-${lastName}`.toLowerCase()),
});

export default function ProfileCardsGallery() {
  // Without a current user the fetching specimen is left out; the others need only the fixed
  // props.
  const user = useTypedSelector(CurrentUserSelectors.currentUser);
  // `total` is 5 while only two people are listed, as when a summary carries just the first of the
  // common relations.
  const host: ProfileCardProps = {
    person: person('Antoine', 'Girard', 'male'),
    isProfileVerified: true,
    tags: ['SUPERHOST'],
    sponsorsCount: 12,
    yearOfRegistration: 2014,
    reviews: { total: 12, averageRating: 4.67 },
    commonRelations: { items: [person('Awa', 'Diallo', 'female'), person('Marc', 'Dubois', 'male')], total: 5 },
  };
  // The overrides must follow the spread to take effect; the tags, the year and the verified mark
  // stay those of `host`. In the same way `pictureUrl: undefined` comes after `person(...)`, which
  // would otherwise supply a picture.
  const newcomer: ProfileCardProps = {
    ...host,
    person: { ...person('Marie-Charlotte', 'de La Rochefoucauld', 'female'), pictureUrl: undefined },
    sponsorsCount: 0,
    reviews: { total: 128, averageRating: 2.5 },
    commonRelations: { items: [], total: 0 },
  };

  return (
    <GalleryPage title="Profile cards">
      <Specimen name="Inline">
        <ProfileCardInline {...host} isNameTruncated />
        <ProfileCardInline {...newcomer} />
      </Specimen>
      <Specimen name="Small">
        <ProfileCardSmall {...host} />
        <ProfileCardSmall {...newcomer} />
        <ProfileCardSmallLoading />
      </Specimen>
      {user && (
        <Specimen name="With the summary that it fetches">
          <ProfileCardView cardSize="small" person={normalizePerson({ user })} />
        </Specimen>
      )}
      <Specimen name="Medium">
        <ProfileCardMedium {...host} email="antoine@example.com" phone="0639981003" />
        <ProfileCardMedium {...newcomer} />
        <ProfileCardMediumLoading />
      </Specimen>
    </GalleryPage>
  );
}
