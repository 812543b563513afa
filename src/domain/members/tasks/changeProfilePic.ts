/*
 * Replaces or removes the signed-in member's picture. A new picture goes to the upload slice
 * first, and the address that comes back is saved with a PATCH of `/user`; a removal skips the
 * upload and saves an empty address. Whichever step fails, the change ends with the same failure
 * action and a toast of the same name.
 */
import { put, take } from 'typed-redux-saga';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { askAndTell, tellFailure } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { serviceFailureText } from '@/services/microservices/extractErrorMessage';
import { UploadCareSlice, type PictureToUpload } from '@/services/upload/UploadCareSlice';
import { normalizeMember, type MemberResponse } from '../model/MembershipMember';
import { MembersSlice } from '../store/MembersSlice';

const { actions } = MembersSlice;
const uploads = UploadCareSlice.actions;

const PICTURE_TOAST = { toast: 'profile picture', text: serviceFailureText };

function* updateProfilePic(membership: ServiceClient, pictureUrl: string) {
  yield* askAndTell(PICTURE_TOAST, () => membership.patch<MemberResponse>('/user', { data: { pictureUrl } }), {
    needsBody: true,
    failure: (_problem, _status, error) => actions.updateProfilePicFailure({ error }),
    // Two records hold the picture, under different field names, and both must follow the saved
    // answer. `hasPicture` is the reverse of `isDefaultPicture`, so it turns false after a removal
    // whatever address the answer carries.
    success: (member) => [
      actions.updateProfilePicSuccess({ currentMember: normalizeMember(member) }),
      CurrentUserSlice.actions.updateProfile({
        face: member.pictureUrl,
        picture: member.pictureUrl,
        hasPicture: !member.isDefaultPicture,
      }),
    ],
  });
}

function* uploadProfilePic(membership: ServiceClient, picture: PictureToUpload) {
  yield* put(uploads.upload({ picture }));
  // The worker rests here until the upload slice reports; listening for the success alone would
  // leave it waiting after a failed upload.
  const outcome = yield* take([uploads.success.type, uploads.failure.type]);
  if (uploads.success.match(outcome)) yield* updateProfilePic(membership, outcome.payload.imageUrl);
  if (!uploads.failure.match(outcome)) return;
  const { error } = outcome.payload;
  yield* put(actions.updateProfilePicFailure({ error }));
  // An upload does not pass through `askAndTell` here, so its toast is put by hand, with the
  // upload's own error in place of the `text` function.
  yield* put(tellFailure({ ...PICTURE_TOAST, text: error }));
}

/** One worker for both, so that a removal ends an upload, which would else bring its picture back. */
export function* changeProfilePic(
  membership: ServiceClient,
  action: ReturnType<typeof actions.uploadProfilePic | typeof actions.deleteProfilePic>,
) {
  if (actions.uploadProfilePic.match(action)) yield* uploadProfilePic(membership, action.payload.image);
  else yield* updateProfilePic(membership, '');
}
