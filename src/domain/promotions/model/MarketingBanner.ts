type LanguageCode = 'fr' | 'en';

export interface BannerResponse {
  uuid: string;
  campaignName: string;
  /** Where it is placed. */
  type: string;
  default: boolean;
  context: { type: string[]; category: string[] };
  content: Record<'link' | `${'alt' | 'image_web' | 'image_mobile'}_${LanguageCode}`, string>;
}

/** A banner of the home, in one language. */
export interface MarketingBanner {
  uuid: string;
  imageSrc: { uri: string };
  imageAlt: string;
  url: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getBanners: BannerResponse[];
  }
}

export const normalizeBannerResponse = (banners: BannerResponse[], language: LanguageCode): MarketingBanner[] =>
  banners.map(({ uuid, content }) => ({
    uuid,
    imageSrc: { uri: content[`image_mobile_${language}`] },
    imageAlt: content[`alt_${language}`],
    url: content.link,
  }));
