import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import type { NewClassified, NewClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { toClassified } from '@/domain/classified/model/records/toClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { ClassifiedCreationPicturesSlice } from '../pictures/uploads/ClassifiedCreationPicturesSlice';

/** The actions that end the writing of an ad on this device. The server keeps what was saved. */
export const forgetAd = () => [
  ClassifiedCreationSlice.actions.reset(),
  ClassifiedCreationPicturesSlice.actions.reset(),
];

/** In place of the leave sheet, which would offer to delete, as a draft, an ad that is online or was paid for. */
export const leaveFinishedAd = () => [
  ClassifiedCreationSlice.actions.repeatLostSaveRequest(),
  redirectToMainStackFlow(),
  ...forgetAd(),
];

/** For an ad that has changed on the server: its page loads it again. */
export const forgetDetails = ({ slug }: { slug?: string }) =>
  ClassifiedDetailsSlice.actions.remove({ slug: slug ?? '' });

/** The same, and the row of "Your ads" shows what was saved, where that list is held. */
export function actionsAfterSave(ad: Pick<NewClassified, 'slug'>, answer?: NewClassifiedResponse) {
  const state = storeAccess.getState();
  const vanity = CurrentUserSelectors.userVanity(state);
  const isListed = !!vanity && !!UserClassifiedsSelectors.classifiedItems(state, vanity)?.items;
  if (!isListed || !answer) return [forgetDetails(ad)];
  const { uuid, title, imageUrl, price, currency } = toClassified(normalizeNewClassifiedResponse(answer));
  const classified = { uuid, title, imageUrl, price, currency };
  return [forgetDetails(ad), UserClassifiedsSlice.actions.updateClassified({ vanity, classified })];
}
