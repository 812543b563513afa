import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ReferralEntry } from '@/domain/network/model/referrals';
import { AskSponsorShipSelectors, AskSponsorShipSlice } from '@/domain/network/store/decisionSlices';
import { PotentialSponsorsSelectors, PotentialSponsorsSlice } from '@/domain/network/store/PotentialSponsorsSlice';
import { SUGGESTIONS_PER_PAGE } from '@/domain/network/tasks/listTasks';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ReferralCenterCards } from '../findContacts/ReferralCenterCards';
import { SuggestionList, type SuggestionProps } from '../suggestions/SuggestionList';
import { UserCard } from '../suggestions/UserCard';
import { useSuggestionDecisions } from '../suggestions/useSuggestionDecisions';
import { TabSection } from '../TabSection';
import { t } from './texts';

const PAGE = 'find_referrer';

const { requestPotentialSponsors } = PotentialSponsorsSlice.actions;

function SponsorCard({ entry: { member, isJustAsked }, position }: SuggestionProps<ReferralEntry>) {
  const { vanity } = member;
  const isAsking = useTypedSelector((state) => AskSponsorShipSelectors.isFetchingFor(state, vanity));
  const accept = () => AskSponsorShipSlice.actions.requestAskSponsorShip({ vanity, origin: 'social_graph' });
  const decisions = useSuggestionDecisions(PAGE, { member, position, accept });
  return (
    <UserCard
      user={member}
      type={isJustAsked ? 'INVITATION_SENT' : 'ASK_SPONSOR'}
      isLoading={isAsking}
      {...decisions}
    />
  );
}

/** A newcomer's first tab: the members whom they could ask for a sponsorship. */
export function PotentialSponsorsScreen() {
  const dispatch = useDispatch();
  const list = useTypedSelector(PotentialSponsorsSelectors.paged);
  const currentPage = useTypedSelector(PotentialSponsorsSelectors.currentPage) ?? 1;

  const loadFirst = () => dispatch(requestPotentialSponsors());
  const loadNext = () =>
    dispatch(requestPotentialSponsors({ page: currentPage + 1, itemsPerPage: SUGGESTIONS_PER_PAGE }));

  useTrackShown('referral - referral-center page viewed', { selected_tab: PAGE }, 'focus');
  useEffectOnce(loadFirst, []);

  return (
    <SuggestionList
      list={list}
      load={(which) => (which === 'first' ? loadFirst() : loadNext())}
      Card={SponsorCard}
      title={t('titlesuggested')}
      emptyText={t('suggested.nothingtoshow')}
    >
      <TabSection title={t('titleimportcontact')}>
        <ReferralCenterCards fromPageAnalyticsLabel="sponsor_member" />
      </TabSection>
    </SuggestionList>
  );
}
