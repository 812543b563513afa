import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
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
