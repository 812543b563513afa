import { CategoryEnum } from '@/core/classified/CategoryEnum';

type Group = readonly CategoryEnum[];

/** `includes`, for a category that may be missing or come from outside. */
export const isCategoryIn = (group: Group, id: unknown) => group.includes(id as CategoryEnum);

export const isCategory = (id: unknown): id is CategoryEnum => isCategoryIn(Object.values(CategoryEnum), id);

const propertyCategories: Group = [
  CategoryEnum.REALESTATE_BUY,
  CategoryEnum.REALESTATE_BUY_NEW,
  CategoryEnum.REALESTATE_RENT,
  CategoryEnum.REALESTATE_FLATSHARE,
];

/** The two sub-categories, without "vacations" itself. */
export const VacationArray: Group = [CategoryEnum.VACATIONS_RENTALS, CategoryEnum.VACATIONS_GUEST_ROOM];

export const RealestateArray: Group = [CategoryEnum.REALESTATE, ...propertyCategories];

export const RealestateAndVacationArray: Group = [...RealestateArray, ...VacationArray];

export const JobArray: Group = [
  CategoryEnum.JOB,
  CategoryEnum.JOB_FULLTIME,
  CategoryEnum.JOB_INTERNSHIP,
  CategoryEnum.JOB_REPLACEMENT,
  CategoryEnum.JOB_CIVIC_SERVICE,
  CategoryEnum.JOB_EXCHANGE,
];

export const isJobSubCategory = (id?: string | null) => id !== CategoryEnum.JOB && isCategoryIn(JobArray, id);

/** How many pictures an ad may carry without a paid option. */
export function getFreeTierPicturesCount(id?: string | null) {
  if (isCategoryIn(VacationArray, id)) return 30;
  return isCategoryIn(propertyCategories, id) ? 10 : 3;
}
