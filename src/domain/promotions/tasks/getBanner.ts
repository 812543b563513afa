import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { sagaTranslations } from '@/services/microservices/texts';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeBannerResponse } from '../model/MarketingBanner';
import { BannerSlice } from '../store/BannerSlice';

const { getBannerSuccess, getBannerFailure } = BannerSlice.actions;

export function* getBanner(platform: PlatformClient) {
  const language = (yield* select(CurrentUserSelectors.locale)) === 'fr' ? 'fr' : 'en';
  yield* ask(() => platform.getBanners({ types: ['banner_home_page_sub'], page: 1, itemsPerPage: 1 }), {
    success: (banners) => getBannerSuccess(normalizeBannerResponse(banners, language)),
    failure: (problem) =>
      getBannerFailure({ error: problem?.detail || sagaTranslations('apiResponses.failure.default') }),
    thrown: ({ message }) => getBannerFailure({ error: message }),
  });
}
