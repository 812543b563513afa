import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import { BusinessSectorOptionsList, type BusinessSector } from '@/domain/classified/model/attributes/BusinessSector';
import { translateBusinessSectorToActivitySector } from '@/domain/classified/model/attributes/KnownActivityCategory';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
  NewClassifiedSourceEnum,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { CREATION_SOURCE } from '@/domain/members/model/pro/ProProfile';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { NEW_ACCOUNT_FAKE_ID } from '@/domain/pros/store/profile/ProProfileState';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { Field } from '@/forms/binding/Field';
import { submitOnce } from '@/forms/binding/submitOnce';
import { rules } from '@/forms/rules/rules';
import { useNavigation } from '@/navigation/useNavigation';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { GenericSelectCardInput, GenericTextCardInput } from '../cards/genericCardInputs';
import { t } from './texts';

const MAX_LENGTH = 70;

const FIELDS = [
  ['companyName', rules.ClassifiedCreateProProfileCompanyName],
  ['activitySector', rules.ClassifiedCreateProProfileActivitySector],
  ['title', rules.ClassifiedCreateProProfileTitle],
] as const;

type Values = Record<(typeof FIELDS)[number][0], string | undefined>;

/** The least of a professional profile, for who offers a job without one. Its worker goes on to create the ad. */
export default function ClassifiedCreateProProfileScreen() {
  const dispatch = useDispatch();
  const { title, ownerType, category, type } = useNavigation<'AD_PRO_PROFILE_CREATION'>().state.params ?? {};
  const form = useForm<Values>({ mode: 'onChange' });
  const profileId = useTypedSelector((state) => CurrentUserSelectors.currentUserProProfileUuidList(state)?.[0]);
  const [profileIdAtOpening] = useState(profileId);
  const isWaitingIn = (state: RootState) =>
    [
      profileProSelectors.proProfilePostStatus(state, NEW_ACCOUNT_FAKE_ID),
      // The status of an ad that is held is that of a flow under this screen.
      !ClassifiedCreationSelectors.item(state).uuid && ClassifiedCreationSelectors.statusType(state),
    ].includes(StatusType.PENDING);
  const isWaiting = useTypedSelector(isWaitingIn);
  useTrackShown('ad creation - pro profile creation page viewed', { title, ad_category: category, ad_type: type });

  function submit({ companyName, activitySector, title: role }: Values) {
    if (!title || !ownerType || !category || !type) return;
    const businessSector = activitySector as BusinessSector;
    const classified = { title, ownerType, category, type, businessSector };

    // The profile was made and only the ad failed: another try must not make a second profile.
    if (profileId !== profileIdAtOpening) {
      return dispatch(
        ClassifiedCreationSlice.actions.createClassifiedRequest({
          classified: { ...classified, advantage: Advantage.EXCLUSIVE },
          source: NewClassifiedSourceEnum.PRO_PROFILE,
        }),
      );
    }
    const proProfile = {
      title: role,
      activityCategory: translateBusinessSectorToActivitySector(businessSector),
      companyName,
      creationSource: CREATION_SOURCE.CLASSIFIED_FUNNEL_JOB,
    };
    dispatch(proProfileSlice.actions.updateProfilePro({ proProfile, classified }));
  }

  return (
    <ScreenFrame
      footer={
        <FullWidthButton
          text={t('next')}
          label={TOUCH.NEXT}
          isLoading={isWaiting}
          isDisabled={!form.formState.isValid || isWaiting}
          onPress={() => submitOnce(form, isWaitingIn, submit)()}
        />
      }
    >
      <Header hasShadow title={t('title')} left={<BackButton />} />
      <ScreenScrollView>
        <Text role="heading" size={18} fontWeight={700} style={styles.heading}>
          {t('describeYourActivity')}
        </Text>
        {FIELDS.map(([name, ruleSet]) => (
          <Field key={name} form={form} name={name} rules={ruleSet}>
            {({ value, onChange, errorMessage }) => {
              const card = { title: t(`fields.${name}.label`), isRequired: true, value, onChange, errorMessage };
              return name === 'activitySector' ? (
                <GenericSelectCardInput {...card} options={BusinessSectorOptionsList} />
              ) : (
                <GenericTextCardInput {...card} maxLength={MAX_LENGTH} />
              );
            }}
          </Field>
        ))}
      </ScreenScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ heading: { marginBottom: METRICS.SPACING_8, lineHeight: 24, color: COLORS.BLACK } });
