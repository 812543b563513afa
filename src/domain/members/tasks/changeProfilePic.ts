import { put, take } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { putAll } from '@/core/putAll';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { UploadCareSlice, type PictureToUpload } from '@/services/upload/UploadCareSlice';
import { normalizeMember, type MemberResponse } from '../model/MembershipMember';
import { MembersSlice } from '../store/MembersSlice';
import { membershipFailure } from './failures';

const { actions } = MembersSlice;
const uploads = UploadCareSlice.actions;

const failing = membershipFailure((error) => actions.updateProfilePicFailure({ error }));

function* updateProfilePic(membership: ServiceClient, pictureUrl: string) {
  yield* ask(() => membership.patch<MemberResponse>('/user', { data: { pictureUrl } }), {
    ...failing,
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
  const outcome = yield* take([uploads.success.type, uploads.failure.type]);
  if (uploads.success.match(outcome)) yield* updateProfilePic(membership, outcome.payload.imageUrl);
  else if (uploads.failure.match(outcome)) yield* putAll(failing.thrown(new Error(outcome.payload.error)));
}

/** One worker for both, so that a removal ends an upload, which would else bring its picture back. */
export function* changeProfilePic(
  membership: ServiceClient,
  action: ReturnType<typeof actions.uploadProfilePic | typeof actions.deleteProfilePic>,
) {
  if (actions.uploadProfilePic.match(action)) yield* uploadProfilePic(membership, action.payload.image);
  else yield* updateProfilePic(membership, '');
}
