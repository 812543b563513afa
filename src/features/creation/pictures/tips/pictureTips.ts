/*
 * Chooses the photo tips for a category and turns compact rows into the steps that the tips sheet
 * shows. A category is first mapped to a folder, which selects both the rows and the address of
 * the example images. The card is offered only when such a folder exists, while the steps fall
 * back to the home ones.
 */
import {
  isCategory,
  isCategoryIn,
  RealestateArray,
  VacationArray,
} from '@/domain/classified/model/categories/categoryGroups';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { t } from './texts';

interface PictureTipExample {
  source: string;
  type: 'good' | 'bad';
}

export interface PictureTipStep {
  title: string;
  text: string;
  layout: 'list' | 'grid';
  /** The sheet's height. Without it, the window's. */
  snapPoint?: number;
  isPortrait?: boolean;
  pictures: PictureTipExample[];
  nextCta: string;
}

/** `good` and `bad` hold the last figures of the files' names, which are also their order. */
interface TipRow extends Pick<PictureTipStep, 'layout' | 'snapPoint' | 'isPortrait'> {
  tip: `${'vacationsRental' | 'realEstate'}.step${1 | 2 | 3 | 4}` | `home.step${1 | 2 | 3}`;
  title: 'wideShots' | 'viewpoints' | 'quality' | 'assets' | 'framing';
  good: number[];
  bad?: number[];
  next?: 'addPictures';
}

/**
 * Both kinds share everything but their texts and the examples of the last step, which number four
 * for rentals and three for real estate.
 */
const propertyTips = (kind: 'vacationsRental' | 'realEstate', assets: number[]): TipRow[] => [
  { tip: `${kind}.step1`, title: 'wideShots', layout: 'list', snapPoint: 680, good: [1, 2, 3], bad: [5, 6] },
  { tip: `${kind}.step2`, title: 'viewpoints', layout: 'grid', snapPoint: 520, good: [1, 2, 3, 4] },
  { tip: `${kind}.step3`, title: 'quality', layout: 'grid', snapPoint: 630, good: [1, 3, 5], bad: [2, 4, 6] },
  { tip: `${kind}.step4`, title: 'assets', layout: 'list', snapPoint: 680, good: assets, next: 'addPictures' },
];

/** By the folder of their examples. */
const STEPS: Record<'rlx' | 'realEstate' | 'home', TipRow[]> = {
  rlx: propertyTips('vacationsRental', [1, 2, 3, 4]),
  realEstate: propertyTips('realEstate', [1, 2, 3]),
  home: [
    { tip: 'home.step1', title: 'viewpoints', layout: 'grid', isPortrait: true, good: [1, 2, 3, 4] },
    { tip: 'home.step2', title: 'quality', layout: 'grid', isPortrait: true, good: [1, 3], bad: [2, 4] },
    { tip: 'home.step3', title: 'framing', layout: 'grid', isPortrait: true, good: [1, 3], bad: [2, 4] },
  ],
};

/** A parent category has no tips. */
function folderOf(category?: string) {
  // The check also rejects undefined. A double underscore marks a subcategory, so "home" stops
  // here and "home__diy" goes on.
  if (!isCategory(category) || !category.includes('__')) return undefined;
  if (isCategoryIn(VacationArray, category)) return 'rlx';
  if (isCategoryIn(RealestateArray, category)) return 'realEstate';
  return category.startsWith('home') ? 'home' : undefined;
}

/**
 * Any non-empty type will do; its value plays no part.
 */
export const shouldDisplayTipsCard = (category?: string, type?: string) => !!type && !!folderOf(category);

export function getSteps(category?: string): PictureTipStep[] {
  const folder = folderOf(category) ?? 'home';
  // The place of a row gives the step number in the file name, so moving a row changes its images:
  // file 3 of the second home row is home/step2-3.jpg. With good 1, 3 and bad 2, 4 the sorted
  // files are 1, 2, 3, 4, so the verdicts alternate. The plain sort compares numbers as text,
  // which is right for single digits only: 10 would come before 2.
  return STEPS[folder].map(({ tip, title, good, bad = [], next, ...shape }, index) => ({
    ...shape,
    title: t(`titles.${title}`),
    text: t(`${tip}.text`),
    nextCta: t(next ?? 'next'),
    pictures: [...good, ...bad].sort().map((file) => ({
      source: buildQvlURL(`/images/adCreation/picturesTips/${folder}/step${index + 1}-${file}.jpg`),
      type: bad.includes(file) ? 'bad' : 'good',
    })),
  }));
}
