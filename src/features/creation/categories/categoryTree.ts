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

const sub = (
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
      sub('REALESTATE_BUY', 'realestate.subcategories.buy', AD_TYPES.PROPERTY_SALE, ['rooms', 'surface']),
      sub('REALESTATE_RENT', 'realestate.subcategories.rent', AD_TYPES.PROPERTY_RENTAL, ['rooms', 'surface']),
      sub('REALESTATE_FLATSHARE', 'realestate.subcategories.flatshare', AD_TYPES.FLATSHARE),
    ],
  },
  {
    value: CategoryEnum.VACATIONS,
    i18nKey: 'categories:realestateVacation.label',
    iconName: 'vacation',
    subFilters: [
      sub('VACATIONS_RENTALS', 'realestateVacation.subcategories.vacations', AD_TYPES.STAY, [
        'dates',
        'rooms',
        'capacity',
      ]),
      sub('VACATIONS_GUEST_ROOM', 'realestateVacation.subcategories.guestRoom', AD_TYPES.STAY, [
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
      sub('HOME_ANTIQUES', 'home.subcategories.antiques', AD_TYPES.GOODS),
      sub('HOME_FURNITURES', 'home.subcategories.furnitures', AD_TYPES.GOODS),
      sub('HOME_COOKING', 'home.subcategories.cooking', AD_TYPES.GOODS),
      sub('HOME_ELECTRONICS', 'home.subcategories.electronics', AD_TYPES.GOODS),
      sub('HOME_COMPUTER', 'home.subcategories.computer', AD_TYPES.GOODS, ['year']),
      sub('HOME_AUDIOVIDEO', 'home.subcategories.audiovideo', AD_TYPES.GOODS),
      sub('HOME_SCHOOL_SUPPLIES', 'home.subcategories.schoolsupplies', AD_TYPES.GOODS),
      sub('HOME_DIY', 'home.subcategories.diy', AD_TYPES.GOODS),
      sub('HOME_GARDENING', 'home.subcategories.gardening', AD_TYPES.GOODS),
      sub('HOME_FOOD', 'home.subcategories.food', AD_TYPES.GOODS),
      sub('HOME_BEAUTY', 'home.subcategories.beauty', AD_TYPES.GOODS),
      sub('HOME_MEDICAL_SUPPLY', 'home.subcategories.medicalsupply', AD_TYPES.GOODS),
    ],
  },
  {
    value: CategoryEnum.SERVICE,
    i18nKey: 'categories:service.label',
    iconName: 'service',
    subFilters: [
      sub('SERVICE_BABYSITTING', 'service.subcategories.babysitting', AD_TYPES.BABYSITTING),
      sub('SERVICE_TEACHING', 'service.subcategories.tutoring', AD_TYPES.LESSONS),
      sub('SERVICE_CAR_SHARING', 'service.subcategories.carSharing', AD_TYPES.HELP),
      sub('SERVICE_ONE_TIME', 'service.subcategories.onetime', AD_TYPES.HELP),
      sub('SERVICE_EVENTS', 'service.subcategories.events', AD_TYPES.VENUE, ['capacity']),
    ],
  },
  {
    value: CategoryEnum.JOB,
    i18nKey: 'categories:job.label',
    iconName: 'job',
    adTypes: AD_TYPES.JOB,
    subFilters: [
      sub('JOB_FULLTIME', 'job.subcategories.fulltime', AD_TYPES.JOB),
      sub('JOB_INTERNSHIP', 'job.subcategories.internship', AD_TYPES.JOB),
      sub('JOB_REPLACEMENT', 'job.subcategories.replacement', AD_TYPES.REPLACEMENT),
      sub('JOB_CIVIC_SERVICE', 'job.subcategories.civicService', AD_TYPES.JOB),
      sub('JOB_EXCHANGE', 'job.subcategories.exchange', AD_TYPES.JOB),
    ],
  },
  {
    value: CategoryEnum.VEHICLES,
    i18nKey: 'categories:vehicles.label',
    iconName: 'car',
    subFilters: [
      sub('VEHICLES_COLLECTION', 'vehicles.subcategories.classiccars', AD_TYPES.SALE_OR_HIRE, ['kilometers', 'year']),
      sub('VEHICLES_CARS', 'vehicles.subcategories.cars', AD_TYPES.SALE_OR_HIRE, ['kilometers', 'year']),
      sub('VEHICLES_BIKES', 'vehicles.subcategories.bikes', AD_TYPES.SALE_OR_HIRE, ['kilometers', 'year']),
      sub('VEHICLES_BOATS', 'vehicles.subcategories.boats', AD_TYPES.SALE_OR_HIRE),
      sub('VEHICLES_ACCESSORIES', 'vehicles.subcategories.accessories', AD_TYPES.GOODS),
    ],
  },
  {
    value: CategoryEnum.CLOTHING,
    i18nKey: 'categories:clothing.label',
    iconName: 'cloth',
    subFilters: [
      sub('CLOTHING_BABY_ACCESSORIES', 'clothing.subcategories.baby', AD_TYPES.GOODS),
      sub('CLOTHING_CHILDREN', 'clothing.subcategories.children', AD_TYPES.GOODS, ['clothingSize']),
      sub('CLOTHING_WOMEN', 'clothing.subcategories.women', AD_TYPES.GOODS, ['clothingSize']),
      sub('CLOTHING_MEN', 'clothing.subcategories.men', AD_TYPES.GOODS, ['clothingSize']),
      sub('CLOTHING_JEWELLERY', 'clothing.subcategories.jewellery', AD_TYPES.GOODS),
      sub('CLOTHING_LUGGAGE', 'clothing.subcategories.luggage', AD_TYPES.GOODS),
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
      sub('HOBBIES_SPORTS', 'hobbies.subcategories.sports', AD_TYPES.SALE_OR_HIRE),
      sub('HOBBIES_BOOKS', 'hobbies.subcategories.books', AD_TYPES.GOODS),
      sub('HOBBIES_MUSIC', 'hobbies.subcategories.music', AD_TYPES.SALE_OR_HIRE),
      sub('HOBBIES_NONMOTORIZED', 'hobbies.subcategories.nonmotorized', AD_TYPES.GOODS),
      sub('HOBBIES_COLLECTION', 'hobbies.subcategories.collection', AD_TYPES.GOODS),
      sub('HOBBIES_GAME', 'hobbies.subcategories.game', AD_TYPES.GOODS),
      sub('HOBBIES_HOBBIES', 'hobbies.subcategories.hobbies', AD_TYPES.GOODS),
    ],
  },
  {
    value: CategoryEnum.EVENT,
    i18nKey: 'categories:events.label',
    iconName: 'ticket',
    subFilters: [
      sub('EVENT_TRANPORTATION', 'events.subcategories.tranportation', AD_TYPES.SALE_OR_GIFT, ['capacity']),
      sub('EVENT_TICKETS', 'events.subcategories.tickets', AD_TYPES.SALE_OR_GIFT, ['capacity']),
      sub('EVENT_PRIVATESALES', 'events.subcategories.privatesales', AD_TYPES.SALE_OR_GIFT),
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
