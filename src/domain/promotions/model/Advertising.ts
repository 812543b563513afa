import { isDeepEqual } from '@/core/isDeepEqual';

export const AdvertisingTypeEnum = { CLASSIFIED: 'classified' } as const;
export type AdvertisingTypeEnum = (typeof AdvertisingTypeEnum)[keyof typeof AdvertisingTypeEnum];

/** The ads for which an advertising is meant. */
export interface AdvertisingContext {
  category: string;
  type: string;
}

export interface AdvertisingResponse {
  uuid: string;
  campaignName: string;
  context: AdvertisingContext;
  content?: { banner_image?: string; link: string; text: string; title: string; link_text?: string };
}

/** A partner's card in the detail of an ad. */
export interface Advertising extends Omit<AdvertisingResponse, 'content'> {
  advertisingType: AdvertisingTypeEnum;
  content: { bannerImage?: string; link?: string; text?: string; title?: string; linkText?: string };
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getAdvertisings: AdvertisingResponse[];
  }
}

export const normalizeAdvertising = (
  { content, ...campaign }: AdvertisingResponse,
  advertisingType: AdvertisingTypeEnum,
): Advertising => ({
  ...campaign,
  advertisingType,
  content: {
    bannerImage: content?.banner_image,
    link: content?.link,
    text: content?.text,
    title: content?.title,
    linkText: content?.link_text,
  },
});

/** A context with a condition that we don't know matches no ad. */
export const hasSameContext = (held: AdvertisingContext, wanted?: Partial<AdvertisingContext>) =>
  !!wanted && isDeepEqual(held, wanted);
