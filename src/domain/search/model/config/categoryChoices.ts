/*
 * Builds the tree of the category filter and a short list of suggested categories. An entry pairs
 * a category id with the key of its label and a weight. In a parent's group the first member
 * carries the parent's own id, and choiceGroup takes the value of the group from that member, so
 * the parent must stay first. Its weight of 100 also keeps it above its children, which start at
 * 99.
 */
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { choice, choiceGroup } from './choices';

/** The group of animals and its one member have a label each. */
type LabelledCategory = Exclude<CategoryEnum, 'animals'>;

/**
 * Fits only where the label key is "category." followed by the id. Another label needs choice
 * itself, as the suggested vacations__rentals does.
 */
const categoryChoice = (id: LabelledCategory, weight: number) => choice(id, `category.${id}`, weight);

/** Its first member stands for the whole of it. The picker orders members by their weights, not as they are listed. */
const parentChoice = (id: LabelledCategory, weight: number, weights: { [Member in LabelledCategory]?: number }) =>
  choiceGroup(`category.${id}`, weight, [
    choice(id, 'category.all_single_category', 100),
    ...Object.entries(weights).map(([member, itsWeight]) => categoryChoice(member as LabelledCategory, itsWeight)),
  ]);

/**
 * Weights rank entries within their own level only. In clothing they give baby, children,
 * jewellery, luggage, men, women (99 down to 94), although women are listed third.
 */
export const CATEGORY_CHOICES = [
  choice('', 'category.all_categories', 10000),
  parentChoice('realestate', 1000, {
    realestate__sale: 99,
    realestate__rent: 98,
    realestate__share: 97,
    realestate__sale__new: 96,
  }),
  parentChoice('vacations', 900, { vacations__guest_rooms: 99, vacations__rentals: 98 }),
  parentChoice('home', 800, {
    home__antiques: 99,
    home__furniture: 98,
    home__cooking: 97,
    home__electronics: 96,
    home__computer: 95,
    home__audio_video: 94,
    home__school: 93,
    home__diy: 92,
    home__gardening: 91,
    home__food_wine: 90,
    home__beauty: 89,
    home__medical: 88,
  }),
  parentChoice('service', 700, {
    service__childcare: 99,
    service__teaching: 98,
    service__car_sharing: 97,
    service__one_time: 96,
    service__events: 95,
  }),
  parentChoice('job', 600, {
    job__full_time: 99,
    job__internship: 98,
    job__replacement: 97,
    job__civic_service: 96,
    job__exchange: 95,
  }),
  parentChoice('vehicles', 500, {
    vehicles__classic: 99,
    vehicles__cars: 98,
    vehicles__bikes: 97,
    vehicles__boats: 96,
    vehicles__accessories: 95,
  }),
  parentChoice('clothing', 400, {
    clothing__baby: 99,
    clothing__children: 98,
    clothing__women: 94,
    clothing__men: 95,
    clothing__jewellery: 97,
    clothing__luggage: 96,
  }),
  choiceGroup('category.animals.parent', 300, [choice('animals', 'category.animals.child', 100)]),
  parentChoice('hobbies', 200, {
    hobbies__sports: 99,
    hobbies__books: 97,
    hobbies__music: 96,
    hobbies__bicycles: 95,
    hobbies__collection: 94,
    hobbies__other: 93,
    hobbies__toys: 92,
  }),
  parentChoice('event', 100, { event__travel: 99, event__tickets: 98, event__private_sales: 97 }),
  categoryChoice('non_profit', 1),
];

/**
 * These categories are also in the tree above. Here they have weights of their own, 1000 down to
 * 997, and filterDefinitions passes them as defaultValues beside the full tree.
 */
export const SUGGESTED_CATEGORY_CHOICES = [
  categoryChoice('realestate__rent', 1000),
  categoryChoice('realestate__sale', 999),
  choice('vacations__rentals', 'category.suggested.vacations__rentals', 998),
  categoryChoice('home__furniture', 997),
];
