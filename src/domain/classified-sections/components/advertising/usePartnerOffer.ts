/*
 * Looks up an offer in the store, requests it when it is missing, and turns it into the props of a
 * card. The effect only dispatches the request; the selector picks the offer up once the store
 * holds it, and the hook then returns a card. A press records the event before it opens the link.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { AdvertisingTypeEnum } from '@/domain/promotions/model/Advertising';
import { AdvertisingSelectors, AdvertisingSlice } from '@/domain/promotions/store/AdvertisingSlice';
import { openOrTell } from '@/links/outside/openOrTell';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

const { requestAdvertisings } = AdvertisingSlice.actions;

type Ad = Partial<Pick<NewClassified, 'uuid' | 'slug' | 'category' | 'type'>>;

interface Options {
  isPublished: boolean;
  /** Also asks when the ad turns out to be online after it was opened. */
  asksLate?: boolean;
}

/** A partner's offer for an ad's category and type, as a card takes it. Offers are written in French only. */
export function usePartnerOffer({ uuid, slug, category, type }: Ad, { isPublished, asksLate = false }: Options) {
  const dispatch = useDispatch();
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const offer = useTypedSelector((state) => AdvertisingSelectors.classifiedAdvertising(state, { category, type }));
  const isEligible = isPublished && locale === 'fr';
  const isMissing = isEligible && !offer;

  // The check is made here and not in the effect's dependencies, so a change of isMissing does not
  // by itself send a request.
  const askIfMissing = useEffectEvent(() => {
    if (!isMissing || !uuid) return;
    dispatch(requestAdvertisings({ resourceType: AdvertisingTypeEnum.CLASSIFIED, resourceUuid: uuid }));
  });
  // Stays false without asksLate, and the effect then runs once per uuid. With it, an ad that goes
  // online turns this to true and runs the effect again; when the offer arrives it turns back to
  // false, and that run asks for nothing.
  const isDueLate = asksLate && isMissing;
  useEffect(() => askIfMissing(), [uuid, isDueLate]);

  // An offer that is already in the store stays unused while the ad is offline or the language is
  // another.
  if (!isEligible || !offer) return undefined;
  // The link is kept apart because the rest is spread onto the card, which has no such prop.
  const { link, ...content } = offer.content;

  const onPress = () => {
    trackQvlEvent('classified - advertising_banner', {
      ad_category: category,
      ad_id: uuid,
      ad_slug: slug,
      ad_type: type,
      campaign_id: offer.uuid,
      partner_name: offer.campaignName,
    });
    openOrTell(link ?? '');
  };

  return { ...content, onPress };
}
