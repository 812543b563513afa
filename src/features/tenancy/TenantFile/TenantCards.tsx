import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProfileCardMedium, ProfileCardMediumLoading } from '@/domain/members/components/profileCard/ProfileCardMedium';
import { ProfileInfoSelectors, ProfileInfoSlice } from '@/domain/members/store/ProfileInfoSlice';
import { avatarPerson } from '@/domain/tenancy/components/PersonLine';
import type { TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { tenantsOf, type TenantProfile } from '@/domain/tenancy/model/TenantProfile';
import { METRICS } from '@/theme/tokens';

export function TenantCards({ file }: { file?: TenantProfile }) {
  return (
    <View style={styles.cards}>
      {file?.mainTenant ? (
        tenantsOf(file).map((tenant, index) => {
          const { memberId, personId, firstName, lastName } = tenant;
          const id = memberId ?? personId ?? (index ? `${firstName}_${lastName}` : 'main_tenant');
          return <TenantCard key={id} id={id} tenant={tenant} />;
        })
      ) : (
        <ProfileCardMediumLoading />
      )}
    </View>
  );
}

function TenantCard({ id, tenant }: { id: string; tenant: TenantPerson }) {
  const dispatch = useDispatch();
  const { memberId, firstName, lastName, email, phoneNumber } = tenant;
  const summary = useTypedSelector((state) =>
    memberId ? ProfileInfoSelectors.profileInfoById(state)[memberId] : undefined,
  );
  const hasSummary = !!summary;

  useEffect(() => {
    if (memberId && !hasSummary) dispatch(ProfileInfoSlice.actions.requestProfileInfo({ id: memberId }));
  }, [dispatch, memberId, hasSummary]);

  const person = { id, firstName, lastName, ...avatarPerson(tenant) };
  return <ProfileCardMedium {...summary?.profileInfo} person={person} email={email} phone={phoneNumber} />;
}

// A card takes nine tenths of its room: in this much more, it lines up with the page on any phone.
const styles = StyleSheet.create({
  cards: { gap: METRICS.SPACING_16, marginBottom: METRICS.SPACING_24, marginHorizontal: '-5.55%' },
});
