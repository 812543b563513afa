import { act, fireEvent, screen } from '@testing-library/react-native';
import type { User } from '@/core/member/User';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { AdvertisingSlice } from '@/domain/promotions/store/AdvertisingSlice';
import { systemLinks } from '@/platform/links/systemLinks';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { linesOnScreen, renderAdSection, unanswered } from '@test/renderAdSection';
import { ClassifiedAdvertisingSection } from './ClassifiedAdvertisingSection';

jest.mock('@/tracking/trackQvlEvent');
jest.useFakeTimers();

const { requestAdvertisings, requestAdvertisingsSuccess } = AdvertisingSlice.actions;
const context = { category: 'home__furniture', type: 'offering' } as const;

function show(changes: NewClassified, locale: User['locale'] = 'fr', link = 'https://partner.example') {
  const content = { title: 'Titre', text: 'Texte', link };
  const offer = { uuid: 'c', campaignName: 'Déménageurs', advertisingType: 'classified', context, content } as const;
  return renderAdSection(
    <ClassifiedAdvertisingSection />,
    { newClassified: { ...context, uuid: 'u', slug: 's', publicationStatus: 'published', ...changes } },
    {
      member: { locale },
      given: [requestAdvertisingsSuccess({ advertisings: [offer] })],
      clients: { platform: { getAdvertisings: unanswered } },
    },
  );
}

test.each<[NewClassified, User['locale'], boolean, boolean]>([
  [{}, 'fr', true, false],
  [{ type: 'give' }, 'fr', false, true],
  [{}, 'en_GB', false, false],
  [{ type: 'give' }, 'en_US', false, false],
  [{ publicationStatus: 'unpublished' }, 'fr', false, false],
  [{ type: 'give', publicationStatus: 'draft' }, 'fr', false, false],
])('%j in %s: the held offer shows (%s), another is asked for (%s)', (changes, locale, isShown, isAsked) => {
  const { atMount } = show(changes, locale);
  expect(linesOnScreen()).toEqual(isShown ? ['Titre', 'Texte'] : []);
  expect(atMount).toEqual(isAsked ? [requestAdvertisings({ resourceType: 'classified', resourceUuid: 'u' })] : []);
});

test.each([
  ['https://partner.example', true],
  ['intent://scan#Intent;end', false],
])('a press is recorded, and %s is opened: %s', async (link, isOpened) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(systemLinks, 'open').mockReset().mockResolvedValue();
  show({}, 'fr', link);
  await act(async () => fireEvent.press(screen.getByText('Texte')));

  expect(open.mock.calls).toEqual(isOpened ? [[link]] : []);
  expect(trackQvlEvent).toHaveBeenLastCalledWith('classified - advertising_banner', {
    ad_category: 'home__furniture',
    ad_id: 'u',
    ad_slug: 's',
    ad_type: 'offering',
    campaign_id: 'c',
    partner_name: 'Déménageurs',
  });
});
