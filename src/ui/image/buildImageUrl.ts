import { numberStepper } from './imageSizeStep';

export interface ImageTransform {
  provider?: 'twicpics';
  output?: 'webp' | 'jpeg' | 'png' | 'blurhash';
  /** `resizeMax` is rounded up to a multiple of it. */
  step?: number;
  /** A width in device pixels. */
  resize?: number;
  /** The same, but never larger than the original. */
  resizeMax?: number;
}

const PARAMETER = 'twic=';
const parameterName = (step: string) => step.split('=')[0];

/**
 * The image service's address for a copy of the picture; nothing for a file of the phone, a blob or a data address.
 * `prefix` goes before an address that is only a path.
 */
export function buildImageUrl(uri: string, { output, step, resize, resizeMax }: ImageTransform, prefix = '') {
  const address = /^[a-z][\w+.-]*:/i.test(uri) ? uri : prefix + uri;
  const parts = /^(https?:\/\/[^?#]*)\??([^#]*)/i.exec(address);
  if (!parts) return undefined;

  const requestedSteps = Object.entries({
    resize,
    'resize-max': resizeMax && numberStepper(step ?? 1)(resizeMax),
    output,
  })
    .filter(([, value]) => value)
    .map((pair) => pair.join('='));

  // An address may come with transformations of its own, a crop for one: they stay, and go first.
  const query = parts[2].split('&').filter(Boolean);
  const ownEntry = query.find((entry) => entry.startsWith(PARAMETER));
  const keptSteps = (ownEntry?.split('/').slice(1) ?? []).filter(
    (one) => !requestedSteps.map(parameterName).includes(parameterName(one)),
  );
  const transformation = PARAMETER + ['v1', ...keptSteps, ...requestedSteps].join('/');
  return `${parts[1]}?${[...query.filter((entry) => entry !== ownEntry), transformation].join('&')}`;
}
