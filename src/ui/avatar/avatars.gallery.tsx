/*
 * Lays out the avatar components side by side, in the states that are hard to reach in the
 * application: no picture, a picture that fails to load, and stacks beyond their limit. One list
 * of persons feeds most of the specimens.
 */
import { GalleryPage } from '../gallery/GalleryPage';
import { missingPicture, samplePicture } from '../gallery/samplePicture';
import { Specimen } from '../gallery/Specimen';
import { Avatar, type AvatarPerson } from './Avatar';
import { AvatarAdImageCombo } from './AvatarAdImageCombo';
import { AvatarsStack } from './AvatarsStack';
import { RoundedUserImage } from './RoundedUserImage';

/**
 * The order matters: the ad combinations take the first two by index, one with a picture and one
 * without, and a limited stack shows the list from its start. The last two have a URL that fails,
 * so they show the fallback portraits rather than the default drawings.
 */
const PERSONS: AvatarPerson[] = [
  { gender: 'female', pictureUrl: samplePicture('members/camille-durand') },
  { gender: 'male' },
  { gender: 'female' },
  { gender: 'male', pictureUrl: missingPicture() },
  { gender: 'female', pictureUrl: missingPicture() },
];

export default function AvatarsGallery() {
  // With five persons, a limit of 2 gives "+3" and a limit of 3 gives "+2". `Array(20)` adds empty
  // places that are counted but never drawn: 25 entries at a limit of 3 give "+22", which tests
  // the counter with two digits.
  return (
    <GalleryPage title="Avatars">
      <Specimen name="A picture, none, a failed one" isRow>
        {PERSONS.map((person, index) => (
          <Avatar key={index} person={person} size={64} />
        ))}
      </Specimen>
      <Specimen name="RoundedUserImage" isRow>
        <RoundedUserImage source={{ uri: samplePicture('members/antoine-girard') }} />
        <RoundedUserImage source={{ uri: missingPicture() }} gender="WOMAN" size={120} />
      </Specimen>
      <Specimen name="With an ad: both, the ad, the member, neither" isRow>
        <AvatarAdImageCombo person={PERSONS[0]} classifiedImage={{ uri: samplePicture('maison') }} size={80} />
        <AvatarAdImageCombo person={PERSONS[1]} classifiedImage={{ uri: samplePicture('maison') }} size={48} />
        <AvatarAdImageCombo classifiedImage={{ uri: samplePicture('maison') }} size={48} />
        <AvatarAdImageCombo person={PERSONS[0]} size={48} />
        <AvatarAdImageCombo size={48} />
      </Specimen>
      <Specimen name="Stacks">
        <AvatarsStack persons={PERSONS} />
        <AvatarsStack persons={PERSONS} displayLimit={2} />
        <AvatarsStack persons={[...PERSONS, ...Array(20)]} displayLimit={3} />
        <AvatarsStack persons={PERSONS} displayLimit={3} size={48} />
        <AvatarsStack persons={PERSONS} displayLimit={3} size={48} shouldHideLimitCounter />
      </Specimen>
    </GalleryPage>
  );
}
