import { act, fireEvent, screen } from '@testing-library/react-native';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { storeReview } from '@/platform/appStore/storeReview';
import { device } from '@/platform/device/device';
import { renderScreen } from '@test/renderScreen';

beforeEach(() => jest.useFakeTimers());

const review = () => screen.getByRole('button', { name: /^Notez l’app/ });
const backdrop = () => screen.getByTestId('alert-backdrop', { includeHiddenElements: true });

test.each([
  ['accepting', review, true, 'reviewModalAcceptDate', 1],
  ['accepting without the system’s dialog', review, false, 'reviewModalAcceptDate', 0],
  ['touching the backdrop', backdrop, true, 'reviewModalLastDeclineDate', 0],
])('on an iPhone, %s closes the prompt and is remembered', async (_, target, isAvailable, date, nbDialogs) => {
  jest.replaceProperty(device, 'system', 'ios');
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(isAvailable);
  const request = jest.spyOn(storeReview, 'request').mockReset().mockResolvedValue();
  const { store } = await renderScreen('AUTHENTICATION_LANDING', {
    given: [ReviewAppSlice.actions.setFlagDisplayModal()],
  });

  await act(async () => fireEvent.press(target()));
  expect(screen.queryByText('Plus tard')).toBeNull();
  expect(store.getState().ReviewApp).toEqual({ isLoading: false, shouldDisplayReviewModal: false, [date]: Date.now() });
  expect(request).toHaveBeenCalledTimes(nbDialogs);
});
