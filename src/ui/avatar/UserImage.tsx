/*
 * Shows a user's picture with a portrait as fallback; without a gender it is the man's.
 */
import { AppImage, type AppImageProps } from '../image/AppImage';
import emptyMan from './empty_user_image_man.webp';
import emptyWoman from './empty_user_image_woman.webp';

export const GENDER_TYPE = { MAN: 'MAN', WOMAN: 'WOMAN' } as const;
/**
 * Shares its name with the constant, so one import serves as value and type.
 */
export type GENDER_TYPE = keyof typeof GENDER_TYPE;

export interface UserImageProps extends AppImageProps {
  /** Chooses the fallback. */
  gender?: GENDER_TYPE;
}

export function UserImage({ gender, ...rest }: UserImageProps) {
  // `rest` follows, so a `fallbackSource` from the caller wins.
  return <AppImage fallbackSource={gender === GENDER_TYPE.WOMAN ? emptyWoman : emptyMan} {...rest} />;
}
