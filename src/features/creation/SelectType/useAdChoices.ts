import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn, JobArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { currentProProfileSelector } from '@/domain/pros/store/profile/profileProSelectors';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { translate } from '@/i18n/translate';
import { useNavigation } from '@/navigation/useNavigation';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { AllCategoriesById } from '../categories/categoryLookups';
import { SuggestedCategoriesSelectors, SuggestedCategoriesSlice } from '../store/SuggestedCategoriesSlice';
import { t } from './texts';

const { INDIVIDUAL, PRO, ASSO } = OwnerTypes;
const { OFFERS_TYPE, RESEARCHES_TYPE } = ClassifiedsTypes;

/** What a draft is made of. */
export interface AdChoices {
  ownerType: OwnerTypes;
  title: string;
  category?: CategoryEnum;
  type?: ClassifiedsTypes;
}

const DEFAULT_TYPES = [
  ['offering', 'sell'],
  ['looking_for', 'search'],
  ['give', 'give'],
  ['lending', 'lend'],
  ['exchange', 'trade'],
] as const;

export const getAdTypeOptions = (category: CategoryEnum): { value: ClassifiedsTypes; label: string }[] =>
  AllCategoriesById[category]?.adTypes?.map(({ value, label }) => ({ value, label: translate(label) })) ??
  DEFAULT_TYPES.map(([value, key]) => ({ value, label: t(key) }));

/** Where jobs are reserved, companies and associations offer them and individuals look for them. */
function ownerTypesFor(reservedJobType?: ClassifiedsTypes): OwnerTypes[] {
  if (reservedJobType === OFFERS_TYPE) return [PRO, ASSO];
  return reservedJobType === RESEARCHES_TYPE ? [INDIVIDUAL] : [INDIVIDUAL, PRO, ASSO];
}

/** The four choices. They start from the route and the draft still held, and then are the screen's own. */
export function useAdChoices() {
  const dispatch = useDispatch();
  const { params = {} } = useNavigation<'SELECT_AD_TYPE_SCREEN'>().state;
  const suggestedCategories = useTypedSelector(SuggestedCategoriesSelectors.items);
  const areJobsReserved = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY)?.isUsed;

  const [choices, setChoices] = useState((): AdChoices => {
    const state = storeAccess.getState();
    const item = ClassifiedCreationSelectors.item(state);
    // A payment page can end the flow with its ad still held: that one is done with.
    const { publicationStatus = ClassifiedPublicationStatus.DRAFT } = item;
    const storedDraft: NewClassified = publicationStatus === ClassifiedPublicationStatus.DRAFT ? item : {};
    const defaultOwnerType = currentProProfileSelector(state)?.status === 'published' ? PRO : INDIVIDUAL;
    return {
      ownerType: params.ownerType || storedDraft.ownerType || defaultOwnerType,
      title: storedDraft.title ?? '',
      category: params.category || storedDraft.category,
      type: params.type || storedDraft.type,
    };
  });
  const { ownerType, title, category, type } = choices;
  const choose = (change: Partial<AdChoices>) => setChoices((now) => ({ ...now, ...change }));

  function chooseCategory(newCategory: CategoryEnum) {
    const keptType = getAdTypeOptions(newCategory).find(({ value }) => value === type)?.value;
    choose({
      category: newCategory,
      type: keptType ?? (newCategory === CategoryEnum.VACATIONS_RENTALS ? OFFERS_TYPE : undefined),
    });
  }

  function trackFilled() {
    if (!category || !type) return;
    const rank = suggestedCategories.indexOf(category) + 1;
    trackQvlEvent('ad creation - type and category filled', {
      ad_category: category,
      ad_type: type,
      member_category: ownerType,
      suggestion: rank ? `${rank}` : 'other',
    });
  }

  useEffect(
    () => void dispatch(SuggestedCategoriesSlice.actions.suggestedCategoriesRequest({ title })),
    [dispatch, title],
  );
  const trackChange = useEffectEvent(trackFilled);
  useEffect(() => trackChange(), [category, type]);

  const isReservedJob = !!areJobsReserved && isCategoryIn(JobArray, category);
  const ownerTypes = ownerTypesFor(isReservedJob ? type : undefined);
  if (!ownerTypes.includes(ownerType)) choose({ ownerType: ownerTypes[0] });

  return { choices, choose, chooseCategory, ownerTypes, isReservedJob, suggestedCategories, trackFilled };
}
