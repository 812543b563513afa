import { Dimensions, PixelRatio } from 'react-native';

/** Six-digit values stay six digits long: callers append two of alpha. */
export const COLORS = {
  WHITE: '#ffffff',
  // A very dark green: the usual colour of texts and icons.
  BLACK: '#061f18',
  PAPER_1: '#9d8c82',
  PAPER_2: '#e0d5cf',
  PAPER_3: '#fff9f4',
  PAPER_4: '#ede7e4',
  GREY_1: '#f2f2f2',
  GREY_2: '#d4d9e2',
  GREY_3: '#a3a3a3',
  GREY_4: '#fafafa',
  GREEN_FLUO: '#80e5ab',
  BRAND_LIGHTER: '#f0fdf0',
  BRAND_LIGHT: '#a6c4b2',
  BRAND: '#6aa086',
  BRAND_DARK: '#4f7c66',
  BRAND_DARKER: '#386c53',
  VERT_BOND: '#2a3e34',
  ERROR_LIGHT: '#fff1f1',
  ERROR: '#b94a48',
  ERROR_DARK: '#a62927',
  ERROR_DARKER: '#901513',
  INFO_LIGHT: '#eaf1fd',
  INFO: '#1493ef',
  INFO_DARK: '#0275c8',
  INFO_DARKER: '#026ab6',
  SUCCESS_LIGHT: '#f2fcfc',
  SUCCESS: '#6aa086',
  SUCCESS_DARK: '#386c53',
  SUCCESS_DARKER: '#0e8248',
  MINT: '#80E5AB',
  WARNING_LIGHT: '#fffae6',
  WARNING: '#ffc504',
  WARNING_DARK: '#ff9f2c',
  WARNING_DARKER: '#ff8b00',
  // The levels of members, from applicant to prince.
  EN_ATTENTE: '#efa02a',
  DEBUTANT: '#6aa086',
  CONFIRME: '#837eae',
  CAPITAINE: '#ce8d6e',
  AMBASSADEUR: '#62737b',
  PRINCE: '#e7c663',
  POWER_USER: '#8a4f7d',
  TRANSPARENT: '#00000000',
  BLACK_OPACITY_70: '#000000b3',
  WHITE_OPACITY: '#ffffff99',
  BRAND_OPACITY_50: '#6aa08680',
  BRAND_OPACITY_20: '#6aa08633',
  DEV_MODE: '#46bfbd',
  FACEBOOK: '#4d70b6',
  BSIT: '#00d185',
  BSIT_TEXT: '#455c6c',
  NEUTRAL_400: '#808080',
  NEUTRAL_PRIMARY_GRAY: '#A3A3A3',
  NEUTRAL_LIGHT_GRAY: '#F2F2F2',
  NEUTRAL_DARK_GRAY: '#545D5B',
  NEUTRAL_STRONG_GRAY: '#D4D9E2',
  BRAND_DISABLED: '#B4CFC3',
} as const;

export const FONTS = {
  QUINCY_CF: 'QUINCY_CF',
  // Texts that ask for Inter are drawn in Satoshi.
  INTER: 'SATOSHI',
  SATOSHI: 'SATOSHI',
  PATRICK_HAND_SC: 'PATRICK_HAND_SC',
} as const;

export type FontFamily = (typeof FONTS)[keyof typeof FONTS];

export const DEFAULT_FONT = FONTS.SATOSHI;

const DESIGN_WIDTH = 375;
const MAX_SCALE_FACTOR = 1.2;
const { width, height } = Dimensions.get('window');
/** The width of a phone, however it is held. */
export const SHORTER_SIDE = Math.min(width, height);

// Half as fast as the screen grows, and capped: a tablet or a desktop window should show more, not only larger.
const scaleFactor = Math.min((1 + SHORTER_SIDE / DESIGN_WIDTH) / 2, MAX_SCALE_FACTOR);

/** The smallest phones, where a few pieces close ranks so that their words stay whole. */
export const IS_NARROW = SHORTER_SIDE < 360;

/** A length of the design, adapted to this screen. */
export const scale = (length: number) => PixelRatio.roundToNearestPixel(length * scaleFactor);

export const METRICS = {
  SPACING_2: 2,
  SPACING_4: 4,
  SPACING_8: 8,
  SPACING_12: 12,
  SPACING_16: 16,
  SPACING_20: 20,
  SPACING_24: 24,
  SPACING_28: 28,
  SPACING_32: 32,
  SPACING_36: 36,
  SPACING_40: 40,
  SPACING_44: 44,
  SPACING_48: 48,
  SPACING_52: 52,
  SPACING_56: 56,
  SPACING_60: 60,
  SPACING_64: 64,
  GRID_4: 4,
  GRID_8: 8,
  GRID_12: 12,
  GRID_16: 16,
  GRID_20: 20,
  GRID_24: 24,
  GRID_28: 28,
  GRID_32: 32,
  GRID_36: 36,
  GRID_40: 40,
  GRID_44: 44,
  GRID_48: 48,
  GRID_52: 52,
  GRID_56: 56,
  GRID_60: 60,
  GRID_64: 64,
  SCALED: {
    SPACING_4: scale(4),
    SPACING_8: scale(8),
    SPACING_12: scale(12),
    SPACING_16: scale(16),
    SPACING_24: scale(24),
    SPACING_32: scale(32),
    SPACING_40: scale(40),
    SPACING_48: scale(48),
    GRID_4: scale(4),
    GRID_8: scale(8),
    GRID_12: scale(12),
    GRID_16: scale(16),
    GRID_24: scale(24),
    GRID_32: scale(32),
    GRID_40: scale(40),
    GRID_48: scale(48),
  },
  // Read anew each time, since a window can be resized.
  get WIDTH() {
    return Dimensions.get('window').width;
  },
  get HEIGHT() {
    return Dimensions.get('window').height;
  },
  ANIMATE_SHORT: 150,
  ANIMATE_MEDIUM: 300,
} as const;
