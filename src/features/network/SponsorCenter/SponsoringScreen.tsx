import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PotentialRefereesScreen } from '../PotentialReferees/PotentialRefereesScreen';
import { PotentialSponsorsScreen } from '../PotentialSponsors/PotentialSponsorsScreen';

/** A newcomer looks for sponsors where a member looks for people to sponsor. */
export default function SponsoringScreen() {
  const isPending = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  return isPending ? <PotentialSponsorsScreen /> : <PotentialRefereesScreen />;
}
