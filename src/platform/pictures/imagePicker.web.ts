import { readFileAsBase64 } from '../files/readFileAsBase64';
import type * as phone from './imagePicker';

type Size = { width: number; height: number };

function chooseFiles(source: phone.ImageSource, { multiple = false, useFrontCamera }: phone.ImageParams) {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*', hidden: true });
  if (source === 'camera') input.setAttribute('capture', useFrontCamera ? 'user' : 'environment');
  else input.multiple = multiple;
  document.body.append(input);

  return new Promise<File[]>((resolve) => {
    input.onchange = () => resolve(Array.from(input.files ?? []));
    input.oncancel = () => resolve([]);
    // Unlike `click`, it throws when the browser won't open the chooser.
    input.showPicker();
  }).finally(() => input.remove());
}

function outputSize(original: Size, params: phone.ImageParams): Size {
  const { compressImageMaxWidth = Infinity, compressImageMaxHeight = Infinity } = params;
  const { width = original.width, height = original.height } = params.cropping ? params : original;
  const ratio = Math.min(1, compressImageMaxWidth / width, compressImageMaxHeight / height);
  return { width: Math.ceil(width * ratio), height: Math.ceil(height * ratio) };
}

/** There is no cropping screen here: the middle of the picture fills the frame. */
function cropToSize(picture: ImageBitmap, { width, height }: Size) {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d')!;
  const zoom = Math.max(width / picture.width, height / picture.height);
  const [drawnWidth, drawnHeight] = [picture.width * zoom, picture.height * zoom];
  // A JPEG would turn what is transparent black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  context.drawImage(picture, (width - drawnWidth) / 2, (height - drawnHeight) / 2, drawnWidth, drawnHeight);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
}

async function toPickedImage(file: File, params: phone.ImageParams): Promise<phone.PickedImage> {
  const picture = await createImageBitmap(file);
  const size = outputSize(picture, params);
  const content =
    size.width === picture.width && size.height === picture.height ? file : await cropToSize(picture, size);
  picture.close();
  const path = URL.createObjectURL(content);
  const data = params.includeBase64 ? await readFileAsBase64(path) : undefined;
  return { path, mime: content.type, ...size, size: content.size, filename: file.name, data };
}

/** A file input. It fails on a file that is no picture. */
export const imagePicker: typeof phone.imagePicker = {
  async open(source, params) {
    const files = (await chooseFiles(source, params)).slice(0, params.maxFiles || undefined);
    const images = await Promise.all(files.map((file) => toPickedImage(file, params)));
    return source === 'library' && params.multiple && images.length ? images : images[0];
  },
};
