import { AttachmentType, type MessageAttachment } from '@/domain/messaging/model/Message';
import { pickPdfs } from '@/platform/files/pickPdfs';
import { encodeBlurhash } from '@/platform/pictures/encodeBlurhash';
import { imagePicker, type PickedImage } from '@/platform/pictures/imagePicker';
import { resizeToJpeg } from '@/platform/pictures/resizeToJpeg';

const LONGEST_SIDE = 2048;
const BLURHASH_COPY = { maxWidth: 32, maxHeight: 32, quality: 1 };

export type AttachmentSource = 'camera' | 'gallery' | 'documents';

async function toPicture({ path, mime, width, height }: PickedImage): Promise<MessageAttachment> {
  const blurHash = await encodeBlurhash(await resizeToJpeg(path, BLURHASH_COPY), [4, 3]);
  return { type: AttachmentType.IMAGE, url: path, mime, imageMetadata: { width, height, blurHash } };
}

/** All that one pick gave, in its order; none when the picker is left. The document picker can't count to `maxCount`. */
export async function pickAttachments(source: AttachmentSource, maxCount: number): Promise<MessageAttachment[]> {
  const multiple = maxCount > 1;
  if (source === 'documents') {
    return (await pickPdfs({ multiple })).map(({ uri, name }) => ({
      type: AttachmentType.PDF,
      url: uri,
      mime: 'application/pdf',
      pdfMetadata: { name: name || 'file.pdf' },
    }));
  }

  const picked = await imagePicker.open(source === 'camera' ? 'camera' : 'library', {
    multiple,
    maxFiles: maxCount,
    compressImageMaxWidth: LONGEST_SIDE,
    compressImageMaxHeight: LONGEST_SIDE,
    compressImageQuality: 0.8,
  });
  return Promise.all([picked ?? []].flat().map(toPicture));
}
