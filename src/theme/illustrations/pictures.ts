import homeBannerEn from '../../../assets/images/home/homeBannerEn.webp';
import homeBannerFr from '../../../assets/images/home/homeBannerFr.webp';
import enIos from '../../../assets/images/onboarding/en/contacts-permission.ios.webp';
import enAndroid from '../../../assets/images/onboarding/en/contacts-permission.webp';
import frIos from '../../../assets/images/onboarding/fr/contacts-permission.ios.webp';
import frAndroid from '../../../assets/images/onboarding/fr/contacts-permission.webp';
import alone_right from '../../../assets/images/profilePicHowTo/alone_right.webp';
import alone_wrong from '../../../assets/images/profilePicHowTo/alone_wrong.webp';
import face_right from '../../../assets/images/profilePicHowTo/face_right.webp';
import face_wrong from '../../../assets/images/profilePicHowTo/face_wrong.webp';
import sharp_right from '../../../assets/images/profilePicHowTo/sharp_right.webp';
import sharp_wrong from '../../../assets/images/profilePicHowTo/sharp_wrong.webp';

// Sources for `AppImage`, which scripts/illustrations/writePictures.ts draws.

/** 109 by 55, with room for a slight crop. */
export const homeBanners = { homeBannerFr, homeBannerEn };

/** The page of the phone's settings, 6 by 5. The phone runs off its lower edge. */
export const contactsPermission = { en: { ios: enIos, android: enAndroid }, fr: { ios: frIos, android: frAndroid } };

/** Squares. */
export const profilePicHowTo = { face_right, face_wrong, alone_right, alone_wrong, sharp_right, sharp_wrong };
