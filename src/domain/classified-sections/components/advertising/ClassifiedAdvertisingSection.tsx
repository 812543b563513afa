import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { AdvertisingTypeEnum } from '@/domain/promotions/model/Advertising';
import { AdvertisingSelectors, AdvertisingSlice } from '@/domain/promotions/store/AdvertisingSlice';
import { openOrTell } from '@/links/outside/openOrTell';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { Advertising } from './Advertising';

const { requestAdvertisings } = AdvertisingSlice.actions;

/** A partner's offer for the ad's category and type. Offers are written in French only. */
export function ClassifiedAdvertisingSection() {
  const dispatch = useDispatch();
  const { uuid, slug, category, type, publicationStatus } = useClassifiedContext().newClassified ?? {};
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const offer = useTypedSelector((state) => AdvertisingSelectors.classifiedAdvertising(state, { category, type }));
  const isEligible = publicationStatus === ClassifiedPublicationStatus.PUBLISHED && locale === 'fr';

  const ask = useEffectEvent((resourceUuid: string) => {
    if (isEligible && !offer)
      dispatch(requestAdvertisings({ resourceType: AdvertisingTypeEnum.CLASSIFIED, resourceUuid }));
  });
  useEffect(() => {
    if (uuid) ask(uuid);
  }, [uuid]);

  if (!isEligible || !offer) return null;
  const { link, ...content } = offer.content;

  const press = () => {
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

  return (
    <Section>
      <Advertising {...content} onPress={press} />
    </Section>
  );
}
