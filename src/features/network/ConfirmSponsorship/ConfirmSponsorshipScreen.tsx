import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { errorToast } from '@/domain/members/tasks/failures';
import { MemberRelationSelectors, MemberRelationSlice } from '@/domain/network/store/MemberRelationSlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { useFocusEffectNavigation } from '@/ui/hooks/useFocusEffectNavigation';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { useLeave } from '@/ui/hooks/useLeave';
import { Content } from './Content';
import { t } from './texts';

const { clear, requestMemberRelation } = MemberRelationSlice.actions;

/** Where a member says how they know another, and sponsors them. The relation is given, or loaded by the other's id. */
export default function ConfirmSponsorshipScreen() {
  const dispatch = useDispatch();
  const leave = useLeave();
  const { memberRelation, relatedMemberId, isRequest } =
    useNavigation<'CONFIRM_SPONSORSHIP_SCREEN'>().state.params ?? {};
  const stored = useTypedSelector(MemberRelationSelectors.memberRelation);
  const statusText = useTypedSelector(MemberRelationSelectors.statusText);
  const errorCode = useTypedSelector(MemberRelationSelectors.errorCode);
  // Until it is asked for, the store holds the relation of the last visit.
  const [askedId, setAskedId] = useState<string>();
  const isAsked = !!askedId && askedId === relatedMemberId;

  function load() {
    dispatch(clear());
    if (memberRelation || !relatedMemberId) return;
    dispatch(requestMemberRelation(relatedMemberId));
    setAskedId(relatedMemberId);
  }
  useFocusEffectNavigation(load, {}, [memberRelation?.id, relatedMemberId]);

  useOutcome(useTypedSelector(MemberRelationSelectors.statusType), {
    rejected() {
      if (!isAsked) return;
      dispatch(errorToast(errorCode === 404 ? t('notFound') : statusText));
      leave(NavigationActions.back());
    },
  });

  return (
    <Screen title={t(isRequest ? 'isARequestTitle' : 'notARequestTitle')}>
      <Loaded value={memberRelation ?? (isAsked ? stored : undefined)} status="PENDING" missing={<></>}>
        {(relation) => <Content key={relation.id} memberRelation={relation} leave={leave} />}
      </Loaded>
    </Screen>
  );
}
