import { waitFor } from '@testing-library/react-native';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { AppInstalledChecker } from '@/platform/sharing/AppInstalledChecker';
import { ads } from '@sandbox/ads/ads';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { AdvertisingSelectors, AdvertisingSlice } from '../store/AdvertisingSlice';
import { AppsAvailabilitySlice } from '../store/AppsAvailabilitySlice';
import { BannerSlice } from '../store/BannerSlice';

const sandbox = withSandbox();

describe('partners’ offers', () => {
  const { requestAdvertisings, requestAdvertisingsSuccess, requestAdvertisingsError } = AdvertisingSlice.actions;
  const RENTAL = { category: 'vacations__rentals', type: 'offering' };
  const FURNITURE = { category: 'home__furniture', type: 'offering' };

  const requestFor = (context: typeof RENTAL) => {
    const ad = ads.find(({ category, type }) => category === context.category && type === context.type)!;
    return requestAdvertisings({ resourceType: 'classified', resourceUuid: ad.uuid });
  };

  test('two ads asked for at once each get the offer of their category', async () => {
    const { store, actions } = startStore({ sandbox });
    store.dispatch(requestFor(RENTAL));
    store.dispatch(requestFor(FURNITURE));
    await waitFor(() => expect(actions.filter(requestAdvertisingsSuccess.match)).toHaveLength(2));

    const offerFor = (context?: typeof RENTAL) => AdvertisingSelectors.classifiedAdvertising(store.getState(), context);
    expect(offerFor(RENTAL)?.content).toMatchObject({
      bannerImage: expect.stringContaining('/pictures/'),
      linkText: 'Assurer mon séjour',
    });
    expect(offerFor(FURNITURE)).toMatchObject({ campaignName: 'Les Bras du Quartier' });
    expect([offerFor({ ...RENTAL, type: 'looking_for' }), offerFor()]).toEqual([undefined, undefined]);
  });

  test('the earliest offer with exactly the ad’s context is shown, also after a failure', async () => {
    const body = [
      { uuid: 'narrower', context: { ...RENTAL, region: 'Bretagne' } },
      { uuid: 'first', context: RENTAL },
      { uuid: 'second', context: RENTAL },
    ];
    await sandbox.fault({ path: 'commercials', body, times: 1 });
    await sandbox.fault({ path: 'commercials', status: 200 });
    const { store, actions } = startStore({ sandbox });
    store.dispatch(requestFor(RENTAL));
    await untilAction(actions, requestAdvertisingsSuccess);
    store.dispatch(requestFor(FURNITURE));
    await untilAction(actions, requestAdvertisingsError);

    expect(store.getState().Advertising).toMatchObject({ status: 'REJECTED', error: 'EMPTY_DATA' });
    expect(AdvertisingSelectors.classifiedAdvertising(store.getState(), RENTAL)?.uuid).toBe('first');
  });
});

describe('the banner of the home', () => {
  const { requestGetBanner, getBannerSuccess, getBannerFailure } = BannerSlice.actions;

  async function bannersFor(locale?: 'en_US') {
    const { store, actions } = startStore({ sandbox });
    store.dispatch(CurrentUserSlice.actions.updateProfile({ locale }));
    store.dispatch(requestGetBanner());
    await untilAction(actions, getBannerSuccess, getBannerFailure);
    return store.getState().BannerReducer;
  }

  test.each([
    [undefined, 'mobile-fr', 'au bord de la mer'],
    ['en_US', 'mobile-en', 'by the sea'],
  ] as const)('comes in the language %s', async (locale, picture, words) => {
    expect((await bannersFor(locale)).items).toEqual([
      {
        uuid: expect.any(String),
        imageSrc: { uri: expect.stringContaining(picture) },
        imageAlt: expect.stringContaining(words),
        url: expect.stringContaining('/ui/search'),
      },
    ]);
  });

  test.each([
    [{ status: 200 }, 'The server returns a response with HTTP code 200 but no data'],
    [{ abort: true }, 'Une erreur inconnue est survenue…'],
    [{ body: [{ uuid: 'without content' }] }, expect.stringContaining('image_mobile_fr')],
  ])('fails on %j', async (fault, error) => {
    jest.spyOn(logger, 'error').mockImplementation();
    await sandbox.fault({ path: 'banners', ...fault });
    expect(await bannersFor()).toEqual({ status: 'REJECTED', error, items: [] });
  });
});

test('one probe that fails keeps all the earlier answers about installed applications', async () => {
  const { checkAppsAvailability, setAppsAvailability, setFailure } = AppsAvailabilitySlice.actions;
  const probe = jest.spyOn(AppInstalledChecker, 'isAppInstalled');
  const { store, actions } = startStore();

  probe.mockImplementation(async (app) => app === 'facebook messenger');
  store.dispatch(checkAppsAvailability());
  await untilAction(actions, setAppsAvailability);
  probe.mockResolvedValue(true).mockRejectedValueOnce(new Error('No answer'));
  store.dispatch(checkAppsAvailability());
  await untilAction(actions, setFailure);

  const absent = { isAvailable: false };
  expect(store.getState().AppsAvailability).toEqual({
    isLoading: false,
    items: { facebook: absent, whatsapp: absent, twitter: absent, 'facebook messenger': { isAvailable: true } },
  });
});
