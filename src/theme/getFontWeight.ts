import { DEFAULT_FONT, type FontFamily } from './tokens';

const FACES = {
  300: { QUINCY_CF: 'QuincyCF-Light', SATOSHI: 'Satoshi-Medium', PATRICK_HAND_SC: 'PatrickHandSC-Regular' },
  400: { QUINCY_CF: 'QuincyCF-Text', SATOSHI: 'Satoshi-Medium', PATRICK_HAND_SC: 'PatrickHandSC-Regular' },
  500: { QUINCY_CF: 'QuincyCF-Medium', SATOSHI: 'Satoshi-Medium', PATRICK_HAND_SC: 'PatrickHandSC-Regular' },
  600: { QUINCY_CF: 'QuincyCF-Bold', SATOSHI: 'Satoshi-Bold', PATRICK_HAND_SC: 'PatrickHandSC-Regular' },
  700: { QUINCY_CF: 'QuincyCF-Bold', SATOSHI: 'Satoshi-Bold', PATRICK_HAND_SC: 'PatrickHandSC-Regular' },
  900: { QUINCY_CF: 'QuincyCF-Black', SATOSHI: 'Satoshi-Bold', PATRICK_HAND_SC: 'PatrickHandSC-Regular' },
} as const;

export type FontWeight = keyof typeof FACES | `${keyof typeof FACES}`;

type UprightFace = (typeof FACES)[FontWeight][FontFamily];
type ItalicFace = 'Satoshi-MediumItalic' | 'Satoshi-BoldItalic';
export type FontFace = UprightFace | ItalicFace;

/** Phones slant no font of ours: Android would draw the system's in its place. */
const ITALICS: Partial<Record<UprightFace, ItalicFace>> = {
  'Satoshi-Medium': 'Satoshi-MediumItalic',
  'Satoshi-Bold': 'Satoshi-BoldItalic',
};

export const isFontWeight = (weight: unknown): weight is FontWeight => Object.hasOwn(FACES, String(weight));

/** The name of the face to give as `fontFamily`. A weight only ever chooses a face: the platform never thickens one. */
export const getFontWeight = (weight: FontWeight, family: FontFamily): UprightFace =>
  (FACES[weight] ?? FACES[400])[family] ?? FACES[500][DEFAULT_FONT];

/** The slanted face, where the family has one. */
export const italicOf = (face: UprightFace): FontFace => ITALICS[face] ?? face;
