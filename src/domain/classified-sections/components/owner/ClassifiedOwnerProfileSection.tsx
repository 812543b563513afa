import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isVacationRental } from '@/core/isVacationRental';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext, type ClassifiedContextValue } from '../ClassifiedContext';
import { useClassifiedDetailContext } from '../ClassifiedDetailContext';
import { isPrivateSeller } from '../privateHomes';
import { classifiedDetailT as t } from '../texts';

function hidesLastName(context: ClassifiedContextValue) {
  const ad = context.newClassified ?? context.classified;
  return isPrivateSeller(context) || ad?.category === CategoryEnum.REALESTATE_BUY_NEW || isVacationRental(ad);
}

/** The author's card, on an ad that belongs to no professional profile. */
export function ClassifiedOwnerProfileSection({ isPressable = true }: { isPressable?: boolean }) {
  const dispatch = useDispatch();
  const context = useClassifiedContext();
  const { classified = {}, isMyClassified } = context;
  const { modalManager } = useClassifiedDetailContext();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  if (classified.proProfileId) return null;

  function press() {
    if (classified.isTenantPackActive && !member?.isPriorityTenant && !isMyClassified) modalManager?.open('tenantPack');
    else if (classified.user) dispatch(navigateToUserProfileAction(classified.user, { shouldSponsor: false }));
  }

  return (
    <Section title={t('ownerProfileSection.title')}>
      <BaseCardView
        user={isMyClassified ? member : classified.user}
        isAnonymous={classified.isAnonymous}
        isNameTruncated={hidesLastName(context)}
        disabled={isPressable ? undefined : true}
        onPress={press}
        style={styles.card}
      >
        <UserCardViews.FullName />
        <UserCardViews.SponsorshipRow />
      </BaseCardView>
    </Section>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 0 } });
