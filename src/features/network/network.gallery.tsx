/*
 * Shows samples of the sponsorship screens' parts on one gallery page, with two buttons that
 * dispatch real navigation actions. The cards get fixed data, so they need no answer from the
 * server.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { openContactMemberModal, openContactSettingsPopUp } from '@/navigation/destinations/sponsorship';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { SponsorshipLimitCard } from './limit/SponsorshipLimitCard';
import { CARD_TYPES, UserCard } from './suggestions/UserCard';

/**
 * Serves both as the person on the suggestion cards and as the member to contact.
 */
const user = {
  uuid: 'antoine',
  vanity: 'antoine-girard',
  firstName: 'Antoine',
  lastName: 'Girard',
  fullName: 'Antoine Girard',
  memberStatus: 'CAPTAIN',
  relationship: 'Anciens collègues',
  nbCommonFriends: 3,
};
/**
 * The sample cards' two actions do nothing.
 */
const nothing = () => {};

/** For a signed-in member. */
export default function NetworkGallery() {
  const dispatch = useDispatch();
  // A suggestion card is drawn for each key of `CARD_TYPES`, so a new type appears here by itself.
  // The limit's counts lie below, at and above a limit of 2.
  return (
    <GalleryPage title="Sponsorships">
      <Specimen name="Routes that no screen opens" isRow>
        <Button size="small" text="Find contacts" onPress={() => dispatch(openContactSettingsPopUp())} />
        <Button size="small" text="Contact a member" onPress={() => dispatch(openContactMemberModal(user))} />
      </Specimen>
      <Specimen name="Suggestions" isRow>
        {(Object.keys(CARD_TYPES) as (keyof typeof CARD_TYPES)[]).map((type) => (
          <View key={type} style={{ width: 160 }}>
            <UserCard user={user} type={type} onSponsorAction={nothing} ignoreUserSuggestionAction={nothing} />
          </View>
        ))}
      </Specimen>
      <Specimen name="The month's limit">
        <SponsorshipLimitCard isLoading />
        {[0, 1, 2, 3, 5].map((count) => (
          <SponsorshipLimitCard key={count} count={count} limit={2} />
        ))}
      </Specimen>
    </GalleryPage>
  );
}
