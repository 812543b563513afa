import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import type { PickedImage } from '@/platform/pictures/imagePicker';
import { UploadCareSlice } from '@/services/upload/UploadCareSlice';

const { upload, success, failure, reset } = UploadCareSlice.actions;

interface Outcomes {
  onUploaded(imageUrl: string): void;
  onFailed(error: string): void;
}

/** A new picture, uploaded but not yet saved. The application shares one upload: only what was picked here counts. */
export function usePictureChange({ onUploaded, onFailed }: Outcomes) {
  const dispatch = useDispatch();
  const [uploadingPreview, setUploadingPreview] = useState<string>();
  const [uploadedPicture, setUploadedPicture] = useState<{ preview: string; imageUrl: string }>();

  useEffect(() => {
    dispatch(reset());
    return () => void dispatch(reset());
  }, [dispatch]);

  useActionObserver(success, ({ payload: { imageUrl } }) => {
    if (!uploadingPreview) return;
    setUploadedPicture({ preview: uploadingPreview, imageUrl });
    setUploadingPreview(undefined);
    onUploaded(imageUrl);
  });
  useActionObserver(failure, ({ payload }) => {
    if (!uploadingPreview) return;
    setUploadingPreview(undefined);
    onFailed(payload.error);
  });

  function pick(picked: PickedImage | PickedImage[]) {
    if (Array.isArray(picked)) return;
    const { path, mime, filename, data } = picked;
    setUploadingPreview(data ? `data:${mime};base64,${data}` : path);
    // The bar would else start from the end of the last upload.
    dispatch(reset());
    dispatch(upload({ picture: { path, mime, filename } }));
  }

  return {
    preview: uploadingPreview ?? uploadedPicture?.preview,
    imageUrl: uploadedPicture?.imageUrl,
    isUploading: !!uploadingPreview,
    pick,
  };
}
