/*
 * Gathers the owner type, title, category and type of a new ad, and decides how the ad goes on
 * from there. `useAdChoices` holds the choices, and `useEligibility` derives from them what the
 * member must have or buy first, which in turn selects the cards and the footer. A press on the
 * start button passes through `useStartPress`, which may hold it until a profile is known, and
 * then reaches `start`. From there the ad either moves to the recruiting screen or is created as a
 * draft by `useDraftRequest`.
 */
import { useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { rules } from '@/forms/rules/rules';
import { Select } from '@/forms/select/Select';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedCreateProProfileScreenAction } from '@/navigation/destinations/classifiedCreation';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { CloseButton } from '@/ui/header/CloseButton';
import { Header } from '@/ui/header/Header';
import { usePressOnceKnown, type Known } from '@/ui/hooks/useKnown';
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
import { getAdTypeOptions, useAdChoices, type AdChoices } from './useAdChoices';
import { useDraftRequest } from './useDraftRequest';
import { useEligibility } from './useEligibility';

/**
 * The order here is the order of the buttons, as `filter` keeps it. Which of them appear depends
 * on `ownerTypes`.
 */
const OWNER_OPTIONS = [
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
  // Called for its effect: nothing is taken from its result, and `UnitJobAdOptions` reads the
  // options from the store. The id is undefined as long as there is no profile.
  useProProfileOptions(eligibility.proProfile?.id);
  const draft = useDraftRequest();
  const scrollView = useRef<ScrollView>(null);
  const { ownerType, title, category, type } = choices;

  function start() {
    // Checked again although a blocked job has no footer: the press may have waited for the
    // profile, and it is the profile's arrival that can reveal the block.
    if (eligibility.isJobBlocked) return;
    // Comes before the branch, so the event is sent whichever way the ad goes on.
    trackFilled();
    // No draft is requested on this path. The choices travel with the navigation action instead.
    if (eligibility.goesThroughRecruitingSpace)
      return dispatch(navigateToClassifiedCreateProProfileScreenAction(choices));

    const isPrivateOffer = ownerType === OwnerTypes.INDIVIDUAL && type === ClassifiedsTypes.OFFERS_TYPE;
    // Either the object or `false`, and spreading `false` adds no key. An individual's
    // 'realestate__sale' offer gets `openToAgencyCalls: true` when agency calls are mandatory for
    // it, while the same offer by a professional is sent without the key.
    const agencies = isPrivateOffer && hasMandatoryAgencyCalls(choices) && { openToAgencyCalls: true };
    draft.create({ advantage: Advantage.EXCLUSIVE, category, ownerType, title, type, ...agencies });
  }

  const { onPress, isWaiting } = useStartPress(choices, eligibility.awaitedProfile, start);
  // Covers both waits, for the profile and for the creation, so the button is disabled from one to
  // the other and a second press can't create a second ad.
  const isBusy = draft.isCreating || isWaiting;

  // The tenant pack takes the place of the start button rather than joining it, so an ad that
  // needs the pack can't be started from here.
  const footer = eligibility.needsTenantPack ? (
    <FullWidthButton
      text={t('knowMore')}
      label={TOUCH.BUY_TENANT_PACK}
      isLoading={eligibility.isBuyingTenantPack}
      onPress={eligibility.buyTenantPack}
    />
  ) : (
    <>
      {eligibility.showsUnitJobAdOptions && <UnitJobAdOptions />}
      <FullWidthButton
        text={t('start')}
        label={TOUCH.START_AD_CREATION}
        isLoading={isBusy}
        isDisabled={!category || !type || isBusy}
        onPress={onPress}
      />
    </>
  );

  // A blocked job leaves the footer out, and the button in `ProProfileJobMandatory` becomes the
  // way on. The fields open one after another: the category needs a title, and the type needs a
  // category because its options come from it.
  return (
    <ScreenFrame footer={!eligibility.isJobBlocked && footer}>
      <Header hasShadow title={t('title')} right={<CloseButton onClose={() => dispatch(NavigationActions.back())} />} />
      <ScreenScrollView ref={scrollView}>
        <Heading text={t('youAre')} />
        <ButtonSelector
          options={OWNER_OPTIONS.filter(({ value }) => ownerTypes.includes(value))}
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
            errorMessage={draft.titleError}
            onChange={(value) => {
              // The refusal was about the title as it was sent, so it no longer applies once the
              // text changes.
              draft.forgetTitleError();
              choose({ title: value });
            }}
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

/**
 * Stands in when no profile has to be awaited: it is already resolved, and there is nothing to
 * retry. Being a constant, it stays the same object from one render to the next.
 */
const NOTHING_AWAITED: Known = { status: 'RESOLVED', retry() {} };

/** Waits for the profile that decides how the ad begins, unless the member changes their choices meanwhile. */
function useStartPress(choices: AdChoices, awaitedProfile: Known | undefined, start: () => void) {
  // The choices for which the button was last pressed. A ref, since noting them needn't render
  // anything.
  const choicesAtPress = useRef<AdChoices>(undefined);
  // The comparison is by identity, so it relies on `choices` remaining the same object until a
  // choice changes. If the member presses, then edits the title while the profile loads, `choices`
  // is another object by the time the answer comes and `start` isn't called.
  const { press, isWaiting } = usePressOnceKnown(
    awaitedProfile ?? NOTHING_AWAITED,
    () => choicesAtPress.current === choices && start(),
  );
  function onPress() {
    // Has to precede `press()`: with a profile that is already known, the callback may run at
    // once, and it would compare against the previous press.
    choicesAtPress.current = choices;
    press();
  }
  return { onPress, isWaiting };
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
