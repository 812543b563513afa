import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { USER_ROLES, type Role } from '@/core/member/roles';
import type { GlobalKey } from '@/i18n/translate';
import { AD_TYPES, type AdTypeOption } from './AD_TYPES';

type ExtraFilter = 'rooms' | 'surface' | 'dates' | 'capacity' | 'year' | 'kilometers' | 'clothingSize';
type CategoryIconName =
  | 'realestate'
  | 'vacation'
  | 'home'
  | 'service'
  | 'job'
  | 'car'
  | 'cloth'
  | 'pet'
  | 'entertainment'
  | 'ticket'
  | 'asso';

export interface CategoryTreeNode {
  value: CategoryEnum;
  i18nKey: GlobalKey;
  /** At the top level only. */
  iconName?: CategoryIconName;
  /** Most top-level categories have none: the creation flow then offers its own. */
  adTypes?: readonly AdTypeOption[];
  extraFilters?: readonly ExtraFilter[];
  userRestriction?: Role;
}

export interface TopCategory extends CategoryTreeNode {
  iconName: CategoryIconName;
  subFilters: readonly CategoryTreeNode[];
}

type PathOf<Key> = Key extends `categories:${infer Path}` ? Path : never;

const subCategory = (
  name: keyof typeof CategoryEnum,
  path: PathOf<GlobalKey>,
  adTypes: readonly AdTypeOption[],
  extraFilters?: ExtraFilter[],
): CategoryTreeNode => ({ value: CategoryEnum[name], i18nKey: `categories:${path}`, adTypes, extraFilters });

/** In the order of the pickers. New-build programmes are a category, but have no place here. */
export const categoriesWithoutAll: readonly TopCategory[] = [
  {
    value: CategoryEnum.REALESTATE,
    i18nKey: 'categories:realestate.label',
    iconName: 'realestate',
    subFilters: [
      subCategory('REALESTATE_BUY', 'realestate.subcategories.buy', AD_TYPES.PROPERTY_SALE, ['rooms', 'surface']),
      subCategory('REALESTATE_RENT', 'realestate.subcategories.rent', AD_TYPES.PROPERTY_RENTAL, ['rooms', 'surface']),
      subCategory('REALESTATE_FLATSHARE', 'realestate.subcategories.flatshare', AD_TYPES.FLATSHARE),
    ],
  },
  {
    value: CategoryEnum.VACATIONS,
    i18nKey: 'categories:realestateVacation.label',
    iconName: 'vacation',
    subFilters: [
      subCategory('VACATIONS_RENTALS', 'realestateVacation.subcategories.vacations', AD_TYPES.STAY, [
        'dates',
        'rooms',
        'capacity',
      ]),
      subCategory('VACATIONS_GUEST_ROOM', 'realestateVacation.subcategories.guestRoom', AD_TYPES.STAY, [
        'dates',
        'rooms',
        'capacity',
      ]),
    ],
  },
  {
    value: CategoryEnum.HOME,
    i18nKey: 'categories:home.label',
    iconName: 'home',
    subFilters: [
      subCategory('HOME_ANTIQUES', 'home.subcategories.antiques', AD_TYPES.GOODS),
      subCategory('HOME_FURNITURES', 'home.subcategories.furnitures', AD_TYPES.GOODS),
      subCategory('HOME_COOKING', 'home.subcategories.cooking', AD_TYPES.GOODS),
      subCategory('HOME_ELECTRONICS', 'home.subcategories.electronics', AD_TYPES.GOODS),
      subCategory('HOME_COMPUTER', 'home.subcategories.computer', AD_TYPES.GOODS, ['year']),
      subCategory('HOME_AUDIOVIDEO', 'home.subcategories.audiovideo', AD_TYPES.GOODS),
      subCategory('HOME_SCHOOL_SUPPLIES', 'home.subcategories.schoolsupplies', AD_TYPES.GOODS),
      subCategory('HOME_DIY', 'home.subcategories.diy', AD_TYPES.GOODS),
      subCategory('HOME_GARDENING', 'home.subcategories.gardening', AD_TYPES.GOODS),
      subCategory('HOME_FOOD', 'home.subcategories.food', AD_TYPES.GOODS),
      subCategory('HOME_BEAUTY', 'home.subcategories.beauty', AD_TYPES.GOODS),
      subCategory('HOME_MEDICAL_SUPPLY', 'home.subcategories.medicalsupply', AD_TYPES.GOODS),
    ],
  },
  {
    value: CategoryEnum.SERVICE,
    i18nKey: 'categories:service.label',
    iconName: 'service',
    subFilters: [
      subCategory('SERVICE_BABYSITTING', 'service.subcategories.babysitting', AD_TYPES.BABYSITTING),
      subCategory('SERVICE_TEACHING', 'service.subcategories.tutoring', AD_TYPES.LESSONS),
      subCategory('SERVICE_CAR_SHARING', 'service.subcategories.carSharing', AD_TYPES.HELP),
      subCategory('SERVICE_ONE_TIME', 'service.subcategories.onetime', AD_TYPES.HELP),
      subCategory('SERVICE_EVENTS', 'service.subcategories.events', AD_TYPES.VENUE, ['capacity']),
    ],
  },
  {
    value: CategoryEnum.JOB,
    i18nKey: 'categories:job.label',
    iconName: 'job',
    adTypes: AD_TYPES.JOB,
    subFilters: [
      subCategory('JOB_FULLTIME', 'job.subcategories.fulltime', AD_TYPES.JOB),
      subCategory('JOB_INTERNSHIP', 'job.subcategories.internship', AD_TYPES.JOB),
      subCategory('JOB_REPLACEMENT', 'job.subcategories.replacement', AD_TYPES.REPLACEMENT),
      subCategory('JOB_CIVIC_SERVICE', 'job.subcategories.civicService', AD_TYPES.JOB),
      subCategory('JOB_EXCHANGE', 'job.subcategories.exchange', AD_TYPES.JOB),
    ],
  },
  {
    value: CategoryEnum.VEHICLES,
    i18nKey: 'categories:vehicles.label',
    iconName: 'car',
    subFilters: [
      subCategory('VEHICLES_COLLECTION', 'vehicles.subcategories.classiccars', AD_TYPES.SALE_OR_HIRE, [
        'kilometers',
        'year',
      ]),
      subCategory('VEHICLES_CARS', 'vehicles.subcategories.cars', AD_TYPES.SALE_OR_HIRE, ['kilometers', 'year']),
      subCategory('VEHICLES_BIKES', 'vehicles.subcategories.bikes', AD_TYPES.SALE_OR_HIRE, ['kilometers', 'year']),
      subCategory('VEHICLES_BOATS', 'vehicles.subcategories.boats', AD_TYPES.SALE_OR_HIRE),
      subCategory('VEHICLES_ACCESSORIES', 'vehicles.subcategories.accessories', AD_TYPES.GOODS),
    ],
  },
  {
    value: CategoryEnum.CLOTHING,
    i18nKey: 'categories:clothing.label',
    iconName: 'cloth',
    subFilters: [
      subCategory('CLOTHING_BABY_ACCESSORIES', 'clothing.subcategories.baby', AD_TYPES.GOODS),
      subCategory('CLOTHING_CHILDREN', 'clothing.subcategories.children', AD_TYPES.GOODS, ['clothingSize']),
      subCategory('CLOTHING_WOMEN', 'clothing.subcategories.women', AD_TYPES.GOODS, ['clothingSize']),
      subCategory('CLOTHING_MEN', 'clothing.subcategories.men', AD_TYPES.GOODS, ['clothingSize']),
      subCategory('CLOTHING_JEWELLERY', 'clothing.subcategories.jewellery', AD_TYPES.GOODS),
      subCategory('CLOTHING_LUGGAGE', 'clothing.subcategories.luggage', AD_TYPES.GOODS),
    ],
  },
  {
    value: CategoryEnum.ANIMALS,
    i18nKey: 'categories:animals.label',
    iconName: 'pet',
    adTypes: AD_TYPES.SALE_OR_GIFT,
    subFilters: [],
  },
  {
    value: CategoryEnum.HOBBIES,
    i18nKey: 'categories:hobbies.label',
    iconName: 'entertainment',
    subFilters: [
      subCategory('HOBBIES_SPORTS', 'hobbies.subcategories.sports', AD_TYPES.SALE_OR_HIRE),
      subCategory('HOBBIES_BOOKS', 'hobbies.subcategories.books', AD_TYPES.GOODS),
      subCategory('HOBBIES_MUSIC', 'hobbies.subcategories.music', AD_TYPES.SALE_OR_HIRE),
      subCategory('HOBBIES_NONMOTORIZED', 'hobbies.subcategories.nonmotorized', AD_TYPES.GOODS),
      subCategory('HOBBIES_COLLECTION', 'hobbies.subcategories.collection', AD_TYPES.GOODS),
      subCategory('HOBBIES_GAME', 'hobbies.subcategories.game', AD_TYPES.GOODS),
      subCategory('HOBBIES_HOBBIES', 'hobbies.subcategories.hobbies', AD_TYPES.GOODS),
    ],
  },
  {
    value: CategoryEnum.EVENT,
    i18nKey: 'categories:events.label',
    iconName: 'ticket',
    subFilters: [
      subCategory('EVENT_TRANPORTATION', 'events.subcategories.tranportation', AD_TYPES.SALE_OR_GIFT, ['capacity']),
      subCategory('EVENT_TICKETS', 'events.subcategories.tickets', AD_TYPES.SALE_OR_GIFT, ['capacity']),
      subCategory('EVENT_PRIVATESALES', 'events.subcategories.privatesales', AD_TYPES.SALE_OR_GIFT),
    ],
  },
  {
    value: CategoryEnum.NON_PROFIT,
    i18nKey: 'categories:nonprofit.label',
    iconName: 'asso',
    adTypes: AD_TYPES.NON_PROFIT,
    userRestriction: USER_ROLES.MEMBER,
    subFilters: [],
  },
];

const allCategories = { value: undefined, i18nKey: 'categories:all.label', subFilters: [] } as const;

export const categoryTree = [allCategories, ...categoriesWithoutAll] as const;
