import { useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { rules } from '@/forms/rules/rules';
import { Select } from '@/forms/select/Select';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedCreateProProfileScreenAction } from '@/navigation/destinations/classifiedCreation';
import { navigateToBuyTenantPack, NavigateToBuyTenantPackSource } from '@/navigation/destinations/longTermRentals';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { CloseButton } from '@/ui/header/CloseButton';
import { Header } from '@/ui/header/Header';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { TitleCardInput } from '../cards/fields/TitleCardInput';
import { hasMandatoryAgencyCalls } from '../schemas/getAdCreationSchema';
import { useProProfileOptions } from '../useProProfileOptions';
import { ButtonSelector } from './ButtonSelector';
import { CategoryCardInput } from './CategoryCardInput';
import { EligibilityCards } from './EligibilityCards';
import { t } from './texts';
import { UnitJobAdOptions } from './UnitJobAdOptions';
import { getAdTypeOptions, useAdChoices } from './useAdChoices';
import { useEligibility } from './useEligibility';

const OWNERS = [
  { value: OwnerTypes.INDIVIDUAL, i18nKey: 'adcreation:individual', label: TOUCH.AD_CREATION_TYPE_INDIVIDUAL_SELECTED },
  { value: OwnerTypes.PRO, i18nKey: 'adcreation:pro', label: TOUCH.AD_CREATION_TYPE_PRO_SELECTED },
  { value: OwnerTypes.ASSO, i18nKey: 'adcreation:asso', label: TOUCH.AD_CREATION_TYPE_ASSO_SELECTED },
] as const;

/** The first screen of a new ad: as whom, its title, its category and its type. */
export default function ClassifiedSelectTypeScreen() {
  const dispatch = useDispatch();
  useTrackShown('ad creation - type and category viewed', {});
  const { choices, choose, chooseCategory, ownerTypes, isReservedJob, suggestedCategories, trackFilled } =
    useAdChoices();
  const eligibility = useEligibility(choices, isReservedJob);
  useProProfileOptions(eligibility.proProfile?.id);
  const isCreating = useTypedSelector(ClassifiedCreationSelectors.statusType) === StatusType.PENDING;
  const scrollView = useRef<ScrollView>(null);
  const { ownerType, title, category, type } = choices;

  function start() {
    trackFilled();
    if (eligibility.goesThroughRecruitingSpace)
      return dispatch(navigateToClassifiedCreateProProfileScreenAction(choices));

    const isPrivateOffer = ownerType === OwnerTypes.INDIVIDUAL && type === ClassifiedsTypes.OFFERS_TYPE;
    const agencies = isPrivateOffer && hasMandatoryAgencyCalls(choices) && { openToAgencyCalls: true };
    const classified = { advantage: Advantage.EXCLUSIVE, category, ownerType, title, type, ...agencies };
    dispatch(ClassifiedCreationSlice.actions.createClassifiedRequest({ classified }));
  }

  const footer = eligibility.needsTenantPack ? (
    <FullWidthButton
      text={t('knowMore')}
      label={TOUCH.BUY_TENANT_PACK}
      onPress={() => dispatch(navigateToBuyTenantPack(NavigateToBuyTenantPackSource.ClassifiedCreation))}
    />
  ) : (
    <>
      {eligibility.showsUnitJobAdOptions && <UnitJobAdOptions />}
      <FullWidthButton
        text={t('start')}
        label={TOUCH.START_AD_CREATION}
        isLoading={isCreating}
        isDisabled={!category || !type || isCreating}
        onPress={start}
      />
    </>
  );

  return (
    <ScreenFrame footer={!eligibility.isJobBlocked && footer}>
      <Header hasShadow title={t('title')} right={<CloseButton onClose={() => dispatch(NavigationActions.back())} />} />
      <ScreenScrollView ref={scrollView}>
        <Heading text={t('youAre')} />
        <ButtonSelector
          options={OWNERS.filter(({ value }) => ownerTypes.includes(value))}
          value={ownerType}
          onChange={(value) => choose({ ownerType: value })}
          errorText={eligibility.isJobBlocked && t('ownerTypeProProfileMandatory')}
          highlightText={eligibility.isLinkedToProfile && t('ownerTypeProProfile')}
        />
        <Heading text={t('about')} />
        <View style={styles.fields}>
          <TitleCardInput
            isFirstStep
            isEmbeddedInCard={false}
            title={getClassifiedTranslation('title')}
            icon={ClassifiedIcons.title}
            rules={rules.ClassifiedCreationTitle}
            value={title}
            onChange={(value) => choose({ title: value })}
          />
          {!!title && (
            <CategoryCardInput value={category} onChange={chooseCategory} suggestedCategories={suggestedCategories} />
          )}
          {category && (
            <Select
              label={t('type')}
              placeholder={t('selectType')}
              data={getAdTypeOptions(category)}
              value={type}
              onChange={(value) => choose({ type: value })}
            />
          )}
        </View>
        <EligibilityCards
          {...eligibility}
          hasCategory={!!category}
          onLayout={({ nativeEvent }) => scrollView.current?.scrollTo({ y: nativeEvent.layout.y, animated: true })}
        />
      </ScreenScrollView>
    </ScreenFrame>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" size={18} fontWeight={700} style={styles.heading}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  heading: { marginBottom: METRICS.SPACING_16, lineHeight: 24, color: COLORS.BLACK },
  fields: { gap: METRICS.SPACING_24 },
});
