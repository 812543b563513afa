import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MemberRelationSelectors, MemberRelationSlice } from '@/domain/network/store/MemberRelationSlice';
import { NavigationActions } from '@/navigation/actions';
import type { RouteParams } from '@/navigation/RouteParams';
import { useNavigation } from '@/navigation/useNavigation';
import { tellFailure } from '@/services/answers/askAndTell';
import { useFocusEffectNavigation } from '@/ui/hooks/useFocusEffectNavigation';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { SponsorshipDecision } from './SponsorshipDecision';
import { t } from './texts';

type Params = Partial<RouteParams['CONFIRM_SPONSORSHIP_SCREEN']>;

/** Where a member says how they know another, and sponsors them. The relation is given, or loaded by the other's id. */
export default function ConfirmSponsorshipScreen() {
  const params: Params = useNavigation<'CONFIRM_SPONSORSHIP_SCREEN'>().state.params ?? {};
  // A link may reach the open screen, and keeps nothing of the member before.
  return <Confirmation key={[params.memberRelation?.id, params.relatedMemberId].join()} {...params} />;
}

function Confirmation({ memberRelation, relatedMemberId, isRequest }: Params) {
  const dispatch = useDispatch();
  const leave = useLeave();
  const storedRelation = useTypedSelector((state) => MemberRelationSelectors.relationWith(state, relatedMemberId));
  // What the store holds may be an earlier visit's: only an answer to this one counts.
  const [isAnswered, setAnswered] = useState(false);

  useFocusEffectNavigation(() => {
    if (!memberRelation && relatedMemberId)
      dispatch(MemberRelationSlice.actions.requestMemberRelation({ relatedMemberId }));
  });

  useOutcome(storedRelation?.statusType, {
    resolved: () => setAnswered(true),
    rejected() {
      const text = storedRelation?.errorCode === 404 ? t('notFound') : storedRelation?.error;
      dispatch(tellFailure({ toast: 'member relation', text }));
      leave(NavigationActions.back());
    },
  });

  return (
    <Screen title={t(isRequest ? 'isARequestTitle' : 'notARequestTitle')}>
      <Loaded
        value={memberRelation ?? (isAnswered ? storedRelation?.memberRelation : undefined)}
        status="PENDING"
        missing={<></>}
      >
        {(relation) => <SponsorshipDecision key={relation.id} memberRelation={relation} leave={leave} />}
      </Loaded>
    </Screen>
  );
}
